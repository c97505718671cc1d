/*
 * Fills a rectangle or a list of given places with tap buttons and reports when the last one has
 * been pressed. Both creating methods empty buttonList, draw their places and go through
 * MakeButton, which ties the click of a button to OnButtonClick. buttonList holds the buttons
 * still to be pressed, and the click that empties it invokes OnButtonClickDone.
 */
namespace Tallowen.Run.Combat.Counter;

/// <summary>Puts buttons all over the screen, to be pressed one after the other.</summary>
public sealed class RandomButtonController : Component
{
    /// <summary>Holds the grid.</summary>
    public required Rect randomRange;
    public Template buttonTemplate = CounterPart.TapButton;
    public int widthCount = 4;
    public int heightCount = 2;

    /// <summary>Places that are always good.</summary>
    public SceneObject[] positionList = [];

    /// <summary>The last one was pressed.</summary>
    public Action? OnButtonClickDone;

    private static readonly Log Log = new(typeof(RandomButtonController));

    private readonly List<SceneObject> buttonList = [];

    public static RandomButtonController? Instance => Scene.Find<RandomButtonController>();

    /// <summary>Rooms of the grid, column by column from the lower left.</summary>
    public IEnumerable<Area> RangeList
    {
        get
        {
            var area = randomRange.Area;
            // At least 1 on each side avoids a division by zero; with a count of 0 the loops then
            // yield no room. An area of 800 by 400 with 4 by 2 gives rooms of 200 by 200.
            var size = area.Size / new Vector2(Math.Max(1, widthCount), Math.Max(1, heightCount));
            for (var i = 0; i < widthCount; i++)
                for (var j = 0; j < heightCount; j++)
                    yield return Area.Between(area.Min + (size * new Vector2(i, j)), area.Min + (size * new Vector2(i + 1, j + 1)));
        }
    }

    /// <summary>In rooms of the grid, none twice.</summary>
    public void CreateRandomButton(int number)
    {
        buttonList.Clear();
        var rooms = RangeList.ToList();
        for (var i = 0; i < number && HasRoom(rooms); i++)
        {
            var room = Rng.Run.Draw(rooms);
            var made = MakeButton(Owner);
            made.WorldPosition = new(Rng.Run.Next((int)room.Min.X, (int)room.Max.X), Rng.Run.Next((int)room.Min.Y, (int)room.Max.Y), 0);
        }
    }

    /// <summary>On the places of the list, none twice.</summary>
    public void CreateRandomButtonInPositionList(int number)
    {
        buttonList.Clear();
        var places = positionList.ToList();
        for (var i = 0; i < number && HasRoom(places); i++) MakeButton(Rng.Run.Draw(places));
    }

    /// <summary>
    /// Reaches only buttons still listed. The creating methods clear the list without destroying,
    /// so call this first if old buttons are left.
    /// </summary>
    public void DestroyAllButton()
    {
        foreach (var button in buttonList) button.Destroy();
        buttonList.Clear();
    }

    private static bool HasRoom<T>(List<T> rooms)
    {
        // Asked only while a button is still wanted: 10 buttons for 8 rooms make 8, log one error
        // and stop.
        if (rooms.Count > 0) return true;
        Log.Error("More buttons than places");
        return false;
    }

    private SceneObject MakeButton(SceneObject parent)
    {
        var made = buttonTemplate.Make(parent: parent);
        made.Get<ButtonControl>()!.Clicked += () => OnButtonClick(made);
        buttonList.Add(made);
        return made;
    }

    private void OnButtonClick(SceneObject button)
    {
        // A button no longer listed is ignored, so a second click on it can't report the end
        // again.
        if (!buttonList.Remove(button)) return;
        if (buttonList.Count == 0) OnButtonClickDone?.Invoke();
        button.Destroy();
    }
}
