/*
 * Assembles the panels of a run and ties them to the HUD. Build hangs the side cards on the HUD's
 * screen, then creates the models, the stack of screens with its keys, and a layer for flying
 * items, and returns those as separate objects.
 */
namespace Tallowen.Run.Panels;

/// <summary>Brings the panels into a run: the pause, the offer to go on, the riddle, the next rival, the helps on the left.</summary>
public sealed class PanelPart : IRunPart
{
    private const float PanelDepth = 14;

    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        var screen = run.Hud.Find("Screen")!;
        var hud = run.Hud.Get<GameGUIInstance>();
        // Built first, because both the HUD's lists and InGamePowerUpShop need this very object.
        var strip = screen.Hang(SideCards.Strip().Build());
        SceneObject[] sides = [strip];
        if (run.IsEndless) screen.Hang(SideCards.Rival(screen.Find("Combo")).Build());
        if (hud is not null)
        {
            // Extends the lists and keeps what they already hold, so the strip goes wherever the
            // HUD's other targets go. The rival's card is not among them.
            hud.enemyCounterDisableTargets = [.. hud.enemyCounterDisableTargets, .. sides];
            hud.fpsDisableTargets = [.. hud.fpsDisableTargets, .. sides];
            hud.bossShowDisableTargets = [.. hud.bossShowDisableTargets, .. sides];
            hud.victoryDisableTargets = [.. hud.victoryDisableTargets, .. sides];
        }

        // One instance serves as a component and as the manager's gameResumeViewModel, so both
        // work on the same countdown.
        var count = new GameResumeViewModel();
        var models = new SceneObject("PanelModels")
        {
            Components = [count, new GamePropManager { gameResumeViewModel = count }, new PutQuestionViewModel(), new InGamePowerUpShop { strip = strip }],
        };
        if (run.IsEndless) models.Add(new InGameFriendsViewModel());
        var screens = ScreenStack.Build(ScreenStack.Run, "", PanelDepth);
        var keys = EventSystem.Keys();
        // Off from the start; PanelKeys turns the keys on once a child of Canvas has been active
        // for longer than its glance.
        keys.Enabled = false;
        screens.Hang(new("Keys") { Components = [keys, new PanelKeys { keys = keys, panels = screens.Find("Canvas")!.Children }] });
        return [models, Flights(run.Hud), screens, SideCards.EarlyPictures()];
    }

    /// <summary>Over the riddle: what it gives flies to the counters even though the run stands still.</summary>
    private static SceneObject Flights(SceneObject hud)
    {
        // The gold icon must exist in the HUD, as it is the target for coins and for collected
        // things. The canvas gets depth 14 + 6 = 20.
        SceneObject icons = new Panel("Icons").Build(), coins = hud.Find("Screen/Top/Gold/Icon")!;
        return new SceneObject("PanelFlights")
        {
            Components =
            [
                new Canvas { depth = PanelDepth + 6 },
                new ItemFlyManager
                {
                    flyItemParent = icons, coinTarget = coins, collectTarget = coins,
                    fragmentTarget = hud.Find("Screen/Top/Bones"), heartTarget = hud.Find("Screen/Top/Hearts"),
                },
            ],
            Children = [icons],
        };
    }
}
