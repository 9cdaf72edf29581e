/*
 * Connects the server's messages with BountyDataMgr. Init registers the handlers: the two pushes
 * of bounty data replace the stored bounty and then raise OnBountyDataChange, on which the windows
 * read the new data. The search for a team starts locally only in the reply to StartMatchReq, and
 * ends through BountyDataMgr.CancelMatch, be it after a cancel, a confirmed match or a failed
 * room.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Handles the pushes about bounties, and sends the requests for a team.</summary>
public sealed class BountyNetMgr : DataCenterModule<BountyNetMgr>, ILoginData
{
    private static GameClient Client => GameClient.Instance;

    private static BountyDataMgr Data => BountyDataMgr.Instance;

    public override void Init()
    {
        // Passed as a function, so the amount is read when it is asked for and follows later
        // pushes.
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_JIANGHU_SCORE, static () => Data.JiangHuScore);
        Client.ListenWithCopy<CSNotifyJiangHuRewardActData>(static push =>
        {
            var act = push.JiangHuRewardBiao;
            Data.EscortData = new(
                act.LevelID,
                act.ActOpenTime,
                act.ActEndTime,
                act.SkillStoreID,
                act.CanDrawPassLevelBootyCnt,
                act.BootyAwardList,
                act.HistoryDuration,
                act.TodayDuration);
            // The score comes with the escort's push alone; the demon hunt's handler leaves it as
            // it is. It is stored before the event, so listeners already see the new value.
            Data.JiangHuScore = push.JiangHuScore;
            GameEvent.Get<IJiangHuUI>().OnBountyDataChange();
        });
        Client.ListenWithCopy<CSNotifyJiangHuZhenYaoActData>(static push =>
        {
            var act = push.JiangHuRewardZhenYao;
            Data.ZhenYaoData = new(
                act.LevelID,
                act.ActOpenTime,
                act.ActEndTime,
                act.SkillStoreID,
                act.CanDrawPassLevelBootyCnt,
                act.BootyAwardList,
                act.HistoryDuration,
                act.TodayDuration);
            GameEvent.Get<IJiangHuUI>().OnBountyDataChange();
        });
        Client.Listen<CSNotifyMatchSucc>(static push =>
        {
            // A found match is confirmed at once, without asking the player. The search still
            // counts as running until the reply to this confirmation.
            var level = push.LevelID;
            Client.SendRequest<CSConfirmMatchReq, CSConfirmMatchRes>(req => req.LevelID = level);
        });
        // A team was found, which ends the search as well.
        Client.RegCmdHandle(Command<CSConfirmMatchRes>.Id, static (_, _) => Data.CancelMatch());
        Client.Listen<CSNotifyMatchTeamData>(static _ => GameEvent.Get<IJiangHuUI>().OnBountyDataChange());
        Client.RegCmdHandle(Command<CSNotifyCreateRoomFailed>.Id, static (_, _) => Data.CancelMatch());
    }

    /// <summary>Cancels the search for a team after a reconnect: the team may have started without the player meanwhile.</summary>
    public void OnLoginData()
    {
        if (Data.IsMatching())
            CancelMatchReq();
    }

    /// <summary>
    /// The state changes in the reply and not at the tap, so no countdown runs for a request that
    /// is still under way.
    /// </summary>
    public void StartMatchReq(uint levelId) => Client.SendRequest<CSStartMatchReq, CSStartMatchRes>(req => req.LevelID = levelId, static _ =>
    {
        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BOUNTY_LOOKING_FOR_TEAM);
        Data.StartMatch();
    });

    public void CancelMatchReq() => Client.SendRequest<CSCancelMatchReq, CSCancelMatchRes>(
        static req => req.RoleID = DataCenterSys.Instance.m_curPlayerData?.roleid ?? 0,
        static _ => Data.CancelMatch());
}
