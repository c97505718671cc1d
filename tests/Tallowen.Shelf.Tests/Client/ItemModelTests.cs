/*
 * Checks two models behind the item screens: the text and change events of a rune effect, and the
 * texts that an ability row looks up by the ability's name.
 */
using Tallowen.Menus.Tests.Startup;

namespace Tallowen.Shelf.Tests.Client;

public sealed class ItemModelTests
{
    [Fact]
    public void A_rune_effect_takes_the_colour_of_its_state()
    {
        var rune = new RunesEffectModel(new() { SkillDescInfo = "+{0}" }, RunesEffectState.Locked) { Value = 3 };
        List<string?> heard = [];
        rune.PropertyChanged += (_, property) => heard.Add(property);
        Assert.Equal("+3", rune.ColoredSkillDescInfo);
        // Setting the state it already has must raise nothing. Only the next line does, and it
        // also announces the coloured text, which depends on the state.
        rune.EffectState = RunesEffectState.Locked;
        rune.EffectState = RunesEffectState.NextEffect;
        Assert.Equal("<color=#52FFC0FF>+3</color>", rune.ColoredSkillDescInfo);
        Assert.Equal(["EffectState", "ColoredSkillDescInfo"], heard);
    }

    [Fact]
    public void A_row_for_an_ability_finds_its_texts()
    {
        using var game = LoginGame.Begun();
        // The row finds this entry by parsing or matching the name "CoinScale", so it must be in
        // the table before the row is read.
        GameDataSet.Instance.abilitySkillInfoDataDictionary[ModifyDataType.CoinScale] = new() { SkillType = ModifyDataType.CoinScale, SkillDescName = "Coins" };
        var row = new AbilityInfo(BagManager.Instance.PetItemList[0], "CoinScale");
        Assert.Equal(("Coins", "0", false), (row.AbilityName, row.CurrentValue, row.IsNotScoreOrCoinScale));
    }
}
