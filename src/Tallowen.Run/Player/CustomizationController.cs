namespace Tallowen.Run.Player;

/// <summary>The hero as he is dressed for a run, with his pets and weapons.</summary>
public sealed class CustomizationController : Component
{
    public required CharacterAnimatorController animatorController;

    /// <summary>The figure; its animator is the first of the controller's.</summary>
    public required SceneObject figure;

    /// <summary>He swings his weapon with both hands.</summary>
    public bool isDoubleWeapon;

    /// <summary>He moves while his skill is announced.</summary>
    public bool weaponSkillContinous = true;
    public SceneObject? petLeft;
    public SceneObject? petRight;
    public SceneObject? weapon;
    public SceneObject? bow;
    public SceneObject? arrow;
    public ParticleEffect? boostFx;

    /// <summary>Turned and moved as a whole, without the rules noticing.</summary>
    public SceneObject Body => figure;

    /// <summary>A second hero waits behind the stage.</summary>
    public bool HasRelayCharacter { get; private set; }

    /// <summary>Hearts that a reviving pet gives.</summary>
    public float ReviveHearts { get; private set; }

    public void LoadModel(PlayerController player) => player.UpdatePlayerAnimator(figure);

    /// <summary>The second hero takes over.</summary>
    public void ChangeRelayCharacter() => HasRelayCharacter = false;

    /// <summary>The first hero comes back.</summary>
    public void ChangeBack() => SetBodyUpright();

    public void SetBodyUpright() => (Body.Position, Body.Rotation, Body.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);

    public void SetEnablePet(bool enable)
    {
        if (petLeft is not null) petLeft.Active = enable;
        if (petRight is not null) petRight.Active = enable;
    }

    /// <summary>The pets look ahead, or back at the audience.</summary>
    public void InversePetForward(bool ahead)
    {
        var way = ahead ? Vector3.UnitZ : -Vector3.UnitZ;
        if (petLeft is not null) petLeft.Forward = way;
        if (petRight is not null) petRight.Forward = way;
    }

    /// <summary>The pet that can do this; it stands where its help sets out.</summary>
    public SceneObject? GetPetTransform(PetSkillModel skill) => skill == BagManager.Instance.CurrentSecondPetItem?.PetSkillModel ? petRight : petLeft;

    /// <summary>The pet shows that it helps.</summary>
    public void PlayPetEffect(PetSkillModel skill)
    {
        if (GetPetTransform(skill) is { } pet) ParticlePool.Instance?.CreateFx(pet, GameEffects.PickUp);
    }

    public void PlayPetReviveEffect()
    {
        if ((petLeft ?? petRight) is { } pet) ParticlePool.Instance?.CreateFx(GameEffects.Heal, pet.WorldPosition, Quaternion.Identity);
    }

    public void PlayAttackFx(bool left)
    {
        if (weapon is not null) ParticlePool.Instance?.CreateFx(weapon, GameEffects.Hit);
    }

    public void PlayBoostFx(bool play) => ParticleSystemPlayHelper.PlayFx(boostFx, play);

    public void SwitchToBow(bool flag)
    {
        if (bow is not null) bow.Active = flag;
        if (weapon is not null) weapon.Active = !flag;
    }

    public void SetEnableArrow(bool enable)
    {
        if (arrow is not null) arrow.Active = enable;
    }
}
