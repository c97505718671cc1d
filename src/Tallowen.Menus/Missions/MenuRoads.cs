/*
 * Turns a way's page name and panel name into a shop page and a screen. GoTo chooses the page
 * first, then pushes the panel or shows a hint if the guide calls its feature locked.
 */
namespace Tallowen.Menus.Missions;

/// <summary>Takes the player from a mission or a material to the screen where it goes on, or says why that is still closed.</summary>
public sealed class MenuRoads : Component, IMenuRoads
{
    public void GoTo(CollectWayItemData way)
    {
        if (IShopPages.Instance is { } shop)
        {
            if (way.PageName == OpenPageType.ShopGold) shop.ChooseGold();
            else if (way.PageName == OpenPageType.ShopDiamond) shop.ChooseDiamonds();
            else if (way.PageName == OpenPageType.ShopHeart) shop.ChooseHearts();
            else if (way.PageName == OpenPageType.ShopPackage) shop.ChoosePackages();
        }

        // A way may name only a shop page: that has been chosen above, and no screen is pushed.
        if (string.IsNullOrEmpty(way.PanelName)) return;
        if (way.PanelName == ScreenStates.EndlessPanel && IsLocked(ConditionTutorialStage.UnlockEndlessMode)) Say("EndlessLocked");
        else if (way.PanelName is ScreenStates.LuckDrawPanel or ScreenStates.PetPanel && IsLocked(ConditionTutorialStage.UnlockPetAnimation)) Say("PetLocked");
        else ScreenManagerEx.Instance?.PushState(way.PanelName);
    }

    /// <summary>
    /// Only a plain false counts as locked. Without a guide the comparison is null == false, which
    /// is false, so the road stays open.
    /// </summary>
    private static bool IsLocked(ConditionTutorialStage feature) => IMenuGuide.Instance?.CheckIsUnlocked(feature) == false;

    private static void Say(string key) => IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText(key));

    /// <summary>Every menu has them.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build() => [new(nameof(MenuRoads)) { Components = [new MenuRoads()] }];
    }
}
