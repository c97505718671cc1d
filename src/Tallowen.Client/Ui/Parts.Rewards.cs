/*
 * Builds the cells that show a reward, and the binders that let its picture fly to a counter.
 * RewardCell and Thing share ThingIn for the pictures and AmountIn for the number; the first binds
 * them to a RewardItemModel through Reward, the second to whatever the caller gives. RewardRow
 * repeats RewardCell for the items of a list. Flight and FliesToCounter only configure a binder,
 * and both use the FlyingReward template, whose object MakeFlyingReward puts together. Nearly all
 * measures are shares of the cell's size, with lower limits where letters would get too small.
 */
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Client.Ui;

/// <content>Cells of rewards, in any size.</content>
public static partial class Parts
{
    /// <summary>
    /// Lower limit for the letters in AmountIn; it decides for cells smaller than about 130, where
    /// 0.23 of the size drops below 30.
    /// </summary>
    private const float SmallestAmount = 30;

    /// <summary>
    /// Carries the model's type but no source name, unlike Guest, so this one field serves the
    /// paths of all cells.
    /// </summary>
    private static readonly Source<RewardItemModel> Reward = new();
    /// <summary>
    /// Holds the method that makes the object, not a finished one; both binders pass this same
    /// template as their prefab.
    /// </summary>
    private static readonly Template FlyingReward = new("Parts/FlyingReward", MakeFlyingReward);

    /// <summary>
    /// The cell of a <see cref="RewardItemModel"/>: what it is, how many, and its description at a tap. From 96 up; flying, its thing
    /// goes to the counter when the model says so.
    /// </summary>
    public static Button RewardCell(float size = 165, string name = "RewardCell", bool flies = false) => new(name)
    {
        Click = Reward.At(m => m.ShowRewardDetailCommand),
        Place = Place.Center(size, size),
        Components =
        [
            new PopItemController(), new PopBinder { path = Reward.At(m => m.IsScaleAnimate) },
            .. flies ? [FliesToCounter()] : Array.Empty<Component>(),
        ],
        Children =
        [
            .. ThingIn(Reward.At(m => m.FrameName), Reward.At(m => m.IconName), size, Reward.At(m => m.CanUseGlowBg), Reward.At(m => m.IconBGName)),
            AmountIn(Reward.At(m => m.CollectCount).As(Format.Grouped), size, Reward.At(m => m.IsShowCount)),
            Ribbon("多得", size, Reward.At(m => m.IsExtra)),
            Ribbon("附送", size, Reward.At(m => m.IsExtraGive)),
            new Panel("Claimed")
            {
                Visible = Reward.At(m => m.IsGetReward),
                Children =
                [
                    new Panel("Veil") { Skin = Skin.Dark, Radius = size * 0.2f },
                    new Panel("Tick")
                    {
                        Skin = Skin.Green, Radius = size * 0.12f, Place = Place.Center(size * 0.44f, size * 0.44f),
                        Children = [new Picture("Sign") { Sprite = "Ui_Tick", Place = Place.Fill(4, 8, 4, 4) }],
                    },
                ],
            },
        ],
    };

    /// <summary>A row of such cells, one for each item of a list.</summary>
    public static Row RewardRow(string name, SourcePath items, float size, Place place, float align = 0, bool flies = false) => new(name)
    {
        Items = items, Cell = () => RewardCell(size, flies: flies), CellSize = new(size), Spacing = size * 0.08f, Align = align, Place = place,
    };

    /// <summary>A thing and how many of it, without a command.</summary>
    public static Panel Thing(string name, Bound<string> frame, Bound<string> icon, Bound<string> amount, Place place) => new(name)
    {
        Place = place, Children = [.. ThingIn(frame, icon, place.Size.X), AmountIn(amount, place.Size.X)],
    };

    /// <summary>Put beside a picture, it lets a few copies of it fly to where the cue says.</summary>
    public static ViewFlyItemBinder Flight(SourcePath cue, SourcePath icon, TargetType target, int most) =>
        new()
        {
            sourcePath = cue, iconNamePath = icon, TargetType = target, prefab = FlyingReward, spawnNumberMin = most,
            spawnNumberMax = most + 1, holdSpan = 0.08f, positionRange = 20, moveSpeed = 1800,
        };

