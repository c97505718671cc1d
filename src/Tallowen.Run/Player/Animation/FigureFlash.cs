namespace Tallowen.Run.Player.Animation;

/// <summary>Paints a hero red when he is hurt, and lets him flicker while nothing can hurt him.</summary>
public sealed class FigureFlash : Component
{
    private const float FlickersPerSecond = 6;

    private static readonly Color Hurt = Color.Hex("#FF4A3C");

    private readonly List<Renderer> renderers = new(32);
    private Animator animator = null!;
    private Color shown = Color.Clear;

    protected override void OnCreate() => animator = Owner.Get<Animator>()!;

    protected override void OnLateUpdate(in FrameTime time)
    {
        var color = animator.StateOf(RunnerAnimator.Colour) switch
        {
            RunnerAnimator.Red => Hurt with { A = 0.75f * (1 - Maths.Clamp01(animator.NormalizedTime(RunnerAnimator.Colour))) },
            RunnerAnimator.Flicker => Color.White with { A = (int)(time.RealTime * FlickersPerSecond * 2) % 2 * 0.45f },
            _ => Color.Clear,
        };
        if (color == shown) return;
        if (shown == Color.Clear) FindBody();
        shown = color;
        foreach (var renderer in renderers) renderer.flash = color;
    }

    /// <summary>He may have changed his clothes; his pets aren't hurt.</summary>
    private void FindBody()
    {
        renderers.Clear();
        Owner.GetAllBelow(renderers);
        renderers.RemoveAll(static renderer => renderer.Owner.GetAbove<PetSkillEffect>() is not null);
    }
}
