namespace Tallowen.Menus.Results;

/// <summary>The player has climbed over somebody on the ladder.</summary>
public sealed class RankMessageBox : StackScreen
{
    public const string BoxName = "RankMessageBox";

    private static readonly Source<EndlessStatisticViewModel> Result = new(nameof(EndlessStatisticViewModel));

    public override string Name => BoxName;

    public override IReadOnlyList<string> Scenes => [EndlessStatisticScene.SceneName];

    /// <summary>As if the player had just passed somebody.</summary>
    public override void Try()
    {
        if (Scene.Find<EndlessStatisticViewModel>() is not { } result) return;
        (result.SelfFriendItem.Name, result.SelfFriendItem.Score, result.SelfFriendItem.Rank) = (PlayerCharacter.Instance.PlayerName, 78_450, 12);
        (result.RankDownFriendItem.Name, result.RankDownFriendItem.Score, result.RankDownFriendItem.Rank) = ("隔壁说书的", 77_900, 13);
        base.Try();
    }

    public override Widget Build() => new Panel("Rank")
    {
        Children =
        [
            Parts.Shade(),
            Parts.Window(
                "Window",
                "说书榜换位",
                Place.Center(1080, 735),
                Row(nameof(EndlessStatisticViewModel.SelfFriendItem), Skin.Gold, Place.At(0.5f, 1, 0, -30, 980, 156), new(0, -190)),
                Row(nameof(EndlessStatisticViewModel.RankDownFriendItem), Skin.Grey, Place.At(0.5f, 1, 30, -216, 900, 126), new(0, 190)),
                new Label("Text") { Text = "往上挪了一位，茶也续上了。", Size = 42, Ink = Ink.Plain, Place = Place.Bottom(60, 178) },
                Parts.MainButton("Confirm", "好嘞", Place.At(0.5f, 0, 0, 8, 450, 141), Result.At(m => m.RankChangeConfirmCommand))),
        ],
    };

    private static Panel Row(string source, Skin skin, Place place, Vector2 from)
    {
        var row = new Source<FriendItem>(source);
        var size = place.Size.Y;
        return new(source)
        {
            Skin = skin,
            Radius = 42,
            Place = place,
            Components = [new SlideIn { from = from, seconds = 0.5f }],
            Children =
            [
                new Label("Rank") { Text = row.At(m => m.Rank), Size = size * 0.55f, Place = Place.At(0, 0.5f, 20, 4, 130, size) },
                new Picture("Face") { Sprite = row.At(m => m.Icon), Place = Place.At(0, 0.5f, 156, 12, size * 1.1f, size * 1.1f) },
                new Label("Name")
                {
                    Text = row.At(m => m.Name), PlainText = true, Size = size * 0.36f,
                    Align = TextAlign.Left, Place = Place.At(0, 0.5f, 345, 4, 330, size),
                },
                new Label("Score")
                {
                    Text = row.At(m => m.Score, "{0:#,0}"), Size = size * 0.38f, Ink = Ink.Gold,
                    Align = TextAlign.Right, Place = Place.At(1, 0.5f, -36, 4, 250, size),
                },
            ],
        };
    }
}
