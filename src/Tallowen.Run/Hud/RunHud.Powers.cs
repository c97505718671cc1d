namespace Tallowen.Run.Hud;

/// <content>What the player can fire: the skill at the corner, the weapon's power beside it, the pet above.</content>
public static partial class RunHud
{
    private static readonly Source<PowerUpItemCreator> PowerUps = new(PowerUpItemCreator.SourceName);
    private static readonly Source<BoostController> Boosts = new(BoostController.SourceName);
    private static readonly Source<SkillManager> Skills = new(SkillManager.BindName);

    private static Panel Powers() => new("Powers")
    {
        Children =
        [
            new Panel("Skill") { Place = Place.At(1, 0, -42, 42, 186, 186), Visible = Skills.At(m => m.CharacterSkillModel.ValidSource), Children = [Skill()] },
            Weapon(),
            Parts.RoundCounter("Pet", PowerUps.At(m => m.PetSkillIcon), PowerUps.At(m => m.DownCountRatio), default, Place.At(1, 0, -84, 252, 102, 102), Color.Hex("#A8F05A"), visible: PowerUps.At(m => m.EnablePetView)),
            Energy("CarEnergy", Boosts.At(m => m.DisplayEnergy)), Energy("RunnerEnergy", Boosts.At(m => m.DisplayPlayerEnergy)),
        ],
    };

    /// <summary>Golden when it is ready; else dark, with a ring and the seconds that are left.</summary>
    private static Button Skill() => new("Take")
    {
        Click = Skills.At(m => m.CharacterSkillModel.TakeSkillCommand), Visible = Skills.At(m => m.CharacterSkillModel.EnableSkillView),
        Children =
        [
            new Picture("Rays")
            {
                Sprite = "Ui_Rays", Visible = Skills.At(m => m.CharacterSkillModel.NormalizedCount).As(static done => done >= 1), Place = Place.Center(330, 330),
            },
            new Picture("Plate") { Sprite = "Ui_PlateViolet" },
            new Picture("Gold") { Sprite = "Ui_PlateGold", Visible = Skills.At(m => m.CharacterSkillModel.NormalizedCount).As(static done => done >= 1) },
            new Picture("Icon") { Sprite = Skills.At(m => m.CharacterSkillModel.IconName), Place = Place.Center(144, 144, 0, 10) },
            new Panel("Waiting")
            {
                Visible = Skills.At(m => m.CharacterSkillModel.NormalizedCount).As(static done => done < 1),
                Children =
                [
                    new Picture("Shade") { Sprite = "Ui_PlateShade", Color = Color.Hex("#1C0F38B0") },
                    new Picture("Ring")
                    {
                        Sprite = "Ui_Ring", Color = Color.Hex("#FFD23F"), Fill = ImageFill.Round, FillAmount = Skills.At(m => m.CharacterSkillModel.NormalizedCount),
                    },
                    new Label("Seconds") { Size = 84, Place = Place.Center(180, 110, 0, 2), Components = [new SkillSeconds()] },
                ],
            },
            new Label("Caption") { Text = "绝活", Size = 42, Place = Place.Bottom(54, -18) },
        ],
    };

    private static Button Weapon() => new("Weapon")
    {
        Place = Place.At(1, 0, -252, 42, 132, 132), Click = PowerUps.At(m => m.TakeWeaponSkillCommand), Visible = PowerUps.At(m => m.EnableWeaponView), Components = [new Pop()],
        Children =
        [
            new Picture("Rays") { Sprite = "Ui_Rays", Visible = PowerUps.At(m => m.ConditionRatio).As(static missing => missing <= 0), Place = Place.Center(230, 230) },
            new Picture("Plate") { Sprite = "Ui_Disc" },
            new Picture("Ring")
            {
                Sprite = "Ui_Ring", Color = Color.Hex("#7FE0FF"), Fill = ImageFill.Round, FillAmount = PowerUps.At(m => m.ConditionRatio).As(static missing => 1 - missing),
            },
            new Picture("Icon") { Sprite = PowerUps.At(m => m.WeaponSkillIcon), Place = Place.Center(108, 108) },
            new Label("Count") { Text = PowerUps.At(m => m.ConditionCount), Size = 33, Align = TextAlign.Right, Place = Place.At(0.5f, 0, -33, -14, 60, 42) },
            new Label("Target") { Text = PowerUps.At(m => m.ConditionTarget, "/{0}"), Size = 33, Align = TextAlign.Left, Place = Place.At(0.5f, 0, 31, -14, 60, 42) },
        ],
    };

    /// <summary>What small boosts live on.</summary>
    private static Panel Energy(string name, SourcePath<bool> visible) => new(name)
    {
        Place = Place.At(0.5f, 0, 0, 48, 420, 66), Visible = visible,
        Children =
        [
            new Bar("Left") { Value = Boosts.At(m => m.EnergyAmount), Skin = Skin.Blue, Place = Place.Fill(60, 14, 0, 14) },
            new Picture("Icon") { Sprite = "Icon_PU_BOOST", Place = Place.At(0, 0.5f, 0, 0, 84, 84) },
        ],
    };
}
