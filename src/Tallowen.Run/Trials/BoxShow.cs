/*
 * Lays out one still page of the shared Parts, with texts and numbers written in place and none
 * read from a game. Build puts a Canvas and a PointerInput on one object and hangs the page below
 * it; Page describes that page as a tree of widgets. A backdrop and a back button come first, then
 * a window with figures, cells and buttons, and two panels apart from it hold a question and a
 * toast.
 */
using Texture = Tallowen.Engine.Drawing.Texture;

namespace Tallowen.Run.Trials;

/// <summary>The parts that menu screens are made of: windows, rows, cells and buttons.</summary>
public sealed class BoxShow : SceneDefinition
{
    public override string Name => nameof(BoxShow);

    public override IEnumerable<SceneObject> Build()
    {
        // Page only describes; its Build makes the SceneObject that the canvas can have as a
        // child, and one call at the root takes in the nested widgets.
        yield return new("Canvas") { Components = [new Canvas { depth = 10 }, new PointerInput()], Children = [Page().Build()] };
    }

    /// <summary>
    /// The window's column keeps 250 free at its bottom, where the Cells and Buttons rows are
    /// placed, so whoever changes a row's height has to look at that number too.
    /// </summary>
    private static Panel Page() => new("Page")
    {
        Children =
        [
            new Picture("Backdrop") { Texture = new Texture(Parts.Backdrop) },
            Parts.BackButton(),
            Parts.ClosableWindow(
                "Figures",
                "晨光剑",
                null,
                Place.At(0, 0, 60, 60, 660, 800),
                new Column("Lines")
                {
                    Spacing = 12,
                    Place = Place.Fill(bottom: 250),
                    Children =
                    [
                        Parts.Figure("Attack", "Icon_jinbi", "攻击", "1,240"),
                        Parts.Figure("Speed", "Icon_tili", "速度", "+12%"),
                        Parts.Figure("Luck", "Icon_zuanshi", "幸运", "35"),
                        new Bar("Progress") { Value = 0.3f, Skin = Skin.Gold, Place = Place.Top(36) },
                    ],
                },
                new Row("Cells")
                {
                    Spacing = 18,
                    Place = Place.Bottom(165, 100),
                    Children =
                    [
                        Parts.Cell("Gold", "Card_A", "Icon_jinbi", "x500"),
                        Parts.Cell("Gem", "Card_S", "Icon_zuanshi", "x20"),
                        Parts.Cell("Heart", "Card_SS", "Icon_tili", "x3"),
                    ],
                },
                new Row("Buttons")
                {
                    Align = 0.5f, Spacing = 30, Place = Place.Bottom(84),
                    Children = [Parts.SmallButton("Wear", "装备", Skin.Blue), Parts.PriceButton("Upgrade", "Icon_jinbi", "2,400")],
                }),
            new Panel("Asking")
            {
                Place = Place.Right(1150),
                Children = [Parts.Question(
                    "Question", "提示", "现在退出会失去这一集的奖励，真的要走吗？", Parts.SmallButton("Yes", "走", Skin.Pink), Parts.SmallButton("No", "再跑一回", Skin.Green))],
            },
            new Panel("Above") { Place = Place.Top(220), Children = [Parts.Toast("体力不够了，喝口茶吧")] },
        ],
    };
}
