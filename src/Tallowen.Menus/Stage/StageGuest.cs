using Tallowen.Engine.Art;

namespace Tallowen.Menus.Stage;

/// <summary>A pet or a thing on the stage of one screen.</summary>
/// <param name="Name">Of a pet, which breathes then, or of any model: "PET_Crab", "Stage_Cart".</param>
/// <param name="At">Of its origin; the podium's top lies at 0.</param>
/// <param name="Turn">Degrees; 180 looks straight at the onlooker.</param>
/// <param name="Size">1 as it was made.</param>
/// <param name="Surface">How it takes the light.</param>
public sealed record StageGuest(string Name, Vector3 At, float Turn = 180, float Size = 1, Surface Surface = Surface.Figure)
{
    /// <summary>All of them below one object, which takes them away again.</summary>
    internal static SceneObject Gather(IEnumerable<StageGuest> guests) =>
        new("Guests") { Layer = Layers.Stage, Children = [.. guests.Select(static guest => guest.Build())] };

    private SceneObject Build()
    {
        var guest = Template.Named(PetFigures.Folder + Name)?.Build()
            ?? new SceneObject(Name) { Components = [new ModelRenderer { model = Model.Named(Name)!, surface = Surface, detail = 1 }] };
        FigureRig.Fit(guest, Layers.Stage);
        (guest.Position, guest.Angles, guest.Scale) = (At, new(0, Turn, 0), new(Size));
        return guest;
    }
}
