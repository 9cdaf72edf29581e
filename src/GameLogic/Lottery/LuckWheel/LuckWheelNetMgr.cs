using net;

namespace Q9Game;

/// <summary>Talks with the server about the wheels of luck.</summary>
public sealed class LuckWheelNetMgr : DataCenterModule<LuckWheelNetMgr>
{
    public override void Init()
    {
        var (client, data) = (GameClient.Instance, LuckWheelDataMgr.Instance);
        client.Keep<CSNotifyTurnTableParamCfg>(data.HandTurnTableParamCfg);
        client.Keep<CSNotifyTurnTableCellCfg>(data.HandTurnTableCellList);
        client.Keep<CSNotifyTurnTableBoxCfg>(data.HandTurnTableBoxList);
        client.Keep<CSNotifyTurnTableTurnData>(data.HandTurnTableData);
        client.Listen<CSNotifyTurnTableAwardData>(data.HandTurnTableBoxAwardData);
        client.Keep<CSGetNotifyChargeTurnTableCfg>(data.HandChargeTurnTableCfg);
        client.Listen<CSNotifyTurnTableBuyDiamond>(data.HandTurnTableBuyDiamond);
    }

    public void SendTurntableTurnReq(TurnTableType type, uint turnCount) => GameClient.Instance.Ask<CSTurntableTurnReq, CSTurntableTurnRes>(
        req => (req.TurnTableType, req.TurnCnt) = ((uint)type, turnCount), static res => GameEvent.Get<ILuckWheelUI>().TurntableTurnSucc(ProtoUtil.Copy(res)!));

    public void SendTableBoxAwardReq(TurnTableType type, uint needTurnCnt) =>
        GameClient.Instance.Claim<CSGetTurnTableBoxAwardReq, CSGetTurnTableBoxAwardRes>(
            req => (req.TurnTableType, req.NeedTurnCnt) = ((uint)type, needTurnCnt));
}
