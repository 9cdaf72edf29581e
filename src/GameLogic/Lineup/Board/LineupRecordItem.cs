/*
 * RefreshData rebuilds the opponent from the role data in the server's record, then writes the
 * player's side with the battle's age, the change of rank and the outcome. Both outcome marks are
 * set on each call, so a row that the list reuses doesn't keep the mark of its former battle.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A past battle with its opponent, its outcome and the change of the player's rank.</summary>
public sealed class LineupRecordItem : UILoopItemWidget
{
    [Child] private LineupRivalLine m_who;
    private ZorText m_textState, m_textChange;
    private SceneObject m_goVictory, m_goFailure;

    /// <summary>
    /// Division drops the remainder: 60 seconds are still "just now", 119 give 1 minute, and one
    /// second short of two hours gives 1 hour. A negative age also falls into the first case.
    /// </summary>
    public static string FormatAge(long seconds) => seconds switch
    {
        <= 60 => G.R(TextDefine.ID_LABEL_LINEUP_JUST_NOW),
        <= TimeUtil.HourSeconds => G.R(TextDefine.ID_LABEL_LINEUP_MINUTES_AGO, seconds / 60),
        _ => G.R(TextDefine.ID_LABEL_LINEUP_HOURS_AGO, seconds / TimeUtil.HourSeconds),
    };

    public void RefreshData(LineupMode mode, CSBattleRecordEntry record)
    {
        var rival = mode.CreateRival(record.RoleBaseData);
        m_who.ShowRival(mode, rival, rival.IsRobot ? G.R(mode.Texts.RobotOfRecords) : null, TextDefine.ID_TIPS_LINEUP_ROBOT_OF_RECORDS);
        var side = G.R(record.IsActiveBattle == 1 ? TextDefine.ID_LABEL_LINEUP_ATTACKED : TextDefine.ID_LABEL_LINEUP_DEFENDED);
        m_textState.Text = $"{side} · {FormatAge(TimeUtil.GetServerSeconds() - (long)record.RecordTime)}";
        // A smaller value is a better rank, so old minus new is positive for a climb: 12 to 9
        // gives 3 places up, 9 to 12 gives -3, which is negated for the text.
        m_textChange.Text = (mode.GetRankVal(record.LastRank) - mode.GetRankVal(record.Rank)) switch
        {
            0 => G.R(TextDefine.ID_LINEUP_UNCHANGED),
            > 0 and var up => $"<color=#3d6b4b>▲ {G.R(TextDefine.ID_LABEL_COST_MET, up)}</color>",
            var down => $"<color=#b33a2b>▼ {G.R(TextDefine.ID_LABEL_LINEUP_PLACES_LOST, -down)}</color>",
        };
        m_goVictory.SetActive(record.IsVictory == 1);
        m_goFailure.SetActive(record.IsVictory != 1);
    }
}
