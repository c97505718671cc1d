namespace Tallowen.Client.Screens;

/// <content>What the stack keeps of its states and panels.</content>
public sealed partial class ScreenManagerEx
{
    /// <summary>Whether a state stays on the stack when another one is opened over it.</summary>
    public enum ScreenStateTag
    {
        Storable,
        Temporary,
    }

    /// <summary>A named step of the menus and the panels that it shows.</summary>
    public sealed class ScreenState
    {
        public required string name;
        public ScreenStateTag tag;

        /// <summary>From back to front.</summary>
        public List<SceneObject> panels = [];

        public event Action? EnterState;

        public event Action? ExitState;

        /// <summary>Raised when the player comes back to this state from another scene.</summary>
        public event Action? MementoState;

        public void OnEnterState() => EnterState?.Invoke();

        public void OnExitState() => ExitState?.Invoke();

        public void OnMementoState() => MementoState?.Invoke();
    }

    /// <summary>A panel, and whether it is meant to be open: one that is still closing can be seen, but isn't.</summary>
    public sealed class PanelItem(SceneObject panel)
    {
        internal bool opened;

        public event Action? Opened;

        /// <summary>Whoever closes it.</summary>
        public event Action? Closed;

        public SceneObject Panel => panel;

        public SortingGroup? SortingGroup { get; } = panel.Get<SortingGroup>();

        public int SiblingIndex => panel.Index;

        /// <summary>Those who wait for its end are hearing of it.</summary>
        internal bool IsClosing { get; private set; }

        internal void Mark(bool open)
        {
            if (opened == open) return;
            opened = open;
            var wasClosing = IsClosing;
            IsClosing = !open;
            try
            {
                (open ? Opened : Closed)?.Invoke();
            }
            finally
            {
                IsClosing = wasClosing;
            }
        }
    }
}
