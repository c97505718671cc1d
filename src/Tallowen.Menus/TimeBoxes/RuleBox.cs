namespace Tallowen.Menus.TimeBoxes;

/// <summary>A notice with the rules on its upper half, or on all of it.</summary>
public sealed class RuleBox : ScreenDefinition<RuleViewModel>
{
    public override string Name => ScreenStates.RuleMessageBox;

    public override void Try() => RuleViewModel.Instance?.PopRuleMessageBox(GameDataSet.GetHintText("GachaBoxRule_Free"));

    public override Widget Build() => new Panel("Rules")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "规矩",
                Model.At(m => m.ExitCommnad),
                Place.Center(1050, 720),
                new Label("Rule") { Text = Model.At(m => m.RuleDescription), Size = 42, Ink = Ink.Plain, Align = TextAlign.TopLeft, Wraps = true, Place = Place.Fill(42, 280, 42, 24) },
                new Label("Reward")
                {
                    Text = Model.At(m => m.RewardDescription), Size = 39, Ink = Ink.Brown, Align = TextAlign.TopLeft, Wraps = true, Visible = Model.At(m => m.IsDoubleDesc),
                    Place = Place.Bottom(250, 24) with { Size = new(-84, 250) },
                }),
        ],
    };
}
