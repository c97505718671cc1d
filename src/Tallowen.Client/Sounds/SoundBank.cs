using Tallowen.Art.Synth.Effects;
using Tallowen.Art.Synth.Music;
using Tallowen.Engine.Sound;

namespace Tallowen.Client.Sounds;

/// <summary>Every sound of the game: who makes it, how loud it is played and whether it goes round.</summary>
public sealed class SoundBank
{
    private readonly Dictionary<string, BankedSound> sounds = [];
    private readonly SoundCache cache = new(Path.Combine(Application.CacheFolder, "sounds"));

    public SoundBank()
    {
        Add(AudioName.Acquire, 0.4f, MenuSounds.Acquire, 0.45f);
        Add(AudioName.Attack, 0.12f, RunSounds.Attack, 0.42f);
        Add(AudioName.BossDead, 2.5f, BossSounds.BossDead, 1);
        Add(AudioName.BossSkillLanceOfLonginus, 1.2f, BossSounds.Lance, 0.9f);
        Add(AudioName.BossSkillShadowlessSword, 0.7f, BossSounds.ShadowlessSword, 0.7f);
        Add(AudioName.BossSkillShake, 1.2f, BossSounds.Shake, 1);
        Add(AudioName.BossSkillSummon, 1.3f, BossSounds.Summon, 0.95f);
        Add(AudioName.BossWater, 2, BossSounds.Water, 0.35f, loop: true);
        Add(AudioName.BrakePot, 0.4f, RunSounds.BrakePot, 0.85f);
        Add(AudioName.Bumper, 0.4f, RunSounds.Bumper, 0.58f);
        Add(AudioName.Celebrate, 3, MenuSounds.Celebrate, 0.65f);
        Add(AudioName.Chest, 1.1f, MenuSounds.Chest, 0.62f);
        Add(AudioName.CollectCoin, 0.15f, RunSounds.CollectCoin, 0.6f);
        Add(AudioName.Confirm_Click, 0.1f, MenuSounds.ConfirmClick, 0.7f);
        Add(AudioName.Exit_Click, 0.12f, MenuSounds.ExitClick, 0.75f);
        Add(AudioName.Explosion, 1, RunSounds.Explosion, 0.6f);
        Add(AudioName.InitiativeSkill, 1, SkillSounds.InitiativeSkill, 1);
        Add(AudioName.Injured, 0.35f, RunSounds.Injured, 0.78f);
        Add(AudioName.LevelTarget, 0.25f, RunSounds.LevelTarget, 0.55f);
        Add(AudioName.Lose, 3, MenuSounds.Lose, 0.65f);
        Add(AudioName.Magnet, 2, RunSounds.Magnet, 0.42f, loop: true);
        Add(AudioName.MoveCar, 2, RunSounds.MoveCar, 0.35f, loop: true);
        Add(AudioName.PassivenSkill, 0.4f, SkillSounds.PassivenSkill, 0.45f);
        Add(AudioName.PuffBomb, 0.8f, RunSounds.PuffBomb, 0.65f);
        Add(AudioName.RoleSkillCrazyVolley, 3, SkillSounds.CrazyVolley, 0.75f);
        Add(AudioName.RoleSkillDeadfulMelody, 3, SkillSounds.DeadfulMelody, 0.65f);
        Add(AudioName.RoleSkillExcalibur, 3, SkillSounds.Excalibur, 0.95f);
        Add(AudioName.RoleSkillTornado, 3, SkillSounds.Tornado, 0.6f);
        Add(AudioName.RoleSkillWaterIceTears, 3, SkillSounds.WaterIceTears, 1);
        Add(AudioName.SettlementScore, 0.6f, MenuSounds.SettlementScore, 0.6f);
        Add(AudioName.Shield, 2, RunSounds.Shield, 0.3f, loop: true);
        Add(AudioName.Shoose, 2, RunSounds.Shoose, 0.4f, loop: true);
        Add(AudioName.ShootEnemy, 0.3f, RunSounds.ShootEnemy, 0.35f);
        Add(AudioName.UnLocked, 1.2f, MenuSounds.UnLocked, 0.9f);
        Add(AudioName.Upgrade, 0.9f, MenuSounds.Upgrade, 0.78f);
        Add(AudioName.Victory, 6, MenuSounds.Victory, 0.75f);
        Add(AudioName.Warning, 1.5f, BossSounds.Warning, 1);
        Add(AudioName.Whistle, 0.75f, RunSounds.Whistle, 0.35f);
        AddMusic(nameof(AudioName.BOSS_BGM), BossMusic.Length, BossMusic.Play);
        AddMusic(nameof(AudioName.Level_BGM), LevelMusic.Length, LevelMusic.Play);
        AddMusic(nameof(AudioName.Main_BGM), MainMusic.Length, MainMusic.Play);
        AddMusic(PlaceMusic.Town, LevelMusic.Length, LevelMusic.PlayTown);
        AddMusic(PlaceMusic.Woods, LevelMusic.Length, LevelMusic.PlayWoods);
        AddMusic(PlaceMusic.Valley, LevelMusic.Length, LevelMusic.PlayValley);
    }

    public static SoundBank Instance => RunningGame.Get<SoundBank>();

    public IEnumerable<BankedSound> All => sounds.Values;

    public BankedSound this[string name] => sounds[name];

    public BankedSound this[AudioName name] => sounds[name.ToString()];

    private void Add(AudioName name, float length, Func<AudioSamples> make, float volume, bool loop = false) =>
        sounds.Add(name.ToString(), new(new AudioClip(name.ToString(), length, make), volume, loop));

    /// <summary>Music takes the band a second to play, so it is kept on the disk.</summary>
    private void AddMusic(string name, float length, Func<AudioSamples> make) =>
        sounds.Add(name, new(new AudioClip(name, length, () => cache.Get(name, make)), GameAudioManager.MusicVolume, Loop: true));
}
