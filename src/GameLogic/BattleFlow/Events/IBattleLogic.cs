using BattleCore;

namespace Q9Game;

/// <summary>What happens in a battle, for those who show or control it.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IBattleLogic
{
    void OnStartLevel(int progress);

    void OnStartWorldBossLevel();

    /// <summary>Nobody is left to fight; the result follows.</summary>
    void OnLevelClear();

    void OnLeaveBattle();

    /// <summary>The player moves the hero by hand; told every frame as long as it lasts.</summary>
    void StartMove();

    void StopMove();

    /// <summary>A finger has taken the stick.</summary>
    void StartTouchMove();

    /// <summary>A window takes the whole screen: the stick is let go.</summary>
    void BreakTouchMove();

    /// <param name="value">Whether keys steer the hero.</param>
    void SetCanKeyControl(bool value);

    /// <summary>A wave begins.</summary>
    void ShowMonsterWaveInfo(LevelMonsterWaveParam param);

    void ShowBossHpBar(bool isShowBossHp, bool isShowBossAnim);

    /// <summary>A boss has its first HP to show.</summary>
    void BossHpChange(GameActor m_gameActor);

    void HideBossHpNode();

    /// <summary>All monsters are dead.</summary>
    void OnKillAny();

    void PlayerLearnSkill(int skill);

    void PlayerRmvSkill(int skill);

    void OnSendRandomSkillCmd(uint gid, int skillId);

    void OnSendBoxSkillCmd(uint gid);

    void OnSendReRandomSkillCmd(uint gid);

    /// <summary>Shows an ultimate skill up close.</summary>
    void AddQueueJueJiSkillId(uint skillId);

    void OnBattleTimeScaleChg();

    /// <param name="source">The skill or buff that did it.</param>
    void OnActorDamage(uint casterActorID, int damage, SkillImpactSource? source);
}
