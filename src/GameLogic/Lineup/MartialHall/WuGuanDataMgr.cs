/*
 * Sets up the shared LineupMode for the martial hall with its own tables, network, texts and
 * windows, and feeds it the server's data. The windows of the hall reach that one mode through the
 * static Mode property. UpdateWuGuanData replaces its state from a push, and logging out clears
 * it.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The martial hall: a ladder of the server's players that starts anew each week.</summary>
public sealed class WuGuanDataMgr : BaseLogicSys<WuGuanDataMgr>
{
    /// <summary>
    /// Shared code opens windows by their base class, such as LineupUnitUI, and the registration
    /// supplies the hall's own, here WuGuanBattleUnitUI. A new window of that kind must be
    /// registered too.
    /// </summary>
    private readonly LineupMode m_mode = new()
    {
        Func = FuncType.FUNC_TYPE_WUGUAN,
        Board = CSRankIDCommonList.RANKID_PLAYER_WUGUAN,
        Tables = WuGuanCfgMgr.Instance.Tables,
        Net = WuGuanNetMgr.Instance,
        Texts = new(
            TextDefine.ID_LABEL_WUGUAN_GATEKEEPER, TextDefine.ID_TIPS_WUGUAN_GATEKEEPER_UNKNOWN, TextDefine.ID_LABEL_WUGUAN_GUARDIAN,
            TextDefine.ID_LABEL_WUGUAN_DISCIPLES, TextDefine.ID_LABEL_WUGUAN_SLOT_FREE_AFTER_BATTLES)
        {
            RobotOfRecords = TextDefine.ID_LABEL_WUGUAN_ROBOT_OF_RECORDS,
        },
        Windows = new LineupWindows().Register<WuGuanChallengeTipUI>().Register<WuGuanTopShowUI>().Register<WuGuanLineupUI>().Register<WuGuanBattleUnitUI>()
            .Register<WuGuanUnitChangeUI>().Register<WuGuanUnitInfoUI>().Register<WuGuanBuySlotUI>().Register<WuGuanRecordUI>().Register<WuGuanBattleStartUI>()
            .Register<WuGuanPauseUI>().Register<WuGuanBattleResultUI>(),
        GetSaveData = static () => ClientSaveData.Instance.GetSaveData<WuGuanSaveData>(),
        OnScoreChange = static (old, now) => GameEvent.Get<IActorLogicEvent>().OnMainPlayerWuGuanChange(old, now),
    };

    public static LineupMode Mode => Instance.m_mode;

    public override void OnRoleLogout() => m_mode.Clear();

    /// <summary>
    /// The values go in by position, so two counts of the same type could be swapped without a
    /// compile error.
    /// </summary>
    public void UpdateWuGuanData(CSNotifyWuGuanData push) => m_mode.Update(
        new(
            push.WuGuanRank, push.WuGuanScore, push.WuGuanBattleCnt,
            push.TodayCanChallengeCnt, push.TodayCanBuyChallengeCnt, push.TodayModifyBattleListCnt,
            push.LastDrawHangBootyTime),
        push.UnlockUnitList, push.BattleList);
}
