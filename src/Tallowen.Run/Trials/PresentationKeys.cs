using Tallowen.Engine.Sound;

namespace Tallowen.Run.Trials;

/// <summary>Shows one page of names at a time, each with the key that plays it; a click does the same.</summary>
public sealed class PresentationKeys : Component
{
    private const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789-=,.";
    private const int Rows = 20;

    private readonly (string Title, (string Name, Action Play)[] Entries)[] pages =
    [
        ("声音", Sounds()), ("特效", Effects()), ("镜头", Cameras()), ("场景与音乐", PlacesAndMusic()),
    ];
    private TextGraphic? title;
    private TextGraphic? last;
    private SceneObject? list;
    private int page = -1;

    protected override void OnStart()
    {
        title = Owner.Find("Title")!.Get<TextGraphic>();
        last = Owner.Find("Last")!.Get<TextGraphic>();
        list = Owner.Find("List");
        Show(0);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (Input.WasPressed(Key.Tab)) Show((page + 1) % pages.Length);
        if (Input.WasPressed(Key.Space)) list!.Active = title!.Owner.Active = !list.Active;
        var entries = pages[page].Entries;
        for (var i = 0; i < entries.Length; i++)
            if (Input.WasPressed(KeyOf(Letters[i]))) Play(entries[i]);
    }

    private static (string, Action)[] Sounds() =>
    [
        .. Enum.GetValues<AudioName>().Where(name => name is < AudioName.BOSS_BGM or > AudioName.Main_BGM)
            .Select(name => (name.ToString(), (Action)(() => Toggle(name)))),
    ];

    private static (string, Action)[] Effects() =>
    [
        .. GameEffects.All.Select(one => (one.Effect.Name, (Action)(() =>
            ParticlePool.Instance?.CreateFx(one.Effect, IRunner.Instance!.Owner.Position + new Vector3(-1.9f, 1, 3.5f), Quaternion.Identity)))),
        .. ScreenEffects.All.Select(one => (one.Name, (Action)(() =>
            CameraEffectManager.GetInstance()?.StartScreenEffect(one.Name, Scene.Named(one.Name) is null)))),
    ];

    private static (string, Action)[] Cameras() =>
    [
        Camera(CameraEffectManager.ShakeEffect, CameraEffectManager.ShakeEffect, null),
        Camera(CameraEffectManager.GaintShake, CameraEffectManager.GaintShake, null),
        Camera("FovEffect", CameraEffectManager.FovEffect, new CameraFovEffect.FovEffectArgs
        {
            targetFov = 78, fadeInDuration = 0.25f, duration = 1, fadeOutDuration = 0.6f,
        }),
        Camera("RotateAround", CameraEffectManager.RotateAround, new CameraRotateAroundEffect.RotateAroundArgs { duration = 0.8f, totalAngle = 35 }),
        Camera("RotateAround (back)", CameraEffectManager.RotateAround, new CameraRotateAroundEffect.RotateAroundArgs
        {
            duration = 0.8f, totalAngle = 35, revert = true,
        }),
        Camera("RotateCameraEffect", CameraEffectManager.RotateEffect, new CameraRotateEffect.RotateCameraArgs
        {
            targetPosition = new(3.6f, 1.7f, -0.9f), targetRotation = new(10, -70, 0), disableHorizontalAlign = true, duration = 1.4f, enableAutoResume = true,
        }),
        ("MoveToTargetEffect", () => CameraEffectManager.GetInstance()?.StartEffect(
            CameraEffectManager.MoveToTargetEffect,
            new MoveToTargetEffect.MoveToTargetTargetArgs
            {
                targetPosition = IRunner.Instance!.Owner.Position + new Vector3(0, 9, 6), targetRotation = new(40, 0, 0), duration = 1,
            })),
        ("FocusTargetEffect", () => CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.FocusTargetEffect, new FocusTargetEffect.FocusTargetArgs
        {
            target = IRunner.Instance!.Owner, offset = new(2.6f, 1.4f, -2.4f), targetRotation = new(8, -45, 0), duration = 2,
        })),
        ("StartResumeCamera", () => CameraEffectManager.GetInstance()?.StartResumeCamera()),
        ("ResumeCameraImmediately", () => CameraEffectManager.GetInstance()?.ResumeCameraImmediately()),
    ];

    private static (string, Action)[] PlacesAndMusic() =>
    [
        .. Places.All.Select(place => (place.Style, (Action)(() => AmbientManager.Instance?.ChangeAmbientSetting(place.Style)))),
        ("ApplySetting", () => Scene.Find<AmbientSetting>()?.ApplySetting()),
        ("ResetSetting", () => Scene.Find<AmbientSetting>()?.ResetSetting()),
        ("BOSS_BGM", () => GameAudioManager.GetInstance()?.FadeAudio(1.5f, AudioName.Level_BGM, AudioName.BOSS_BGM)),
        ("Level_BGM", () => GameAudioManager.GetInstance()?.FadeAudio(1.5f, AudioName.BOSS_BGM, AudioName.Level_BGM)),
        ("Main_BGM", () => Toggle(AudioName.Main_BGM)),
        ("SetSoundSwitch", () => GameAudioManager.GetInstance()?.SetSoundSwitch(GameAudioManager.GetInstance()!.isMute)),
        ("Bend left", () => Bend(RenderController.BendDirection.Left)),
        ("Bend right", () => Bend(RenderController.BendDirection.Right)),
        ("Bend center", () => Bend(RenderController.BendDirection.Center)),
        ("Slow motion", () => Clock.SetFactor("Presentation", Clock.Scale < 1 ? 1 : 0.2f)),
    ];

    private static (string, Action) Camera(string name, string effect, CameraEffectArgs? args) =>
        (name, () => CameraEffectManager.GetInstance()?.StartEffect(effect, args));

    private static void Bend(RenderController.BendDirection direction) => RenderController.Instance?.SetBendDirection(direction);

    /// <summary>What goes round for ever is stopped by the same key.</summary>
    private static void Toggle(AudioName name)
    {
        if (GameAudioManager.GetInstance() is not { } sounds) return;
        if (sounds.Owner.Find(name.ToString())?.Get<AudioSource>() is { loop: true, IsPlaying: true }) sounds.StopSingleAudio(name);
        else sounds.PlayeInterruptSingleAudio(name);
    }

    private static Key KeyOf(char letter) => letter switch
    {
        >= 'A' and <= 'Z' => Key.A + (letter - 'A'),
        >= '0' and <= '9' => Key.Digit0 + (letter - '0'),
        '-' => Key.Minus,
        '=' => Key.Equal,
        ',' => Key.Comma,
        _ => Key.Period,
    };

    private void Play((string Name, Action Play) entry)
    {
        entry.Play();
        last!.Text = entry.Name;
    }

    private void Show(int number)
    {
        page = number;
        title!.Text = $"{pages[page].Title}   (Tab, Space)";
        while (list!.Children.Count > 0) list.Children[0].Destroy();
        var entries = pages[page].Entries;
        for (var i = 0; i < entries.Length; i++)
        {
            var entry = entries[i];
            var button = new Button(entry.Name)
            {
                Caption = $"{Letters[i]}   {entry.Name}", CaptionSize = 26, Skin = Skin.Violet, Radius = 14, Clicked = () => Play(entry),
                Place = Place.At(0, 1, 16 + (i / Rows * 364), -84 - (i % Rows * 46), 356, 42),
            };
            button.Build().SetParent(list, keepWorldPose: false);
        }
    }
}
