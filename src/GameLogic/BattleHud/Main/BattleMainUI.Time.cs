using ResDef;

namespace Q9Game;

/// <summary>The battle's time and progress.</summary>
public sealed partial class BattleMainUI
{
    private const string c_colon = " : ";

    [Child("m_rectContainer/m_goTime/m_textTime")] private ZorText m_textTime;
    private ZorText m_textProcess;
    private GameTimer? m_leftTimeTimer;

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
    }

    /// <summary>Starts the timer. The endless mode shows its wave instead.</summary>
    private void StartTime()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_leftTimeTimer);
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

    /// <summary>Shows for how long monsters have been coming. That clock stands while the next ones wait until others are killed.</summary>
    /// <param name="time">Seconds on the waves' clock.</param>
    /// <param name="max">When the last wave comes; 0 if unknown.</param>
    private void ShowProcess(float time, float max)
    {
        ShowTime(max > 0 ? Math.Min(time, max) : time);
        if (max > 0)
            m_textProcess.Text = time > max ? "100%" : $"{time / max * 100:0.0}%";

        if (Battle.IsMiJing() && (int)time == (int)MiJingConfigMgr.Instance.GetMiJingParam((int)MiJingFuncID.MiJingBattleEndCountdown))
            GameEvent.Get<IBattleUI>().OnEnterStageLeftTime((uint)time, true);
    }

    /// <summary>Shows the time with its label, which goes with the first second.</summary>
    private void ShowFirstTime(float seconds) => m_textTime.Text = G.R(TextDefine.ID_LABEL_BATTLE_TIME, TimeUtil.GetFormatTimeAuto((int)seconds, c_colon));

    private void ShowTime(float seconds) => m_textTime.Text = TimeUtil.GetFormatTimeAuto(Math.Max(0, (int)seconds), c_colon);
}
