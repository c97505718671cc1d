using Tallowen.Engine.Art;

namespace Tallowen.Run.Player;

// What changes with the hero who runs: weapon, shots, skill, hearts.
public sealed partial class CustomizationController
{
    private AttackController? Weapon => Owner.Get<AttackController>();

    private static WeaponItemModel? WeaponOf(CharacterItemModel hero) => Bag.WeaponItemDic.GetValueOrDefault(hero.NestCharacterItemMsg.SelectedWeapon ?? "");

    private void TakeFrom(CharacterItemModel hero)
    {
        isFemale = hero.IsFemale;
        if (WeaponOf(hero) is not { } weapon) return;
        doubleWeapon = weapon.IsDoubleHand;
        bulletLevel = (BulletLevel)Math.Clamp(weapon.StarLevel, (int)BulletLevel.Normal, (int)BulletLevel.Max);
    }

    private void Change(CharacterItemModel hero, CharacterConfig config)
    {
        TakeFrom(hero);
        Build(config);
        Scene.Find<RunHudModel>()?.ShowHero(hero.CharacterType);
        SkillManager.Instance?.ReloadCharacterSkill(hero);
        InitWeaponData();
        if (GameData.Instance is not { } run || player is not { attributeConfig: var figures }) return;
        if (hero == Bag.CurrentCharacterItem) run.ChangeRunner(hearts: null, attack: null);
        else run.ChangeRunner(hero.HP, WeaponOf(hero) is { } weapon ? weapon.Attack + weapon.EvolveAttack : null);
        figures.AttackPoint = run.DataSource.AttackPoint;
        figures.Reset();
    }

    /// <summary>Loads the automatic weapon with what this one shoots.</summary>
    private void InitWeaponData()
    {
        var hand = doubleWeapon ? CharacterElementType.WeaponSR : CharacterElementType.WeaponDR;
        if (CurrentBuilder.GetInstance(hand)?.model?.GetBelow<WeaponConfig>() is not { bulletPrefab: { } shot } config || Weapon is not { } weapon) return;
        WeaponType = config.weaponType;
        weapon.SetShootPosition(config.shootPosition);
        weapon.Load(shot, bulletLevel == BulletLevel.Medium ? config.targetLockPrefab : null, isMultiple: bulletLevel == BulletLevel.Max);
    }

    /// <summary>Has the second hero's models and shots made now, so that nothing stops when he jumps in.</summary>
    private void PrepareRelay(CharacterConfig config)
    {
        var waiting = new SceneObject("Relay") { Active = false };
        var body = new List<Model>();
        foreach (var element in config.dictionary.Values)
        {
            if (element.modelName.Length == 0 || Model.Named(element.modelName) is not { } model) continue;
            if (CharacterElementMeta.Get(element.elementType, isFemale: false) is { skipCombine: false }) body.Add(model);
            else waiting.Add(new ModelRenderer { model = model });
            if (element.elementType is CharacterElementType.WeaponSR or CharacterElementType.WeaponDR
                && Template.Named($"{element.elementType}/{element.modelName}")?.Build().Get<WeaponConfig>() is { bulletPrefab: { } shot })
                    Weapon?.Prepare(shot);
        }

        waiting.Add(new ModelRenderer { model = MergedModels.Of([.. body]) });
        Owner.Hang(waiting);
    }
}
