namespace Tallowen.Run.Presentation.Effects;

/// <summary>Lets a component look around now and then instead of every frame; the first time after one interval.</summary>
public struct RepeatedCheck
{
    private float waited;

    public void Restart() => waited = 0;

    public bool IsDue(float delta, float interval)
    {
        waited += delta;
        if (waited < interval || delta == 0) return false;
        waited = 0;
        return true;
    }
}
