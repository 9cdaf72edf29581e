/*
 * Sends the martial hall's requests and passes the server's answers on. Init registers two pushes:
 * one hands the whole state to WuGuanDataMgr, the other stores the highest robot role id in the
 * shared LineupMode. Replies then either update that mode, show rewards or run the caller's
 * callback. The shared lineup code calls these methods through ILineupNet, so it needs none of the
 * message types used here.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Talks with the server about the martial hall.</summary>
public sealed class WuGuanNetMgr : DataCenterModule<WuGuanNetMgr>, ILineupNet
{
    private static GameClient Client => GameClient.Instance;

    private static LineupMode Mode => WuGuanDataMgr.Mode;

    /// <summary>
    /// Looked up in the tables at each use, so the request or reply that needs it sees the current
    /// parameter.
    /// </summary>
    private static int LevelId => Mode.Tables[WuGuanFuncID.WuGuanLevelID];

    public override void Init()
    {
        Client.Listen<CSNotifyWuGuanData>(static push => WuGuanDataMgr.Instance.UpdateWuGuanData(push));
        Client.Listen<CSWuGuanRobotMaxRoleIdNotify>(static push => Mode.MaxRobotRoleId = push.RobotMaxRoleID);
    }

    /// <summary>
    /// CopyTo throws if there are more slots than BattleList has room for; with fewer, the
    /// remaining entries keep the request's initial values. The content of the reply isn't used,
    /// only its arrival.
    /// </summary>
    public void SetBattleSlotReq(CSBattleSlotEntry[] slots, Action onSaved) =>
        Client.SendRequest<CSWuGuanSetBattleSlotReq, CSWuGuanSetBattleSlotRes>(req => slots.CopyTo(req.BattleList, 0), _ => onSaved());

    public void GetMatchListReq() => Client.SendRequest<CSWuGuanGetMatchListReq, CSWuGuanGetMatchListRes>(null, static res =>
    {
        // The mode keeps these rivals after the reply has been handled, so each gets its own
        // ProtoUtil.Copy of the ShowData.
        var rivals = res.MatchList.Select(static entry => new LineupRival(
            ProtoUtil.Copy(entry.ShowData)!, entry.Rank, entry.IsRobot == 1, entry.IsSaoDang == 1));
        // The player's own entry is dropped here, so the martial hall's MatchList holds opponents
        // only. The query is lazy and runs once, when UpdateMatchList sorts it into a list.
        Mode.UpdateMatchList(rivals.Where(static rival => !rival.IsSelf));
    });

    public void SetBattleRivalReq(ulong roleId) =>
        Client.SendRequest<CSWuGuanSetBattleRivalReq, CSWuGuanSetBattleRivalRes>(
            req => req.ullRoleID = roleId, static res => Mode.EnterBattle(res.ShowData, LevelId));

    public void QuickBattleReq(ulong roleId) => Client.SendRequest<CSWuGuanQuickBattleReq, CSWuGuanQuickBattleRes>(
        req => (req.ullRoleID, req.LevelID) = (roleId, (uint)LevelId),
        res =>
        {
            GameClient.ShowRewards(res.BootyList, withExp: true);
            // A win without a battle can change the ranks, so the opponents are requested again.
            // SaoDangReq leaves the ranks alone and doesn't need this.
            GetMatchListReq();
        });

    public void SaoDangReq(ulong roleId) =>
        Client.SendRequest<CSWuGuanSaoDangReq, CSWuGuanSaoDangRes>(
            req => req.ullRoleID = roleId, static res => GameClient.ShowRewards(res.BootyList, withExp: true));

    public void DrawHangBootyReq() =>
        Client.SendRequest<CSWuGuanDrawHangBootyReq, CSWuGuanDrawHangBootyRes>(null, static res => GameClient.ShowRewards(res.BootyList, withExp: true));

    public void BuyChallengeCntReq(int count) => Client.SendRequest<CSWuGuanBuyChallengeCntReq, CSWuGuanBuyChallengeCntRes>(req => req.BuyCnt = count);

    /// <summary>
    /// The reply is copied as a whole and its list is put into a new array, so the receiver may
    /// keep or reorder the records.
    /// </summary>
    public void BattleRecordReq(Action<CSBattleRecordEntry[]> onRecords) =>
        Client.SendRequest<CSWuGuanBattleRecordReq, CSWuGuanBattleRecordRes>(
            null, res => onRecords([.. ProtoUtil.Copy(res)!.BattleRecordList]));

    /// <summary>
    /// The sequence is lazy: the rivals are built while onTop enumerates it, and a second
    /// enumeration builds and copies them again.
    /// </summary>
    public void LastTopThreeReq(Action<IEnumerable<LineupRival>> onTop) => Client.SendRequest<CSWuGuanLastTopThreeReq, CSWuGuanLastTopThreeRes>(
        null,
        res => onTop(res.LastTopList
            .Select(static entry => new LineupRival(ProtoUtil.Copy(entry.ShowData)!, entry.Rank, entry.IsRobot == 1))));

    public void QueryDefenseListReq(ulong roleId, Action<CSBattleDefenseEntry[]> onLineup) =>
        Client.SendRequest<CSWuGuanQueryDefenseListReq, CSWuGuanQueryDefenseListRes>(
            req => req.ullRoleID = roleId, res => onLineup([.. res.BattleList]));

    public void UnlockUnitReq(uint unitId, Action onUnlocked) =>
        Client.SendRequest<CSWuGuanUnlockUnitReq, CSWuGuanUnlockUnitRes>(req => req.UnitID = unitId, _ => onUnlocked());

    public void UnlockSlotReq(uint slotId) => Client.SendRequest<CSWuGuanUnlockSlotReq, CSWuGuanUnlockSlotRes>(req => req.SlotID = slotId);
}