    /// <summary>Lets the reward beside it fly at its cue, if there is a screen of counters.</summary>
    public static ViewFlyItemBinder FliesToCounter() => new ViewFlyItemBinder
    {
        sourcePath = Reward.At(m => m.FlyEvent), callbackPath = Reward.At(m => m.FlyFinishCommand),
        iconNamePath = Reward.At(m => m.IconName), targetTypePath = Reward.At(m => m.TargetType),
        prefab = FlyingReward, spawnNumberMin = 1, neighbourSpan = 0.06f, moveSpeed = 1800,
    };

    /// <summary>
    /// No sprite is set here, because the binders carry the path of the icon's name; the speed is
    /// theirs as well.
    /// </summary>
    private static SceneObject MakeFlyingReward()
    {
        // Build comes first: the ImageGraphic that the next step asks for belongs to the built
        // object, not to the widget.
        var icon = new Picture("FlyingReward") { Place = Place.Center(120, 120) }.Build();
        // The component sits on the same object whose graphic it is given. A targetScale of 0.5
        // means 60 of the picture's 120.
        icon.Add(new ViewFlyItem
        {
            icon = icon.Get<ImageGraphic>(), isDestroy = true, ignoreTimeScale = true,
            handleInRange = new(-240, 240), constValue = 260, enableScale = true, targetScale = new(0.5f),
        });
        return icon;
    }

    /// <summary>
    /// Yields from back to front, so the icon must stay last or the layers behind would cover it.
    /// Being an iterator, it makes new widgets each time it is enumerated, here when a Children
    /// list spreads it.
    /// </summary>
    private static IEnumerable<Widget> ThingIn(Bound<string> frame, Bound<string> icon, float size, Bound<bool> glows = default, Bound<string> behind = default)
    {
        yield return new Picture("Frame") { Sprite = frame, KeepsAspect = false };
        // IsSet asks whether a binding was given, not whether it is true: Thing and Cell get no
        // glow at all, while RewardCell gets one that its model shows or hides.
        if (glows.IsSet) yield return new Picture("Glow") { Sprite = "Ui_Glow", Place = Place.Center(size * 0.92f, size * 0.92f), Visible = glows };
        // Between glow and icon in size as in order: in a cell of 165 they measure 151.8, 148.5
        // and 132.
        if (behind.IsSet) yield return new Picture("IconBG") { Sprite = behind, Place = Place.Center(size * 0.9f, size * 0.9f) };
        // Raised by 0.04 of the size, 6.6 in a cell of 165, which leaves more room for the number
        // at the bottom.
        yield return new Picture("Icon") { Sprite = icon, Place = Place.Center(size * 0.8f, size * 0.8f, y: size * 0.04f) };
    }

    private static Label AmountIn(Bound<string> amount, float size, Bound<bool> visible = default)
    {
        // A cell of 165 gets letters of 37.95; one of 96 would get 22.08 and is lifted to 30.
        var letters = MathF.Max(SmallestAmount, size * 0.23f);
        // Bottom spans the cell's width, so a negative width in Size narrows the label: by 16.5 in
        // a cell of 165. The height is repeated because the new Size replaces both numbers.
        return new("Amount")
        {
            Text = amount, Size = letters, Align = TextAlign.Right, Visible = visible,
            Place = Place.Bottom(letters * 1.3f, -size * 0.02f) with { Size = new(-size * 0.1f, letters * 1.3f) },
        };
    }

    /// <summary>
    /// Sticks out a little over the upper left corner. A cell of 165 gets a ribbon of 92.4 by 39.6
    /// with letters of 26.4; at 96 all three lower limits apply, giving 72 by 34 and 24.
    /// </summary>
    private static Panel Ribbon(string text, float size, Bound<bool> visible) => new("Ribbon")
    {
        Visible = visible,
        Place = Place.At(0, 1, -size * 0.06f, size * 0.05f, MathF.Max(72, size * 0.56f), MathF.Max(34, size * 0.24f)),
        Children =
        [
            new Picture("Cloth") { Sprite = "Ui_Ribbon", KeepsAspect = false },
            new Label("Text") { Text = text, Size = MathF.Max(24, size * 0.16f), Place = Place.Fill(2, 4, 10, 2) },
        ],
    };
}
