namespace Tallowen.Run.Bow;

/// <content>Each tap is a shot at what is seen there.</content>
public sealed partial class FPSModeController
{
    /// <summary>Where taps find somebody.</summary>
    public int targetLayer = Layers.Mask(Layers.Sensors);

    /// <summary>Metres.</summary>
    public float maxDetectDistance = 10;

    /// <summary>A shot at nobody flies so far.</summary>
    public float virtualTargetDistance = 30;
    public required Template arrow;

    /// <summary>Metres beside the point of a tap within which somebody is hit.</summary>
    private const float AimRadius = 1;

    /// <summary>Of the curve along which the player looks over a bent road.</summary>
    private const int Pieces = 6;

    /// <summary>Degrees that an arrow points up when it leaves the bow.</summary>
    private const float LaunchAngle = -30;

    /// <summary>Hears taps, in canvas units, while an episode is on.</summary>
    public void OnTap(Vector2 position)
    {
        if (Scene.Find<ILevelFlow>() is { IsPaused: true } || Canvas.IsTaken(position)) return;
        if (ArrowCount < 1 || !fpsState.reload.Exceed(reloadSpeed))
        {
            Tell(ArrowCount < 1 ? ArrowOver : ReloadingDesc);
            return;
        }

        fpsState.reload.Reset();
        ArrowCount--;
        if (CameraEffectManager.GetInstance()?.mainCamera is not { } eye || PlayerController.Instance is not { } runner) return;
        GameGUIInstance.Instance?.PlayScreenFx(position);
        if (runner.attackController?.bowShootPoint is { } bow) Shoot(eye.RayAt(position), bow.WorldPosition);
        GameAudioManager.GetInstance()?.PlayMultipleAudio(nameof(AudioName.Attack), this);
        runner.ShootArrow();
    }

    private void Shoot(Ray sight, Vector3 from)
    {
        if (!Sweep(sight, out var seen))
        {
            TakeArrow()?.Init(from, SeenAt(sight, virtualTargetDistance), LaunchAngle);
            return;
        }

        if (seen.Collider.Owner.Get<FpsRaycaster>() is not { } target || target.Owner.WorldPosition.Z < from.Z) return;
        (target.DamageTarget as IFpsEnemy)?.AimedEnemy();
        TakeArrow()?.Init(from, target.owner, LaunchAngle);
    }

    /// <summary>The road is drawn bent: what the player sees on a straight line lies on a curve.</summary>
    private bool Sweep(Ray sight, out Hit hit)
    {
        var from = sight.Origin;
        for (var i = 1; i <= Pieces; i++)
        {
            var to = SeenAt(sight, maxDetectDistance * i / Pieces);
            if (Physics.SphereCast(from, AimRadius, to - from, Vector3.Distance(from, to), targetLayer, out hit)) return true;
            from = to;
        }

        hit = default;
        return false;
    }

    private static Vector3 SeenAt(Ray sight, float distance) => Air.Straighten(sight.Origin + (sight.Direction * distance));

    private Arrow? TakeArrow() => (GameElementController.Instance?.pool.GetFreeObject(arrow) ?? arrow.Make(active: false)).Get<Arrow>();

    private void Tell(string text)
    {
        Notice = text;
        NoticeTrigger.SetTrigger();
    }

    private void Listen(bool isOn)
    {
        if (Scene.Find<TouchInput>() is not { } touch) return;
        touch.OnTapScreen -= OnTap;
        if (isOn) touch.OnTapScreen += OnTap;
        touch.OnlyTaps = isOn;
    }
}
