namespace Tallowen.Menus.TimeBoxes;

/// <summary>Shakes a box once each second while its time runs.</summary>
public sealed class TremblesEachSecond : Component
{
    private double next;

    protected override void OnUpdate(in FrameTime time)
    {
        if (Clock.RealTime < next || Owner.GetAbove<IDataContext>() is not { Source: TimeGachaboxModel { IsCountdown: true } }) return;
        next = Clock.RealTime + 1;
        Owner.Get<Pop>()?.Play();
    }
}
