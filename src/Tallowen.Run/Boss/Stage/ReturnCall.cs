namespace Tallowen.Run.Boss.Stage;

/// <summary>Lets a boss send shots that can be sent back, instead of his own attacks: a key chooses which.</summary>
public sealed class ReturnCall : Component
{
    public const string Help = "1   打回去\n2   点三下，送回去\n3   炸药箱";

    private const float Pause = 4;

    private static readonly Template[] Kinds = [ReturnShots.Struck, ReturnShots.Tapped, ReturnShots.Bomb];

    private Template? wanted;
    private int next;
    private Timer timer = new(Pause);

    protected override void OnUpdate(in FrameTime time)
    {
        for (var i = 0; i < Kinds.Length; i++)
            if (Input.WasPressed(Key.Digit1 + i)) (wanted, timer) = (Kinds[i], new(0));
        if (BossBattleController.Instance is not { BossBattleStart: true }
            || Scene.Find<BossFighter>() is not { IsDead: false } boss || PlayerController.Instance is not { } runner)
            return;
        boss.HandleAttackEnd();
        timer.Update();
        if (!timer.IsEnd || Scene.Find<Projectile>() is not null || runner.locomotion.CurrentSpline is not { } lane) return;
        timer = new(Pause);
        var shot = Scene.Add((wanted ?? Kinds[next++ % Kinds.Length]).Make()).Get<Projectile>()!;
        shot.ownerTransform = boss.Owner;
        var (from, height) = (boss.Owner.WorldPosition - new Vector3(0, 0, 2), shot.canRevert ? ReturnShots.Height : 4);
        shot.InitSpline(lane, from, height, from.Z - runner.Owner.WorldPosition.Z);
        if (shot.revertPattern == Projectile.RevertPattern.Click) shot.RegisterPointerClickEvent();
    }
}
