/*
 * Passes pushed config, state and winners to XianJunBaoKuDataMgr, which stores them and raises the
 * UI events. Draw and box requests go out from here too. A draw's answer is not stored but raised
 * as an event with a copy of the response.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the immortal's treasury.</summary>
public sealed class XianJunBaoKuNetMgr : DataCenterModule<XianJunBaoKuNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyXianJunActCfg>(XianJunBaoKuDataMgr.Instance.UpdateActCfg);
        GameClient.Instance.ListenWithCopy<CSNotifyXianJunActData>(XianJunBaoKuDataMgr.Instance.UpdateActData);
        GameClient.Instance.ListenWithCopy<CSNotifyGlobalXianJunActData>(XianJunBaoKuDataMgr.Instance.UpdateRecord);
    }

    public void ReqXianJunActTurn(uint turnCount) => GameClient.Instance.SendRequest<CSXianJunActTurnReq, CSXianJunActTurnRes>(
        req => req.TurnCnt = turnCount, static res => GameEvent.Get<IWelfareUI>().OnXianJunBaoKuTurnResult(ProtoUtil.Copy(res)!));

    /// <summary>
    /// The box's draw threshold doubles as its id.
    /// </summary>
    public void ReqGetXianJunActBoxAward(uint cumuCnt) =>
        GameClient.Instance.Claim<CSGetXianJunActBoxAwardReq, CSGetXianJunActBoxAwardRes>(req => req.CumuCnt = cumuCnt);
}
