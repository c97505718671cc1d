namespace Tallowen.Run.Hud;

/// <content>What the player can fire: the weapon's power, beside the place of the skill, and small boosts.</content>
public static partial class RunHud
{
    private static readonly Source<PowerUpItemCreator> PowerUps = new(PowerUpItemCreator.SourceName);
    private static readonly Source<BoostController> Boosts = new(BoostController.SourceName);

    private static readonly SourcePath IsCharged = PowerUps.At(m => m.ConditionRatio).As(static missing => missing <= 0);

    private static Panel Powers() => new("Powers")
    {
        Children =
        [
            Weapon(),
        ],
    };

    private static Button Weapon() => new("Weapon")
    {
        Place = Place.At(1, 0, -252, 42, 132, 132), Click = PowerUps.At(m => m.TakeWeaponSkillCommand),
        Visible = PowerUps.At(m => m.EnableWeaponView), Components = [new Pop()],
        Children =
        [
            new Picture("Rays")
            {
                Sprite = "Ui_Rays", Visible = IsCharged, Place = Place.Center(230, 230),
            },
            new Picture("Plate") { Sprite = "Ui_Disc" },
            new Picture("Ring")
            {
                Sprite = "Ui_Ring", Color = Color.Hex("#7FE0FF"), Fill = ImageFill.Round,
                FillAmount = PowerUps.At(m => m.ConditionRatio).As(static missing => 1 - missing),
            },
            new Picture("Icon") { Sprite = PowerUps.At(m => m.WeaponSkillIcon), Place = Place.Center(108, 108) },
            new Label("Condition")
            {
                Text = PowerUps.At(m => m.WeaponCondition).As(NameOf), Size = 30, Place = Place.At(0.5f, 1, 0, 26, 160, 42),
                Visible = PowerUps.At(m => m.ConditionRatio).As(static missing => missing > 0),
            },
            new Label("Ready")
            {
                Text = "按空格出招", Size = 34, Ink = Ink.Gold, Place = Place.At(0.5f, 1, 0, 30, 190, 48),
                Visible = IsCharged,
            },
            new Label("Count") { Text = PowerUps.At(m => m.ConditionCount), Size = 33, Align = TextAlign.Right, Place = Place.At(0.5f, 0, -33, -14, 60, 42) },
            new Label("Target")
            {
                Text = PowerUps.At(m => m.ConditionTarget, "/{0}"), Size = 33, Align = TextAlign.Left, Place = Place.At(0.5f, 0, 31, -14, 60, 42),
            },
        ],
    };

    /// <summary>What has to be done for the power.</summary>
    private static string NameOf(PowerUpItemCreator.ConditionType condition) => condition switch
    {
        PowerUpItemCreator.ConditionType.PerfectCombo => "踩点打中",
        PowerUpItemCreator.ConditionType.DamageObstacleCombo => "撞开东西",
        PowerUpItemCreator.ConditionType.KillEnemy => "撂倒龙套",
        _ => "",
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
