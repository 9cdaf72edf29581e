using ResDef;

namespace Q9Game;

/// <summary>The battle's time and progress.</summary>
public sealed partial class BattleMainUI
{
    private const string c_colon = " : ";

    /// <summary>Seconds of the countdown to the time limit.</summary>
    private const int c_countdown = 10;

    [Child("m_rectContainer/m_goTime/m_textTime")] private ZorText m_textTime;
    private ZorText m_textProcess;
    private GameTimer? m_leftTimeTimer;
    private bool m_isCountingDown;

    /// <summary>Called once per second of the battle's time, which pauses with it.</summary>
    public void RefreshLeftTime()
    {
        var level = Battle.LogicVisual;
        if (Battle.IsWorldBoss() && level.GetCurBattleLimitTime() < 1)
            m_textTime.Text = "00:00";
        else if (Battle.IsWorldBoss() || Battle.IsJianghuBoss())
            ShowTime(level.GetCurBattleLimitTime());
        else if (Battle.IsJiangHuEscort() || Battle.IsJianghuZhenYao())
            ShowTime(level.GetEscortBattleEndTime() - (int)level.GetCurBattleLimitTime());
        else if (Battle.IsXianDaoXunDan())
            RefreshCountTime();
        else if (Battle.IsJianghuNormalBoss())
            ShowTime(level.GetCurBattleRunTime());
        else if (Battle.IsNormal() || Battle.IsJianghuTask())
            ShowProcess(level.GetRefreshMonsterTime(), level.GetMaxRefreshMonsterTime());

        // Most of these modes don't show how much time is left.
        if (Battle.IsNormal() || Battle.IsJianghuTask() || Battle.IsJianghuNormalBoss() || Battle.IsGodTree())
            CountDownToLimit();
    }

    /// <summary>Starts the timer. The endless mode shows its wave instead.</summary>
    private void StartTime()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_leftTimeTimer);
        m_isCountingDown = false;
        if (Battle.IsEndless())
        {
            ShowWave(EndlessDataMgr.Instance.CurrentEnterWave);
            RefreshWaveCount(0);
            return;
        }

        RefreshLeftTime();
        if (Battle.IsJiangHuEscort() || Battle.IsJianghuZhenYao() || Battle.IsJianghuBoss())
            ShowFirstTime(Battle.LogicVisual.GetCurBattleLimitTime());
        else if (Battle.IsJianghuNormalBoss())
            ShowFirstTime(Battle.LogicVisual.GetCurBattleRunTime());

        GameTimerMgr.Instance.CreateLoopTimer(ref m_leftTimeTimer, nameof(m_leftTimeTimer), 1, RefreshLeftTime);
    }

    /// <summary>Stops at the time that the result shows, as the battle runs on behind it, and ends a banner that is still shown.</summary>
    private void StopTime()
    {
        m_animatorComing.SetTrigger("idle");

        // On the immortal path each refresh takes a second off.
        if (!Battle.IsXianDaoXunDan())
            RefreshLeftTime();

        GameTimerMgr.Instance.DestroyTimer(ref m_leftTimeTimer);
    }

    /// <summary>Shows the progress of the waves, and the battle's time as its result will show it, which includes the fight after the last wave.</summary>
    /// <param name="time">Seconds since monsters began to appear.</param>
    /// <param name="max">Seconds until the last ones appear; 0 if unknown.</param>
    private void ShowProcess(float time, float max)
    {
        ShowTime(BattleCoreSys.Instance.GetBattleTime());
        if (max > 0)
            m_textProcess.Text = time >= max ? "100%" : $"{time / max * 100:0.0}%";

        if (Battle.IsMiJing() && (int)time == (int)MiJingConfigMgr.Instance.GetMiJingParam((int)MiJingFuncID.MiJingBattleEndCountdown))
            GameEvent.Get<IBattleUI>().OnEnterStageLeftTime((uint)time, true);
    }

    /// <summary>Counts down the last seconds in which the last foe must fall.</summary>
    private void CountDownToLimit()
    {
        var left = Battle.GetTimeLeft();
        if (m_isCountingDown || left is < 1 or > c_countdown || BattleCoreSys.Instance.IsCurrBattleFinish())
            return;

        m_isCountingDown = true;
        GameEvent.Get<IBattleUI>().OnEnterStageLeftTime((uint)left, true);
    }

    /// <summary>Shows the time with its label, which goes with the first second.</summary>
    private void ShowFirstTime(float seconds) => m_textTime.Text = G.R(TextDefine.ID_LABEL_BATTLE_TIME, TimeUtil.GetFormatTimeAuto((int)seconds, c_colon));

    private void ShowTime(float seconds) => m_textTime.Text = TimeUtil.GetFormatTimeAuto(Math.Max(0, (int)seconds), c_colon);
}
