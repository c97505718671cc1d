/*
 * Runs the weapon preview as a loop of timers. PreviewNormalAttack opens the box, builds the armed
 * hero, reads the shot from the weapon's WeaponConfig and enters AttackPreview; from then on
 * OnUpdate calls UpdateAttack each frame. Shots come from a BulletQueue, return to it through
 * RecycleBullet and are destroyed by ClearBullets when the preview ends.
 */
namespace Tallowen.Menus.Preview;

// What the weapon shoots, in the three ways of its stages.
public sealed partial class SkillPreviewController
{
    /// <summary>Seconds between two shots, and until the extras come back.</summary>
    public float attackFrequency = 0.2f;
    public float normalAttackDuration = 5;

    /// <summary>Seconds between two volleys of letters.</summary>
    public float targetLockFrequency = 0.75f;
    /// <summary>
    /// Seconds between the shots of a skill's volley, used by Volley; the weapon's own pace is
    /// attackFrequency.
    /// </summary>
    public float bulletDelayTime = 0.15f;
    public float bulletInitVelocity = 18;

    /// <summary>Left and right.</summary>
    public required SceneObject[] shootPoints;

    /// <summary>Spent shots wait below it.</summary>
    public required SceneObject freeNode;

    private static readonly Log Log = new(typeof(SkillPreviewController));

    /// <summary>
    /// Set while a weapon preview runs and null otherwise, so a shot that comes back after the end
    /// is ignored by RecycleBullet.
    /// </summary>
    private BulletQueue? bullets;
    private AttackLevel level;
    private Timer shotTimer;
    private Timer attackTimer;
    private Timer letterTimer;
    private string attackAnimation = PreviewMoves.Attack;
    /// <summary>
    /// Says which muzzle is next. Shots and letters share it, and each one or each volley of three
    /// shots flips it.
    /// </summary>
    private bool isLeft;

    public enum AttackLevel
    {
        /// <summary>
        /// Counts from one; the index into the weapon's attack IDs is therefore the level minus
        /// one.
        /// </summary>
        Normal = 1,

        /// <summary>Letters besides.</summary>
        Medium,

        /// <summary>Three at a time.</summary>
        Maxium,
    }

    /// <summary>Shoots with a weapon until the box is closed.</summary>
    /// <param name="starLevel">Not used: the attack's level decides.</param>
    /// <param name="assetName">The weapon's model.</param>
    /// <param name="flag">False ends it.</param>
    /// <param name="attackLevel">Its stage.</param>
    /// <param name="isDoubleHand">One in each hand.</param>
    /// <param name="onExit">Called when it has ended.</param>
    /// <param name="itemModel">Who shoots, in his own clothes; null is the player's hero as he is dressed.</param>
    public void PreviewNormalAttack(
        int starLevel, string assetName, bool flag, int attackLevel, bool isDoubleHand, Action? onExit, CharacterItemModel? itemModel = null)
    {
        if (!flag)
        {
            End();
            return;
        }

        if (State != PreviewState.Idle || isPreviewing) return;
        // A level below one is raised to Normal, so 0 gives 1 and the index below starts at 0.
        level = (AttackLevel)Math.Max((int)AttackLevel.Normal, attackLevel);
        var weapon = BagManager.Instance.WeaponItemList.FirstOrDefault(item => item.NestWeaponEvolveItemData.AssetData.Contains(assetName));
        var attack = weapon is null ? null : GameDataSet.Instance.GetAttackData(weapon.NestWeaponEvolveItemData.AttackIDs.Nearest((int)level - 1));
        // With no weapon found the comparison with null is false, so no prefix is shown. A weapon
        // of one star shown at level 2 gets the prefix.
        var isLater = weapon?.StarLevel < (int)level;
        Open("攻击预览", attack is null ? "" : $"{(isLater ? "升阶以后，" : "")}{attack.Title}：{attack.Description}");
        exitCallback = onExit;
        CreateModels(itemModel, assetName, isDoubleHand);
        // Must follow CreateModels, which puts a pair into WeaponSL and WeaponSR and a single
        // weapon into WeaponDR. Without a bullet the box stays open, but State stays Idle and
        // currentConfig null, so nothing is performed.
        if (Builder.GetInstance(isDoubleHand
            ? CharacterElementType.WeaponSR
            : CharacterElementType.WeaponDR)?.model?.Get<WeaponConfig>() is not { bulletPrefab: { } shot } config)
        {
            Log.Error($"{assetName} is no weapon");
            return;
        }

        currentConfig = new() { bulletPrefab = shot, targetLockPrefab = config.targetLockPrefab, initVelocity = bulletInitVelocity };
        attackAnimation = config.weaponType == WeaponConfig.WeaponType.DoubleHand ? PreviewMoves.DoubleAttack : PreviewMoves.Attack;
        bullets = new BulletQueue(freeNode);
        (shotTimer, attackTimer, letterTimer) = (new(attackFrequency), new(normalAttackDuration), new(targetLockFrequency));
        StartAttack();
    }

