using BattleCore;

namespace Q9Game;

/// <summary>Events of a running battle.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IBattleLogic
{
    /// <param name="progress">Id of the level, whatever the name says.</param>
    void OnStartLevel(int progress);

    void OnStartWorldBossLevel();

    /// <summary>The battle is over; the result follows.</summary>
    void OnLevelClear();

    void OnLeaveBattle();

    /// <summary>The player steers the hero. Raised every frame while he does.</summary>
    void StartMove();

    void StopMove();

    /// <summary>The joystick was touched.</summary>
    void StartTouchMove();

    /// <summary>A window takes the whole screen: the joystick is released.</summary>
    void BreakTouchMove();

    /// <param name="value">Whether keys steer the hero.</param>
    void SetCanKeyControl(bool value);

    /// <summary>A wave begins.</summary>
    void ShowMonsterWaveInfo(LevelMonsterWaveParam param);

    /// <param name="isShowBossAnim">Has no effect.</param>
    void ShowBossHpBar(bool isShowBossHp, bool isShowBossAnim);

    /// <summary>The HP bar of a boss has to be shown or refreshed.</summary>
    void BossHpChange(GameActor m_gameActor);

    void HideBossHpNode();

    /// <summary>The battle is won.</summary>
    void OnKillAny();

    void PlayerLearnSkill(int skill);

    void PlayerRmvSkill(int skill);

    /// <summary>The player has chosen a skill.</summary>
    void OnSendRandomSkillCmd(uint gid, int skillId);

    /// <summary>The player has accepted the skills of a box.</summary>
    void OnSendBoxSkillCmd(uint gid);

    /// <summary>The player has exchanged an offer for other skills.</summary>
    void OnSendReRandomSkillCmd(uint gid);

    /// <summary>Shows an ultimate skill up close.</summary>
    void AddQueueJueJiSkillId(uint skillId);

    /// <summary>The battle was paused or continued, or its speed has changed.</summary>
    void OnBattleTimeScaleChg();

    /// <param name="source">The skill or buff that caused the damage.</param>
    void OnActorDamage(uint casterActorID, int damage, SkillImpactSource? source);
}
