using net;

namespace Q9Game;

/// <summary>Uses items of the bag, and asks what a choice box offers.</summary>
public sealed partial class ShopNetMsgMgr
{
    /// <param name="parameters">What the player has chosen, such as the rewards of a choice box.</param>
    public void ItemUseReq(uint itemGid, uint itemNum, uint itemId, params int[] parameters) => Client.SendRequest<CSItemUseReq, CSItemUseRes>(
        req =>
        {
            req.ItemGID = itemGid;
            req.ItemNum = itemNum;
            req.ItemID = itemId;
            req.Param.AddRange(parameters);
        },
        static res =>
        {
            GameEvent.Get<IShopUI>().UseItemSuccessRes();
            GameClient.ShowRewards(res.BootyAwardList);
        });

    public void GetBootyCfgReq(uint bootyId) =>
        Client.SendRequest<CSGetBootyCfgReq, CSGetBootyCfgRes>(req => req.BootyID = bootyId, static res => GameEvent.Get<ICommUI>().GetBootyCfgInfo(res));
}
