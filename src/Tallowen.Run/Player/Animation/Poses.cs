namespace Tallowen.Run.Player.Animation;

/// <summary>What a hero's animators can play, by name, and the layer it belongs to.</summary>
public static class Poses
{
    /// <summary>Leaves the body to the layers below.</summary>
    public const string Null = "Null";

    public const int Legs = 0;
    public const string Run = "Run";
    public const string Idle = "Idle";
    public const string Glide = "Glide";
    public const string SpringMove = "SpringMove";
    public const string Upgrade = "Upgrade";

    /// <summary>Jumps, falls and slides.</summary>
    public const int Air = 1;
    public const string Jump = "Jump";
    public const string Fall = "Fall";
    public const string BumperJump = "BumperJump";
    public const string SpringJump = "SpringJump";
    public const string FlyingSkillStart = "FlyingSkill_Start";
    public const string RollFlyStart = "RollFlyStart";

    /// <summary>Steps to the side.</summary>
    public const int Side = 3;
    public const string MoveLeft = "Move_L";
    public const string MoveRight = "Move_R";
    public const string GlideMoveLeft = "Glide_Move_L";
    public const string GlideMoveRight = "Glide_Move_R";

    /// <summary>The automatic weapon.</summary>
    public const int Weapon = 4;
    public const string Attack = "Attack";
    public const string DoubleAttack = "ATK_S";

    public const int Arms = 5;
    public const string AttackDown = "Atk_Jump_Down";
    public const string Archery = "ATK_Archery";
    public const string ArcheryIdle = "ATK_Archery_Idle";
    public const string NormalSkill = "NormalSkill";
    public const string Drive = "Drive";

    /// <summary>Both arms out to the sides while a skill works.</summary>
    public const string Cast = "Cast";

    /// <summary>Lifts something and fires it; tells the skill when.</summary>
    public const string Launch = "Launch";

    /// <summary>Hits, deaths and what follows them.</summary>
    public const int Hurt = 6;
    public const string Resurrection = "Resurrection";
}
