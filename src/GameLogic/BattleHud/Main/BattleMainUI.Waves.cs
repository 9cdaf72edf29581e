/*
 * Turns wave events into banners, sounds and wave numbers, and shows the team buff.
 * ShowMonsterWaveInfo is the entry: the wave's type picks the animation, then the endless and
 * XianDao modes handle its number. The animations only get their triggers here; AdvanceBanner
 * moves them on each frame.
 */
using BattleCore;
using Engine;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Announces waves and bosses.</summary>
public sealed partial class BattleMainUI
{
    /// <summary>Types of waves that are announced, as the tables number them.</summary>
    private const int c_manyEnemies = 1, c_boss = 3;

    private SceneObject m_goEndlessProcess, m_goWaveRefresh, m_goTeamGain;
    private ZorText m_textEndLessProcess, m_textWaveTips, m_textGain;
    [Child("m_rectContainer")] private Animator m_animatorComing;
    private GameTimer? m_waveRefreshTimer;

    public void ShowMonsterWaveInfo(LevelMonsterWaveParam param)
    {
        if (param.waveType == c_boss)
            ShowBossComingAnim();

        if (param.waveType == c_manyEnemies)
            ShowManyEnemyComingAnim();

        // The level counts from where the player entered, so skipped waves are added: 10 skipped
        // and wave 3 give 13.
        if (Battle.IsEndless())
            ShowNewWave(EndlessDataMgr.Instance.SkippedWaves + param.curWave);

        if (Battle.IsXianDaoXunDan())
            OnXianDaoWave(param.curWave);
    }

    public void ShowManyEnemyComingAnim() => m_animatorComing.SetTrigger("enemyComing");

    public void ShowBossComingAnim()
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundBattleYuJing);
        // This music lasts until PlayBgm brings back the mode's own, for example on
        // OnBossActorDie.
        AudioSys.GameMgr.PlayBgmAsSet(c_bossBgm);
        m_animatorComing.SetTrigger("bossComing");
    }

    public void RefreshWaveCount(int wave)
    {
        if (!Battle.IsEndless())
            return;

        var waves = LevelCfgMgr.Instance.GetTongRenZhenParam(TongRenZhenParam.TONGREN_PARAM_SINGLE_BATTLE_MAX_WAVE);
        // Jumped waves count as done: wave 3 with 10 jumped of 50 shows 13/50.
        m_textEndLessProcess.Text = $"{wave + EndlessDataMgr.Instance.CountJumpedWaves(waves)}/{waves}";
    }

    /// <summary>Continues the animation of banners. They wait while a window covers the field.</summary>
    private void AdvanceBanner() => m_animatorComing.Advance(Battle.IsPause ? 0 : Clock.UnscaledDeltaTime);

    /// <summary>
    /// The endless mode has no clock, as StartTime returns before it creates the timer, so
    /// m_textTime is free for the wave.
    /// </summary>
    private void ShowWave(int wave) => m_textTime.Text = m_textWaveTips.Text = G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_PROGRESS, wave);

    private void ShowNewWave(int wave)
    {
        ShowWave(wave);
        m_goWaveRefresh.SetActive(true);
        // Without this, the timer of the previous wave would hide the new tip too early.
        GameTimerMgr.Instance.DestroyTimer(ref m_waveRefreshTimer);
        m_waveRefreshTimer = GameTimerMgr.Instance.CreateOnceTimer(
            "RefreshWaveTips", ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.EndlessNewWaveTipTime), () => m_goWaveRefresh.SetActive(false));
    }

    /// <summary>Shows or hides the buff that teammates get while they stand close together.</summary>
    private void OnActorTeamGainStateChg(ulong roleId, bool gain)
    {
        // The event also comes for other players. Without player data the right side is null,
        // which equals no id, so the event is ignored.
        if (roleId != DataCenterSys.Instance.m_curPlayerData?.roleid)
            return;

        m_goTeamGain.SetActive(gain);
        // m_baseConfig is null before OnStartLevel; id 0 is then looked up. If no buff is found,
        // the label keeps its text.
        if (gain && BuffConfigMgr.Instance.GetBuffConfig((int)(m_baseConfig?.AddBuff ?? 0)) is { } buff)
            m_textGain.Text = G.R(TextDefine.ID_LABEL_BATTLE_SIDE_BY_SIDE, buff.buffConfig.BuffDesc);
    }
}
