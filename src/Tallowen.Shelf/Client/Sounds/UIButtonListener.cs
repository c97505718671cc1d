namespace Tallowen.Client.Sounds;

/// <summary>Gives the button beside it a sound, each time a little higher or lower.</summary>
public sealed class UIButtonListener : Component
{
    public AudioName audioName;

    private ButtonControl? source;

    protected override void OnCreate()
    {
        source = Owner.Get<ButtonControl>();
        if (source is not null) source.Clicked += HandlerClick;
    }

    protected override void OnDestroy()
    {
        if (source is not null) source.Clicked -= HandlerClick;
    }

    private void HandlerClick() => GameAudioManager.GetInstance()?.RandomPitchPlayAudio(audioName);
}
