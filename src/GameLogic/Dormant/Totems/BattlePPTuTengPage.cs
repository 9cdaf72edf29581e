/*
 * Shows the time left in the battle and stops the battle when none is left. The owner must call
 * StartTimer after creating the page; creation itself just sets the score to 0, which then follows
 * RefreshBattlePPTTScore.
 */
using BattleCore;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>The totem game's time, which ends the battle, and its score.</summary>
public sealed class BattlePPTuTengPage : UIWindowWidget
{
    private ZorText m_textTime, m_textScore;
    private GameTimer? m_leftTimeTimer;

    public void StartTimer()
    {
        // Removes the timer of an earlier call, so that two never run side by side.
        GameTimerMgr.Instance.DestroyTimer(ref m_leftTimeTimer);
        GameTimerMgr.Instance.CreateLoopTimer(ref m_leftTimeTimer, "GuardBlitzLeftTimeTimer", 1, RefreshLeftTime);
        RefreshLeftTime();
    }

    public void RefreshScore(int score) => m_textScore.Text = $"{score}";

    protected override void RegisterEvent() => AddUIEvent<int>(IPPTuTengUI_Event.RefreshBattlePPTTScore, RefreshScore);

    protected override void OnCreate() => RefreshScore(0);

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_leftTimeTimer);

    private void RefreshLeftTime()
    {
        var limit = (int?)BattleSys.Instance.m_curLevelCfg?.TimeLimit ?? ParamConfigMgr.Instance.GetIntParam(FuncIdDef.LevelShowTimerTime);
        // The cast cuts off fractions: with a limit of 300 and a battle time of 120.7, 180 is
        // left.
        var left = limit - (int)BattleCoreSys.Instance.GetBattleTime();
        if (left > 0)
        {
            m_textTime.Text = TimeUtil.GetFormatTimeAuto(left, " : ");
            return;
        }

        // Goes first, so that later ticks can't stop the battle again.
        GameTimerMgr.Instance.DestroyTimer(ref m_leftTimeTimer);
        BattleSys.Instance.StopBattle(BattleEndReason.Reason_TimeOver);
    }
}