    private void StartAttack()
    {
        State = PreviewState.AttackPreview;
        Hero.Play(attackAnimation);
    }

    private void UpdateAttack()
    {
        shotTimer.Update();
        attackTimer.Update();
        letterTimer.Update();
        // Letters are checked when a shot is due, so they leave together with one. At 0.2 seconds
        // a shot and 0.75 a volley, that is after about 0.8 seconds.
        if (shotTimer.IsEnd)
        {
            shotTimer.Reset();
            DoNormalAttack();
            if (letterTimer.IsEnd)
            {
                letterTimer.Reset();
                TargetLockAttack();
            }
        }

        if (!attackTimer.IsEnd) return;
        attackTimer.Reset();
        // Passing through Idle brings the extras back. StartAttack has to follow in the same
        // frame, or OnUpdate would take the idle state for the pause between two skills and count
        // towards Perform.
        SetState(PreviewState.Idle);
        StartAttack();
    }

    private void DoNormalAttack()
    {
        if (currentConfig?.bulletPrefab is not { } template) return;
        GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.Attack, this);
        var muzzle = shootPoints[isLeft ? 0 : 1];
        if (level == AttackLevel.Maxium)
        {
            // To the outer lanes, then straight on.
            foreach (var side in (ReadOnlySpan<int>)[-1, 1, 0])
            {
                // All three shots leave from one muzzle. They aim one lane left, one lane right
                // and straight ahead of the hero, at the depth of the middle extra.
                var aim = new Vector3(modelPoint.WorldPosition.X + (side * Landscape.Lane), 1, enemyPoint[1].Owner.WorldPosition.Z);
                Shoot(template, muzzle, isLeft).SetVirtualTarget(aim);
            }
        }
        else
        {
            Shoot(template, muzzle, !isLeft);
        }

        isLeft = !isLeft;
    }

    /// <summary>
    /// Sends one letter to each extra, from alternating muzzles. Three letters flip isLeft three
    /// times, so after a shot from the left they go right, left, right, and the next shot is from
    /// the left again.
    /// </summary>
    private void TargetLockAttack()
    {
        if (level != AttackLevel.Medium || currentConfig?.targetLockPrefab is not { } template) return;
        for (var lane = 0; lane < enemyPoint.Length; lane++)
        {
            var letter = Take(template, shootPoints[isLeft ? 0 : 1]).Get<TargetLockMissile>()!;
            isLeft = !isLeft;
            letter.Init(template, currentConfig.initVelocity, this, default, (TargetLockSkill.Road)lane);
            letter.SetVirtualTarget(enemyPoint[lane].Owner.WorldPosition);
        }
    }

    private Bullet Shoot(Template template, SceneObject muzzle, bool isLeftFx)
    {
        var bullet = Take(template, muzzle).Get<Bullet>()!;
        // Passing this makes the controller the bullet's container, to which it can be given back.
        bullet.InitBullet(template, bulletInitVelocity, this, default);
        bullet.PlayFx(isLeftFx);
        return bullet;
    }

    private SceneObject Take(Template template, SceneObject muzzle)
    {
        var shot = bullets!.Take(template);
        // Placed before it wakes, so a reused shot does not appear where it was last spent.
        shot.WorldPosition = muzzle.WorldPosition;
        shot.Active = true;
        return shot;
    }

    private void ClearBullets()
    {
        // Shots still in flight are recycled first, so that they can be destroyed with the spent
        // ones. The copy of the children keeps the loop valid while they are being destroyed.
        bullets?.RecycleAll();
        bullets = null;
        foreach (var spent in freeNode.Children.ToArray()) spent.Destroy();
    }
}
