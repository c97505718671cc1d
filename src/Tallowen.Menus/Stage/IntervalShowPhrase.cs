namespace Tallowen.Menus.Stage;

/// <summary>Lets the player's hero say something now and then: put it on the panel that holds his bubble.</summary>
public sealed class IntervalShowPhrase : Component
{
    /// <summary>Seconds that he speaks, and that he is silent.</summary>
    public float delayTime = 3;

    private Timer timer;
    private bool targetActive;

    protected override void OnActivate()
    {
        targetActive = false;
        timer = new Timer(delayTime);
        Show();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        timer.Update();
        if (!timer.IsEnd) return;
        timer = new Timer(delayTime);
        targetActive = !targetActive;
        Show();

        // Drawn when he falls silent, too.
        if (Draw() is { } phrase) Owner.GetBelow<TextGraphic>()?.Text = phrase;
    }

    private static string? Draw() =>
        BagManager.Instance.CurrentCharacterItem is { CharacterType: not CharacterEnum.None and var hero }
            && GameDataSet.Instance.GetPhraseItem(hero) is { TotalWeight: > 0 } phrases
            ? phrases.DrawItem(Rng.Looks.Next(phrases.TotalWeight))?.Phrase : null;

    private void Show()
    {
        foreach (var bubble in Owner.Children) bubble.Active = targetActive;
    }
}
