/*
 * Connects the server's messages about matchmade battles with the classes that handle them, and
 * sends the player's requests. Init lets PvpSys register the matchmaking handlers, then routes
 * award, area and statistic pushes to PvpDataMgr. A battle ends here by the server's result or by
 * the answer to a leave request, and both go through EndBattle.
 */
using net;

namespace Q9Game;

/// <summary>Handles the messages of matchmade battles.</summary>
public sealed class PvpNetMsgMgr : DataCenterModule<PvpNetMsgMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static PvpDataMgr Data => PvpDataMgr.Instance;

    public override void Init()
    {
        PvpSys.Instance.RegisterHandlers();
        // PvpDataMgr keeps these pushes as its state, hence the copies.
        Client.ListenWithCopy<CSPvpNotifyAwardCfg>(Data.HandPvpAwardRes);
        Client.ListenWithCopy<CSPvpNotifyAwardData>(Data.HandPvpAwarGetInfo);
        Client.ListenWithCopy<CSPvpNotifyAreaInfo>(Data.HandPvpAreaInfoRes);
        Client.ListenWithCopy<CSPvpNotifyStatisticData>(Data.HandPvpNotifyStatisticData);
        Client.ListenWithCopy<CSPvpBattleFinRes>(static result => EndBattle(() => GameEvent.Get<IPvpUI>().ShowBattleResultUIPvp(result)));
    }

    public void PvpConfirmMatchReq() => Client.SendRequest<CSPvpConfirmMatchReq, CSPvpConfirmMatchRes>();

    public void ContinuePvpBattleReq() => Client.SendRequest<CSContinuePvpBattleReq, CSContinuePvpBattleRes>();

    public void PvpBattleLeaveReq() => Client.SendRequest<CSPvpBattleLeaveReq, CSPvpBattleLeaveRes>(
        null,
        static _ => EndBattle(static () => BattleSys.Instance.LeaveBattle(jumpMain: true)));

    /// <param name="onReliveRes">Called when the server has taken the price.</param>
    public void PvpReliveReq(Action onReliveRes) => Client.SendRequest<CSPvpReliveReq, CSPvpReliveRes>(null, _ => onReliveRes());

    /// <summary>
    /// Sets the level's status before the given step runs, so that the step already finds the
    /// battle waiting for its exit; the battle windows close last.
    /// </summary>
    private static void EndBattle(Action then)
    {
        BattleSys.Instance.m_levelMgr.Status = LevelStatus.StatusWaitExitHome;
        then();
        GameEvent.Get<IBattleUI>().CloseAllBattleUI(leaveBattle: false);
    }
}
