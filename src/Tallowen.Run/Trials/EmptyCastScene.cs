namespace Tallowen.Run.Trials;

/// <summary>The same road with nobody on it, to compare with.</summary>
public sealed class EmptyCastScene : CastScene
{
    public override string Name => "CastAway";

    protected override int Count => 0;
}
