namespace Tallowen.Menus.Relay;

/// <summary>The way to the hero who takes over; his face looks out over its edge.</summary>
internal static class RelayButton
{
    private static readonly Source<CharacterRelayViewModel> Relay = new(nameof(CharacterRelayViewModel));

    public static Panel Build(SourcePath click, Place place)
    {
        var face = place.Size.Y * 1.15f;
        return new("Relay")
        {
            Place = place,
            Children =
            [
                Parts.Action("Open", "接力", Skin.Blue, click, Place.Center(place.Size.X, place.Size.Y)),
                new Picture("Standby")
                {
                    Sprite = Relay.At(m => m.StandbyIconName), Visible = Relay.At(m => m.StandbyIconName).As(static icon => icon.Length > 0),
                    Place = Place.At(0, 0, -face * 0.45f, 0, face, face),
                },
            ],
        };
    }
}
