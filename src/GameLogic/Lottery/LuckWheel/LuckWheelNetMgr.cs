/*
 * Connects the server with the wheels: pushes go to LuckWheelDataMgr, and the reply to a turn goes
 * out as an event for the window to animate.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the wheels of luck.</summary>
public sealed class LuckWheelNetMgr : DataCenterModule<LuckWheelNetMgr>
{
    public override void Init()
    {
        var (client, data) = (GameClient.Instance, LuckWheelDataMgr.Instance);
        client.ListenWithCopy<CSNotifyTurnTableParamCfg>(data.HandTurnTableParamCfg);
        client.ListenWithCopy<CSNotifyTurnTableCellCfg>(data.HandTurnTableCellList);
        client.ListenWithCopy<CSNotifyTurnTableBoxCfg>(data.HandTurnTableBoxList);
        client.ListenWithCopy<CSNotifyTurnTableTurnData>(data.HandTurnTableData);
        // Listen without a copy is enough here and for the diamonds below, as those handlers take
        // just numbers out of the message. The others keep its entries.
        client.Listen<CSNotifyTurnTableAwardData>(data.HandTurnTableBoxAwardData);
        client.ListenWithCopy<CSGetNotifyChargeTurnTableCfg>(data.HandChargeTurnTableCfg);
        client.Listen<CSNotifyTurnTableBuyDiamond>(data.HandTurnTableBuyDiamond);
    }

    /// <summary>
    /// The spin reads the reply over several seconds, so the event carries a copy.
    /// </summary>
    public void SendTurntableTurnReq(TurnTableType type, uint turnCount) => GameClient.Instance.SendRequest<CSTurntableTurnReq, CSTurntableTurnRes>(
        req => (req.TurnTableType, req.TurnCnt) = ((uint)type, turnCount), static res => GameEvent.Get<ILuckWheelUI>().TurntableTurnSucc(ProtoUtil.Copy(res)!));

    /// <summary>
    /// Doesn't mark the box as taken; m_takenBoxes is filled by the award push.
    /// </summary>
    public void SendTableBoxAwardReq(TurnTableType type, uint needTurnCnt) =>
        GameClient.Instance.Claim<CSGetTurnTableBoxAwardReq, CSGetTurnTableBoxAwardRes>(
            req => (req.TurnTableType, req.NeedTurnCnt) = ((uint)type, needTurnCnt));
}
