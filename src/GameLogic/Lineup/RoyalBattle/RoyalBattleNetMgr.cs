/*
 * Carries the royal battle's requests and pushes, with the message types of this mode behind the
 * common ILineupNet. Init must run before the server's pushes can reach RoyalBattleDataMgr, which
 * passes them on to the shared mode. Most replies only show rewards or run a callback; the match
 * list and the accepted rival go to the mode. Ranks and counters come from the push, not from the
 * replies.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Talks with the server about the royal battle.</summary>
public sealed class RoyalBattleNetMgr : DataCenterModule<RoyalBattleNetMgr>, ILineupNet
{
    private static GameClient Client => GameClient.Instance;

    /// <summary>
    /// Read at each use and not kept in a field, because RoyalBattleDataMgr fetches this object's
    /// Instance while it is itself being built.
    /// </summary>
    private static LineupMode Mode => RoyalBattleDataMgr.Mode;

    private static uint LevelId => (uint)Mode.Tables[RoyalBattleFuncID.RoyalLevelID];

    public override void Init()
    {
        Client.Listen<CSNotifyRoyalBattleData>(static push => RoyalBattleDataMgr.Instance.UpdateRoyalBattleData(push));
        Client.Listen<CSRoyalRobotMaxRoleIdNotify>(static push => Mode.MaxRobotRoleId = push.RobotMaxRoleID);
    }

    public void SetBattleSlotReq(CSBattleSlotEntry[] slots, Action onSaved) =>
        Client.SendRequest<CSRoyalSetBattleSlotReq, CSRoyalSetBattleSlotRes>(req => slots.CopyTo(req.BattleList, 0), _ => onSaved());

    public void GetMatchListReq() => Client.SendRequest<CSRoyalGetMatchListReq, CSRoyalGetMatchListRes>(null, static res =>
    {
        // Unlike the martial hall, this keeps the player's own entry: GetBoard marks it as not to
        // be challenged, and the main screen scrolls to it. The rivals also carry the power that
        // the blessing adds.
        Mode.UpdateMatchList(res.MatchList.Select(static entry => new LineupRival(
            ProtoUtil.Copy(entry.ShowData)!, entry.Rank, entry.IsRobot == 1, entry.IsSaoDang == 1, entry.MapStarFightVal)));
    });

    /// <summary>
    /// The battle starts on the level named in the reply, not on the LevelId that was sent.
    /// EnterBattle stores the rival before it requests the level.
    /// </summary>
    public void SetBattleRivalReq(ulong roleId) => Client.SendRequest<CSRoyalSetBattleRivalReq, CSRoyalSetBattleRivalRes>(
        req => (req.ullRoleID, req.LevelID) = (roleId, LevelId), static res => Mode.EnterBattle(res.ShowData, (int)res.LevelID));

    public void QuickBattleReq(ulong roleId) => Client.SendRequest<CSRoyalQuickBattleReq, CSRoyalQuickBattleRes>(
        req => (req.ullRoleID, req.LevelID) = (roleId, LevelId),
        res =>
        {
            GameClient.ShowRewards(res.BootyList, withExp: true);
            // Only now has the server settled the win, so a list requested earlier could still
            // show the old ranks.
            GetMatchListReq();
        });

    public void SaoDangReq(ulong roleId) =>
        Client.SendRequest<CSRoyalSaoDangReq, CSRoyalSaoDangRes>(
            req => req.ullRoleID = roleId, static res => GameClient.ShowRewards(res.BootyList, withExp: true));

    public void DrawHangBootyReq() =>
        Client.SendRequest<CSRoyalDrawHangBootyReq, CSRoyalDrawHangBootyRes>(null, static res => GameClient.ShowRewards(res.BootyList, withExp: true));

    /// <summary>
    /// The reply changes nothing here. PurchasesLeft and ChallengesLeft change when the next
    /// CSNotifyRoyalBattleData replaces the standing.
    /// </summary>
    public void BuyChallengeCntReq(int count) => Client.SendRequest<CSRoyalBuyChallengeCntReq, CSRoyalBuyChallengeCntRes>(req => req.BuyCnt = count);

    public void BattleRecordReq(Action<CSBattleRecordEntry[]> onRecords) =>
        Client.SendRequest<CSRoyalBattleRecordReq, CSRoyalBattleRecordRes>(
            null, res => onRecords([.. ProtoUtil.Copy(res)!.BattleRecordList]));

    /// <summary>
    /// Lazy, like the martial hall's: onTop should enumerate it once, or turn it into a list if it
    /// needs the rivals again.
    /// </summary>
    public void LastTopThreeReq(Action<IEnumerable<LineupRival>> onTop) => Client.SendRequest<CSRoyalLastTopThreeReq, CSRoyalLastTopThreeRes>(
        null,
        res => onTop(res.LastTopList
            .Select(static entry => new LineupRival(ProtoUtil.Copy(entry.ShowData)!, entry.Rank, entry.IsRobot == 1))));

    /// <summary>
    /// The array is new, but its entries come straight from the reply, without the ProtoUtil.Copy
    /// that BattleRecordReq makes.
    /// </summary>
    public void QueryDefenseListReq(ulong roleId, Action<CSBattleDefenseEntry[]> onLineup) =>
        Client.SendRequest<CSRoyalQueryDefenseListReq, CSRoyalQueryDefenseListRes>(
            req => req.ullRoleID = roleId, res => onLineup([.. res.BattleList]));

    public void UnlockUnitReq(uint unitId, Action onUnlocked) =>
        Client.SendRequest<CSRoyalUnlockUnitReq, CSRoyalUnlockUnitRes>(req => req.UnitID = unitId, _ => onUnlocked());

    /// <summary>
    /// Takes no callback, unlike UnlockUnitReq: the roster gets its slots from the BattleList of
    /// the next push.
    /// </summary>
    public void UnlockSlotReq(uint slotId) => Client.SendRequest<CSRoyalUnlockSlotReq, CSRoyalUnlockSlotRes>(req => req.SlotID = slotId);
}
