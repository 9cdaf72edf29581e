/*
 * Connects the server's messages with FireworksDataMgr and sends the player's requests. Init must
 * run before messages arrive, as its listeners are what fills the data manager. Only the answer to
 * a draw is passed on here, as the ChouJiangSuccess event.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the rocket night.</summary>
public sealed class FireworksNetMgr : DataCenterModule<FireworksNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        var data = FireworksDataMgr.Instance;
        // The data manager keeps the parameters and entries of this message, so it is given a
        // copy.
        Client.ListenWithCopy<CSNotifyYanHuaActCfg>(data.UpdateFireworksActCfg);
        // This answer holds only the server's total, and UpdateItemCnt sets both counts, so the
        // player's own count is handed back unchanged.
        Client.Listen<CSQueryYanHuaActSvrItemCntRes>(res => data.UpdateItemCnt(res.SvrTotalItemCnt, data.PlayerItemCnt));
        Client.Listen<CSNotifyPlayerGetYanHuaItemCnt>(push => data.UpdateItemCnt(push.SvrTotalItemCnt, (uint)push.PlayerGetItemCnt));
        Client.Listen<CSNotifyPlayerStageBootyRecord>(data.UpdatePlayerBootyRecord);
        Client.Listen<CSNotifyGetYanHuaItemCondition>(data.UpdateFireworksItemConData);
        Client.Listen<CSYanHuaActOptionalBootyNotify>(data.UpdateOptionalBooty);
    }

    public void YanHuaActStageAwardReq(uint stage) => Client.Claim<CSYanHuaActStageAwardReq, CSYanHuaActStageAwardRes>(req => req.Stage = stage);

    /// <summary>
    /// The event carries a copy because the window still uses the rewards after this handler
    /// returns.
    /// </summary>
    public void YanHuaActChouJiangReq(uint count) => Client.SendRequest<CSYanHuaActChouJiangReq, CSYanHuaActChouJiangRes>(
        req => req.ChouJiangCnt = count, static res => GameEvent.Get<IFireworksUI>().ChouJiangSuccess(ProtoUtil.Copy(res)!));

    public void YanHuaActBuyItemReq(uint buyCount) => Client.Claim<CSYanHuaActBuyItemReq, CSYanHuaActBuyItemRes>(req => req.BuyItemCnt = buyCount);

    public void YanHuaActGetItemReq(bool total, uint getType) =>
        Client.Claim<CSYanHuaActGetItemReq, CSYanHuaActGetItemRes>(req => (req.Total, req.GetType) = ((byte)(total ? 1 : 0), getType));

    public void YanHuaActOptionalBootyReq(int cellId, uint bootyId) =>
        Client.SendRequest<CSYanHuaActOptionalBootyReq, CSYanHuaActOptionalBootyRes>(req => (req.CellID, req.OptionalBootyID) = (cellId, bootyId));
}
