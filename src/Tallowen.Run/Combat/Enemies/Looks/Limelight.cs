namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Lights somebody in black shortly before and while he throws; else he is nearly invisible.</summary>
public sealed class Limelight : Component
{
    public required SceneObject light;
    public required SceneObject figure;

    /// <summary>Metres before the runner at which it goes on.</summary>
    public float litFrom = 24;
    public float fadeTime = 0.3f;

    /// <summary>From here on, in metres, it would blind the player, and goes out.</summary>
    public float dimFrom = 6;

    private const float Dark = 0.25f, OutAt = 2.5f;

    private readonly List<Renderer> lights = [];
    private readonly List<Renderer> parts = [];
    private readonly List<Color> colors = [];
    private float share;
    private float glow;

    protected override void OnCreate()
    {
        light.GetAllBelow(lights);
        figure.GetAllBelow(parts);
        foreach (var one in lights) colors.Add(one.tint);
    }

    protected override void OnActivate()
    {
        share = glow = 0;
        Show();
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        var away = Owner.WorldPosition.Z - (PlayerController.Instance?.Owner.WorldPosition.Z ?? 0);
        var next = Maths.MoveTowards(share, away < litFrom ? 1 : 0, time.Delta / fadeTime);
        var nextGlow = next * Maths.Clamp01((away - OutAt) / (dimFrom - OutAt));
        if (next == share && nextGlow == glow) return;
        (share, glow) = (next, nextGlow);
        Show();
    }

    private void Show()
    {
        light.Active = glow > 0;
        for (var i = 0; i < lights.Count; i++) lights[i].tint = colors[i] with { A = colors[i].A * glow };
        foreach (var part in parts) part.tint = Color.White with { A = Dark + ((1 - Dark) * share) };
    }
}
