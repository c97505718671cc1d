/*
 * Describes the hero's skill button and the pet's counter as trees of widgets, which SkillPart
 * builds and hangs into the screen. What they show comes through bindings to two sources found by
 * name, so no state is kept here. The button reads through SkillManager.CharacterSkillModel, a
 * wrapper that stays the same object when another hero's skill is put behind it, so its bindings
 * outlast the change. A click goes the same way back, as the model's TakeSkillCommand.
 */
namespace Tallowen.Run.Skills;

/// <summary>In the lower right corner of a run: the hero's skill, and above it who helps by himself.</summary>
public static class SkillButtons
{
    /// <summary>
    /// The name must be the one under which the manager registers itself, which it does at the end
    /// of its OnStart.
    /// </summary>
    private static readonly Source<SkillManager> Skills = new(SkillManager.BindName);
    private static readonly Source<PetSkillCountTimer> Pets = new(PetSkillCountTimer.SourceName);

    /// <summary>Golden when it is ready; while it rests a ring and the seconds run over the dark plate.</summary>
    public static Button Skill()
    {
        // One binding drives both looks: Glow and Gold show while it is true, the Resting panel
        // while it is false.
        var isReady = Skills.At(m => m.CharacterSkillModel.EnableSkillFx);
        var isResting = isReady.Is(false);
        return new Button("Skill")
        {
            Place = Place.At(1, 0, -42, 42, 186, 186),
            Visible = Skills.At(m => m.CharacterSkillModel.EnableSkillView),
            Click = Skills.At(m => m.CharacterSkillModel.TakeSkillCommand),
            Children =
            [
                new Picture("Glow")
                {
                    Sprite = "Ui_Rays", Visible = isReady, Place = Place.Center(330, 330), Components = [new Breathe { amount = 0.06f, rate = 1.2f }],
                },
                new Picture("Plate") { Sprite = "Ui_PlateViolet" },
                new Picture("Gold") { Sprite = "Ui_PlateGold", Visible = isReady },
                new Picture("Icon") { Sprite = Skills.At(m => m.CharacterSkillModel.IconName), Place = Place.Center(144, 144, 0, 10) },
                new Panel("Resting")
                {
                    Visible = isResting,
                    Children =
                    [
                        new Picture("Shade") { Sprite = "Ui_PlateShade", Color = Color.Hex("#1C0F38B0") },
                        new Picture("Ring")
                        {
                            Sprite = "Ui_Ring", Color = Color.Hex("#FFD23F"), Fill = ImageFill.Round,
                            FillAmount = Skills.At(m => m.CharacterSkillModel.NormalizedCount),
                        },
                        new Label("Seconds")
                        {
                            Text = Skills.At(m => m.CharacterSkillModel.CoolDownSeconds, "{0}"), Size = 84, Place = Place.Center(180, 110, 0, 2),

                            // It has rested, but he can't use it just now.
                            Visible = Skills.At(m => m.CharacterSkillModel.IsResting),
                        },
                    ],
                },
                new Panel("Working")
                {
                    Visible = Skills.At(m => m.CharacterSkillModel.EnableSkillDurationCount),
                    Children =
                    [
                        new Picture("Gold") { Sprite = "Ui_PlateGold" },
                        new Label("Seconds")
                        {
                            Text = Skills.At(m => m.CharacterSkillModel.WorkingSeconds, "{0}"),
                            Size = 96, Ink = Ink.Hot, Place = Place.Center(180, 120, 0, 2),
                        },
                    ],
                },
                new Label("Caption") { Text = "绝活", Size = 42, Place = Place.Bottom(54, -18) },
            ],
        };
    }

    /// <summary>
    /// Centred over the skill button: that one is 186 wide and 42 from the edge, so its middle is
    /// at 42 + 93 = 135, and here it is 84 + 51 = 135. The button ends at a height of 42 + 186 =
    /// 228, which leaves 24 up to 252.
    /// </summary>
    public static Panel Pet()
    {
        // The ring needs no condition of its own, since the panel around it is hidden without a
        // helper.
        var ring = Parts.RoundCounter("Pet", Pets.At(m => m.HelperIcon), Pets.At(m => m.RestRatio), Pets.At(m => m.RestSeconds, "{0}"), Place.Center(102, 102));
        return new Panel("PetHelp") { Place = Place.At(1, 0, -84, 252, 102, 102), Visible = Pets.At(m => m.HasHelper), Children = [ring] };
    }
}
