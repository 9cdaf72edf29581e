/*
 * Feeds the money packs from the server's messages into the base class and splits purchases by
 * price: a paid pack goes to the shop's charge, a free one through Offers.TakeFree with
 * GetFreeReq. PersonalDiyUI passes the same GetFreeReq to its video handler. A pack's id also
 * serves as the shop's good id, both for the price text and for the charge.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The custom packs that cost money.</summary>
public sealed class PersonalGifts() : DiyGifts(ActivityType.ACTIVITY_TYPE_CUSTOM_BAG, static () => GameEvent.Get<IWelfareUI>().UpdatePeraonalGift())
{
    public static void GetFreeReq(uint bagId) => GameClient.Instance.Claim<CSGetCustomBagFreeAwardReq, CSGetCustomBagFreeAwardRes>(req => req.BagID = bagId);

    public void Listen()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyCustomBagConfig>(cfg => SetPacks(
            from bag in cfg.BagData
            select new DiyPack(bag.BagID, bag.GoodName, bag.Price, bag.LimitBuyCnt, [.. bag.ItemBoxList.Select(BoxOf)])));
        // Counts and choices are stored by pack id, apart from the packs, so this message may come
        // before or after the configuration.
        GameClient.Instance.Listen<CSCustomBagDataRes>(data => SetProgress(
            from bag in data.BuyBagData
            select (bag.BagID, bag.BuyCnt, bag.OptBoxData.Select(static box => (box.ItemBoxID, box.ItemID)))));
    }

    public override void ShowPrice(PriceTag tag, DiyPack pack)
    {
        // For a paid pack the shop's price text comes first; the configured price is only the
        // fallback when the shop gives none.
        if (pack.Price == 0)
            Offers.ShowFree(tag);
        else
            tag.ShowPrice(ShopDataMgr.Instance.GetGoodInfo(pack.GiftID)?.PriceText() ?? G.R(TextDefine.ID_LABEL_SHOP_MONEY, pack.Price));
    }

    public override void Buy(DiyPack pack)
    {
        if (pack.Price == 0)
            Offers.TakeFree(pack.GiftID, GetFreeReq);
        else
            ShopNetMsgMgr.Instance.ChargeCheckReq(pack.GiftID);
    }

    /// <summary>
    /// ChooseReward has already stored the choice when it calls this, so the windows can show it
    /// without waiting for the reply.
    /// </summary>
    protected override void SendChoice(DiyPack pack, DiyBox box, uint bootyId) =>
        GameClient.Instance.SendRequest<CSChangeCustomBagReq, CSChangeCustomBagRes>(
            req =>
            {
                req.BagID = pack.GiftID;
                req.ItemBoxID = box.BoxID;
                req.ItemBoxType = box.ItemBoxType;
                req.BootyID = bootyId;
            });

    private static DiyBox BoxOf(CSItemBoxEntry box) =>
        new(box.ItemBoxID, box.ItemBoxType, [.. box.BootyData.Select(static offer => new PropSelectData(offer.BootyID, offer.BootyList))]);
}
