/*
 * Connects the treasury with the server: Init routes the config, data and record pushes to
 * XianJunBaoKuDataMgr, and the other methods send the player's requests. The result of a turn goes
 * to the UI as an event.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the immortal's treasury.</summary>
public sealed class XianJunBaoKuNetMgr : DataCenterModule<XianJunBaoKuNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.Keep<CSNotifyXianJunActCfg>(XianJunBaoKuDataMgr.Instance.UpdateActCfg);
        GameClient.Instance.Keep<CSNotifyXianJunActData>(XianJunBaoKuDataMgr.Instance.UpdateActData);
        GameClient.Instance.Keep<CSNotifyGlobalXianJunActData>(XianJunBaoKuDataMgr.Instance.UpdateRecord);
    }

    /// <summary>
    /// Listeners get a copy of the reply, not the object passed to this handler.
    /// </summary>
    public void ReqXianJunActTurn(uint turnCount) => GameClient.Instance.Ask<CSXianJunActTurnReq, CSXianJunActTurnRes>(
        req => req.TurnCnt = turnCount, static res => GameEvent.Get<IWelfareUI>().OnXianJunBaoKuTurnResult(ProtoUtil.Copy(res)!));

    public void ReqGetXianJunActBoxAward(uint cumuCnt) =>
        GameClient.Instance.Claim<CSGetXianJunActBoxAwardReq, CSGetXianJunActBoxAwardRes>(req => req.CumuCnt = cumuCnt);
}
