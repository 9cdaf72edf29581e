/*
 * Connects matched battles with the server: Init hands the pushes to PvpDataMgr, which stores them
 * and raises the events, while the other methods send requests. A battle ends through EndBattle,
 * whether the server sends a result or answers a request to leave.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about matched battles.</summary>
public sealed class PvpNetMsgMgr : DataCenterModule<PvpNetMsgMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static PvpDataMgr Data => PvpDataMgr.Instance;

    public override void Init()
    {
        PvpSys.Instance.Listen();
        Client.Keep<CSPvpNotifyAwardCfg>(Data.HandPvpAwardRes);
        Client.Keep<CSPvpNotifyAwardData>(Data.HandPvpAwarGetInfo);
        Client.Keep<CSPvpNotifyAreaInfo>(Data.HandPvpAreaInfoRes);
        Client.Keep<CSPvpNotifyStatisticData>(Data.HandPvpNotifyStatisticData);
        Client.Keep<CSPvpBattleFinRes>(static result => EndBattle(() => GameEvent.Get<IPvpUI>().ShowBattleResultUIPvp(result)));
    }

    public void PvpConfirmMatchReq() => Client.Ask<CSPvpConfirmMatchReq, CSPvpConfirmMatchRes>();

    public void ContinuePvpBattleReq() => Client.Ask<CSContinuePvpBattleReq, CSContinuePvpBattleRes>();

    /// <summary>
    /// The battle is left only in the callback for the server's answer, not when the request is
    /// sent.
    /// </summary>
    public void PvpBattleLeaveReq() => Client.Ask<CSPvpBattleLeaveReq, CSPvpBattleLeaveRes>(
        null,
        static _ => EndBattle(static () => BattleSys.Instance.LeaveBattle(true)));

    /// <param name="onReliveRes">The server has taken the price.</param>
    public void PvpReliveReq(Action onReliveRes) => Client.Ask<CSPvpReliveReq, CSPvpReliveRes>(null, _ => onReliveRes());

    /// <summary>
    /// The status is set first, so the given step already runs with the level waiting to exit; the
    /// battle UI closes after it.
    /// </summary>
    private static void EndBattle(Action then)
    {
        BattleSys.Instance.m_levelMgr.Status = LevelStatus.StatusWaitExitHome;
        then();
        GameEvent.Get<IBattleUI>().CloseAllBattleUI(false);
    }
}
