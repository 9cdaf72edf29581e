/*
 * Turns the server's messages about diamond packs into the general DiyPack and DiyBox records and
 * hands them to the base class, which keeps them and raises the change event. Listen registers the
 * handlers, so it has to run before those messages arrive. Buy checks the price in diamonds and
 * then sends only the pack's id, as the content of each box has already gone out through
 * SendChoice.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The custom packs that cost diamonds.</summary>
public sealed class DiamondGifts() : DiyGifts(ActivityType.ACTIVITY_TYPE_PERSON_DIAMOND_DIY, static () => GameEvent.Get<IWelfareUI>().UpdateDiamondGift())
{
    public void Listen()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyDiamondDiyConfig>(cfg => SetPacks(
            from bag in cfg.BagData
            select new DiyPack(bag.BagID, bag.GoodName, bag.CurrencyCnt, bag.LimitBuyCnt, [.. bag.ItemBoxList.Select(BoxOf)])));
        // The query is lazy, but SetProgress runs through it, choices included, before it returns
        // and stores only numbers, so nothing refers to the message afterwards.
        GameClient.Instance.Listen<CSDiamondDiyDataRes>(data => SetProgress(
            from bag in data.BuyBagData
            select (bag.BagID, bag.BuyCnt, bag.OptBoxData.Select(static box => (box.ItemBoxID, box.ItemID)))));
    }

    public override void ShowPrice(PriceTag tag, DiyPack pack) => tag.ShowPrice(PriceOf(pack));

    public override void Buy(DiyPack pack)
    {
        if (PriceOf(pack).Check())
            GameClient.Instance.SendForListeners<CSGetDiamondDiyAwardReq, CSGetDiamondDiyAwardRes>(req => req.BagID = pack.GiftID);
    }

    protected override void SendChoice(DiyPack pack, DiyBox box, uint bootyId) =>
        GameClient.Instance.SendForListeners<CSChangeDiamondDiyReq, CSChangeDiamondDiyRes>(
            req =>
            {
                req.BagID = pack.GiftID;
                req.ItemBoxID = box.BoxID;
                req.ItemBoxType = box.ItemBoxType;
                req.BootyID = bootyId;
            });

    private static Cost PriceOf(DiyPack pack) => Cost.Money(CurrencyType.CURRENCY_DIAMOND, pack.Price);

    private static DiyBox BoxOf(CSDiamondItemBoxEntry box) =>
        new(box.ItemBoxID, box.ItemBoxType, [.. box.BootyData.Select(static offer => new PropSelectData(offer.BootyID, offer.BootyList))]);
}
