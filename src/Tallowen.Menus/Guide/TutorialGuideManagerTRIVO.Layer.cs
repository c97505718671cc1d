namespace Tallowen.Menus.Guide;

/// <content>His own layer over the menus.</content>
public sealed partial class TutorialGuideManagerTRIVO
{
    /// <summary>Fills the canvas; what is lifted becomes its child, directly over the mask.</summary>
    public required SceneObject renderRoot;
    public required SceneObject hand;
    public required ImageGraphic mask;
    public required SceneObject contentPanel;
    public required SceneObject centerContent;
    public required SceneObject gachaContent;

    /// <summary>Takes all taps while something is only looked at.</summary>
    public required SceneObject inputMask;

    /// <summary>Seconds from the tap on a text to its end.</summary>
    public float delayExitContentTime = 0.5f;
    public ImageGraphic[] contentMasks = [];

    /// <summary>The text beside the hand.</summary>
    public required SceneObject slip;

    /// <summary>Shines behind what is lifted.</summary>
    public required SceneObject halo;

    private const float HaloSize = 1.5f;

    /// <summary>From the hand's finger to its cuff.</summary>
    private const float HandRoom = 112;

    /// <summary>The fan stands out from the slip.</summary>
    private const float FanWidth = 140;

    private Color originalMaskColor;
    private bool unlockingSystem;
    private ITutorialItem? currentProcessingItem;
    private Routine? contentExit;

    public bool UseOpaqueMask { get; set; }

    public bool UnlockingSystem
    {
        get => unlockingSystem;
        set
        {
            if (unlockingSystem == value) return;
            unlockingSystem = value;

            // What he was pointing at comes back afterwards.
            if (value && pointed is { EnableTutorial: true } item)
            {
                item.EnableTutorial = false;
                if (!waiting.Contains(item)) waiting.Insert(0, item);
            }

            mask.Owner.Active = value;
            if (UseOpaqueMask) mask.Color = originalMaskColor;
            else EnableTransparenMask(value);
        }
    }

    public bool IsTutorialViewEnabled =>
        unlockingSystem || hand.Active || mask.Owner.Active || contentPanel.Active || centerContent.Active || gachaContent.Active || inputMask.Active;

    public Vector3 TransformPosition(Vector3 position, Camera? camera) => camera is null ? position : camera.ToCanvas(position) with { Z = 0 };

    /// <summary>Lifts a widget over the mask, or moves it there, with the hand on it.</summary>
    public void SetPositionData(Vector3 position, SceneObject target)
    {
        Put(target, position);

        // Lists go on sorting a row that was lifted out of them.
        if (target.Index != 1) target.Index = 1;
        if (target.Rect is { } rect) Surround(rect.Area);
        if (hand.Active) return;
        hand.Active = mask.Owner.Active = halo.Active = true;
    }

    public void SetPositionIgnoreHand(Vector3 position, SceneObject item, bool beforeContent, bool updateSibling)
    {
        Put(item, position);
        if (!updateSibling) return;
        item.Index = beforeContent ? renderRoot.Children.Count - 1 : 1;
        if (beforeContent && inputMask.Active) inputMask.Index = renderRoot.Children.Count - 1;
    }

    public void SetInputUnlockedHand(bool flag) => hand.Active = flag;

    public void DisableHand() => hand.Active = mask.Owner.Active = halo.Active = slip.Active = false;

    public void SetEnableInputMask(bool flag) => inputMask.Active = flag;

    public void EnableTransparenMask(bool enable) => mask.Color = enable ? mask.Color with { A = 0 } : originalMaskColor;

    /// <summary>Says something that the player taps away before he goes on.</summary>
    public void EnableContentPanel(ITutorialItem item)
    {
        contentExit?.Stop();
        var panel = item.ContentPosition switch
        {
            ContentPosition.Center => centerContent,
            ContentPosition.Gacha => gachaContent,
            _ => contentPanel,
        };
        currentProcessingItem = item;
        panel.Active = true;
        panel.GetBelow<TextGraphic>()!.Text = item.Content;
        DisableHand();
        panel.GetBelow<Animator>()?.Set("Open", true);
        if (item.EnableHightLight) item.EnableHightLight = true;
        var isClear = item is TutorialItemBinder { UseTransparentMask: true, DisableView: true };
        foreach (var shade in contentMasks) shade.Color = isClear ? shade.Color with { A = 0 } : originalMaskColor;
    }

    /// <summary>The text was tapped away.</summary>
    public void DelayExitContentPanel()
    {
        var panel = contentPanel.Active ? contentPanel : centerContent.Active ? centerContent : gachaContent;
        panel.GetBelow<Animator>()?.Set("Open", false);
        contentExit?.Stop();
        contentExit = StartRoutine(ExitContent());
    }

    private IEnumerator<Wait> ExitContent()
    {
        yield return Wait.Seconds(delayExitContentTime);
        var item = currentProcessingItem;
        HideContent();
        if (item is null) yield break;
        if (item.EnableHightLight) item.EnableHightLight = false;
        else Point(item);
        if (!item.DisableView) yield break;
        CompleteTutorialStageState(item, force: true);
        item.EnableTutorial = false;
    }

    private void HideContent()
    {
        currentProcessingItem = null;
        contentPanel.Active = centerContent.Active = gachaContent.Active = inputMask.Active = false;
    }

    private void Put(SceneObject item, Vector3 position)
    {
        // A widget that grew with its screen keeps the size it has now.
        var size = item.Rect?.Size ?? default;
        item.SetParent(renderRoot, keepWorldPose: false);
        item.Scale = Vector3.One;
        if (item.Rect is { } rect) rect.Place = new Place(Vector2.Zero, Vector2.Zero, rect.Pivot, new(position.X, position.Y), size);
        else item.WorldPosition = position;
    }

    /// <summary>The hand taps the lower right corner, never the caption.</summary>
    private void Surround(in Area area)
    {
        hand.Rect!.AnchoredPosition = new(MathF.Min(area.Max.X - 12, Display.CanvasSize.X - HandRoom), area.Y + 24);
        halo.Rect!.Place = Place.At(0, 0, area.Center.X, area.Center.Y, area.Width * HaloSize, area.Height * HaloSize) with { Pivot = new(0.5f) };
    }

    /// <summary>Low on the screen, or higher where the widget lies there.</summary>
    private void ShowSlip(string text)
    {
        slip.Active = text.Length > 0;
        if (!slip.Active || pointed is not TutorialItemBinder { Target.Rect: { } rect }) return;
        slip.GetBelow<TextGraphic>()!.Text = text;

        // No wider than what it says, and so over fewer buttons.
        var wide = GuideLayer.SlipMargins;
        foreach (var letter in text) wide += LetterWidths.Instance.Of(letter) * GuideLayer.SlipLetters;
        slip.Rect!.Resize(slip.Rect.Size with { X = Math.Clamp(wide, GuideLayer.NarrowSlip, GuideLayer.WideSlip) });
        var area = rect.Area;

        // The hand hangs out below, to the right.
        var target = area with { Y = area.Y - HandRoom, Width = area.Width + HandRoom, Height = area.Height + HandRoom };
        foreach (var y in GuideLayer.SlipHeights)
        {
            slip.Rect.AnchoredPosition = slip.Rect.AnchoredPosition with { Y = y };
            var room = slip.Rect.Area;
            if (!target.Overlaps(room with { X = room.X - FanWidth, Width = room.Width + FanWidth })) return;
        }
    }
}
