using System.Reflection;

namespace Tallowen.Client.Screens;

/// <summary>
/// Base of the models that screens show. It lives as long as the scene, beside its screen, which is mostly hidden;
/// widgets find it by its name, and all that it follows is left by itself.
/// </summary>
public abstract class ScreenModel : BindableComponent
{
    private readonly Follows always = new();
    private readonly Follows whileOpen = new();
    private bool isTried;

    /// <summary>Its screen is open.</summary>
    protected bool IsOpen { get; private set; }

    /// <summary>The screen that brought it, or null for a model that serves the whole scene.</summary>
    internal StackScreen? Screen { get; init; }

    /// <summary>What the widgets call a model of this class.</summary>
    public static string NameOf(Type model) => model.GetCustomAttribute<BindingNameAttribute>()?.Name ?? model.Name;

    // For models that are IViewTestHandlers; one whose screen is open is left to it.
    public void Init()
    {
        if (IsOpen) return;
        Enter();
        isTried = true;
    }

    public void Release()
    {
        if (isTried) Exit();
    }

    internal void Enter()
    {
        Exit();
        IsOpen = true;
        OnEnter();
    }

    internal void Exit()
    {
        isTried = false;
        if (!IsOpen) return;
        OnExit();
        IsOpen = false;
        whileOpen.End();
    }

    internal void Restore() => OnRestore();

    protected sealed override void OnCreate()
    {
        BindUtility.AddSource(this, NameOf(GetType()));
        if (Screen is not null) ScreenManagerEx.Instance?.Tell(this, Screen);
        OnBegin();
    }

    protected sealed override void OnDestroy()
    {
        Exit();
        OnEnd();
        always.End();
        BindUtility.RemoveSource(this);
    }

    /// <summary>Once, when the scene begins; the screen is still closed.</summary>
    protected virtual void OnBegin()
    {
    }

    /// <summary>Once, when the scene ends.</summary>
    protected virtual void OnEnd()
    {
    }

    /// <summary>Each time its screen opens, just before it is seen.</summary>
    protected virtual void OnEnter()
    {
    }

    /// <summary>Each time its screen closes, whoever closes it.</summary>
    protected virtual void OnExit()
    {
    }

    /// <summary>After <see cref="OnEnter"/>, when the player comes back to this screen from a run.</summary>
    protected virtual void OnRestore()
    {
    }

    /// <summary>What a back button does.</summary>
    protected static void LeaveScreen()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        ScreenManagerEx.Instance?.PopState();
    }

    /// <summary>Hears a reply of the game's rules: <c>Follow(nameof(ClientService.ReplyBuyItemEvent), OnBought)</c>.</summary>
    protected void Follow(string reply, Delegate handler) => Follow(ClientService.Instance, reply, handler);

    /// <summary>Hears an event until the screen closes; if it isn't open yet, until the scene ends.</summary>
    protected void Follow(object source, string name, Delegate handler) => (IsOpen ? whileOpen : always).Add(source, name, handler);
}
