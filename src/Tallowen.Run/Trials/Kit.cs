/*
 * Lays out one screen from the widgets that Parts makes, some with fixed texts and some bound to a
 * KitModel. Build yields two objects, the model and the canvas. The canvas holds a single page
 * with a backdrop, the widgets of Left, the paper of Right and an empty Flying panel. The page is
 * built before the canvas so that the ItemFlyManager can be given objects from inside it.
 */
using Texture = Tallowen.Engine.Drawing.Texture;

namespace Tallowen.Run.Trials;

/// <summary>The parts that screens are made of, side by side.</summary>
public sealed class Kit : SceneDefinition
{
    private static readonly Source<KitModel> Model = new(nameof(KitModel));

    public override string Name => nameof(Kit);

    public override IEnumerable<SceneObject> Build()
    {
        // Yielded ahead of the widgets whose paths name it as their source.
        yield return new("Model") { Components = [new KitModel()] };
        // Flying starts empty and comes after everything else on the page; it is the parent handed
        // over for flying items.
        var page = new Panel("Page")
        {
            Children = [new Picture("Backdrop") { Texture = new Texture(Parts.BackdropLeft) }, .. Left(), .. Right(), new Panel("Flying")],
        }.Build();
        // These paths go by child names, so they depend on what Parts.TopBar calls its counters
        // and their icons. The coin icon serves twice, as the target for fragments too.
        var (coins, hearts) = (page.Find("TopBar/Gold/Icon"), page.Find("TopBar/Hearts/Icon"));
        yield return new("Widgets")
        {
            Components =
            [
                new Canvas(), new PointerInput(),
                new ItemFlyManager { flyItemParent = page.Find("Flying"), coinTarget = coins, heartTarget = hearts, fragmentTarget = coins },
            ],
            Children = [page],
        };
    }

    /// <summary>
    /// Share drives five widgets at once: Effect, Revive, Number, Stars and the name plate. Texts
    /// such as 12/30 are literals and stay as they are when it changes.
    /// </summary>
    private static IEnumerable<Widget> Left() =>
    [
        Parts.ScreenHead("兵器架"), Parts.Power("712"), Parts.TopBar("25/60", "24,680", "320"),
        Parts.RoundCounter("Effect", "Icon_PU_MAGNET", Model.At(m => m.Share), "8", Place.UpperLeft(40, 160, 99, 99)),
        Parts.RoundCounter("Skill", "Icon_skill_Tornado", 0f, "绝活", Place.UpperLeft(160, 150, 186, 186), back: "Ui_PlateGold"),
        Parts.Countdown("Revive", "3", Model.At(m => m.Share), Place.UpperLeft(366, 150, 186, 186)),
        Parts.TimeLeft("Free", "01:24:09", Place.UpperLeft(580, 170, 190, 54)),
        Parts.Stamp("领过了", Place.UpperLeft(580, 240, 180, 84)),
        Parts.NumberBar("Number", Model.At(m => m.Share), "12/30", Place.UpperLeft(40, 360, 330, 44)),
        Parts.StarBar("Stars", Model.At(m => m.Share), Place.UpperLeft(400, 366, 340, 30)),
        Parts.Bubble("Says", "让一让！茶要凉了！", Place.UpperLeft(40, 430, 400, 170)),
        Parts.RoundStamp("到", Place.UpperLeft(470, 430, 150, 150)),
        Parts.Tag("9折", Skin.Pink, Place.UpperLeft(640, 440, 96, 56), -8),
        new Panel("Bonus") { Place = Place.UpperLeft(640, 520, 120, 40), Children = [Parts.Steps(Model.At(m => m.Stars), 3)] },
        new Panel("Slip")
        {
            Skin = Skin.Cream, Radius = 21, Place = Place.UpperLeft(40, 620, 330, 90),
            Children = [new Label { Text = "路上捡74/100枚赏钱", Ink = Ink.Brown }],
        },
        new Picture("Torn") { Sprite = "Ui_Slip", KeepsAspect = false, Place = Place.UpperLeft(400, 620, 340, 110) },
        Parts.Stepper("Amount", Model.At(m => m.Count, "{0}"), Model.At(m => m.LessCommand), Model.At(m => m.MoreCommand), Place.UpperLeft(40, 740, 330, 80)),
        Parts.BuyButton("Upgrade", "升级", "Icon_jinbi", "3,700", null, Place.UpperLeft(400, 750, 344, 104)),
        Parts.NamePlate("ICON_class_s", "三尺长嘴壶", "8/20级", Model.At(m => m.Share)),
    ];

    /// <summary>
    /// Yields one widget, the paper, with the rest inside it. Each card's two words form its sprite
    /// names, so the third uses Card_A and Icon_WP_Spout. Even indexes show an owned level and odd
    /// ones a price: C, A and SS are owned, B and S cost 880.
    /// </summary>
    private static IEnumerable<Widget> Right()
    {
        // In the task rows the share and its text are separate arguments that must be kept in
        // agreement by hand: 1 with 30/30, 0.5 with 1/2. The three tabs are all given the same
        // kit, and only All is passed true.
        yield return Parts.Paper(
            Parts.WidePaperPlace,
            new Row("Cards")
            {
                Spacing = 0,
                Place = Place.UpperLeft(33, 50, 1014, 348),
                Children =
                [
                    .. new[] { ("C", "Page"), ("B", "Broom"), ("A", "Spout"), ("S", "Suona"), ("SS", "Fan") }.Select((card, index) => Parts.Card(
                        card.Item1, $"Card_{card.Item1}", $"Icon_WP_{card.Item2}", card.Item1, index == 2,
                        null, index % 2 == 0 ? Parts.Owned("12级") : Parts.Price("Icon_zuanshi", "880"))),
                ],
            },
            Parts.RewardRow("Rewards", Model.At(m => m.Rewards), 104, Place.UpperLeft(36, 426, 700, 104), flies: true),
            new Column("Rows")
            {
                Spacing = 10,
                Place = Place.UpperLeft(36, 584, 918, 260),
                Children =
                [
                    Parts.TaskRow(
                        "Ready", Parts.RowSkin(true, false), "Icon_task_KillEnemy", "请走30个龙套", 1f, "30/30",
                        Parts.Thing("Gift", "icon_bg", "Icon_jinbi", "150", Place.At(1, 0.5f, -230, 0, 96, 96)),
                        Parts.Action("Take", "收下", Skin.Green, null, Place.At(1, 0.5f, -20, 0, 192, 80))),
                    Parts.TaskRow(
                        "Done", Parts.RowSkin(false, true), "Icon_PU_SHIELD", "扣上2次锅盖", 0.5f, "1/2",
                        Parts.Stamp("领过了", Place.At(1, 0.5f, -20, 0, 180, 80))),
                ],
            },
            Parts.GrowthTile("Attack", "Ui_Attack", "威力", "27", Model.At(m => m.NextAttack), Place.UpperLeft(732, 420, 318, 122)),
            Parts.Tabs(Parts.Tab("All", "全部", "kit", true), Parts.Tab("Own", "我的", "kit"), Parts.IconTab("Hat", "Icon_HD_Crown", "帽子", "kit")));
    }
}
