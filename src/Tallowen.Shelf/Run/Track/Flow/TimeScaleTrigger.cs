namespace Tallowen.Run.Track.Flow;

/// <summary>Starts a slow motion where the runner comes through.</summary>
public sealed class TimeScaleTrigger : Component
{
    public required TimeScaleController timeScale;
    public string[] tagetTags = [];

    protected override void OnTriggerEnter(Collider other)
    {
        if (Tag.CheckTag(other, tagetTags)) timeScale.EnableTimeScale(true);
    }
}
