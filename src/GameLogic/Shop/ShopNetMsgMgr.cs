/*
 * Wraps each shop request in a method that fills the message and, where something must follow,
 * handles the reply in a callback. Replies typically open a reward window, raise a UI event for
 * open windows or report to PurchaseEvents. Messages that the server sends unasked are handled by
 * the listeners that Init registers, so Init has to run before they arrive. Box draws take a
 * longer way, through ShowDraw, which picks the presentation by the type of box.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Sends the requests of the shops. Callers check price and stock before.</summary>
public sealed partial class ShopNetMsgMgr : Singleton<ShopNetMsgMgr>
{
    private static GameClient Client => GameClient.Instance;

    public void Init()
    {
        // The answer to QueryExchangeShopReq comes in here too, because that request is sent one
        // way and has no reply callback.
        Client.Listen<CSQueryExchangeShopRes>(static shop => GameEvent.Get<IShopLogicEvent>().OnExchangeShopChange(shop));
        Client.Listen<CSNotifyCreateRoleBuyCnt>(static _ => DealMessageUtil.Instance.DealMessage("purchase_twice"));
        Client.Listen<CSNotifyLevelGiftFirstBuy>(static _ => DealMessageUtil.Instance.DealMessage("purchase_level_first"));
        Client.Listen<CSNotifyChargeSucc>(ChargeMgr.OnNotifyChargeSucc);
    }

    /// <summary>
    /// onKnown runs once the reply is in, so callers can put there what needs the goods. Null means
    /// that nothing follows.
    /// </summary>
    public void QueryGoodsInfoReq(Action? onKnown = null) => Client.SendRequest<CSQueryGoodsInfoReq, CSQueryGoodsInfoRes>(onReply: _ => onKnown?.Invoke());

    public void GetShopItemReq(ShopTypeEnum shopType) => Client.SendRequest<CSGetShopItemReq, CSGetShopItemRes>(req => req.ShopType = (byte)shopType);

    public void ReflashShopItemReq(ShopTypeEnum shopType) =>
        Client.SendRequest<CSShopRefreshItemReq, CSShopRefreshItemRes>(req => req.ShopType = (byte)shopType);

    public void BuyShopItemReq(int shopId, uint shopIndex) => Client.SendRequest<CSBuyShopItemReq, CSBuyShopItemRes>(
        req => (req.ShopID, req.Idx) = (shopId, shopIndex),
        res =>
        {
            // The shop id comes from the request, kept by the lambda; listeners are told of the
            // purchase before the reward window is asked for.
            GameEvent.Get<IShopLogicEvent>().OnBuyShopItemSucc(shopId);
            GameClient.ShowRewards(res.BootyList);
            PurchaseEvents.Report("achieve_buy_black");
        });

    public void QuickBuyReq(uint itemId, uint count) =>
        Client.SendRequest<CSQuickBuyReq, CSQuickBuyRes>(req => (req.ItemID, req.Cnt) = (itemId, count), static res =>
        {
            GameClient.ShowRewards(res.BootyList);
            PurchaseEvents.Report("achieve_buy_market");
        });

    /// <param name="alreadyBuyNum">Openings in a row that were paid without a key.</param>
    /// <param name="isUseDiamon">Whether this one is paid without a key.</param>
    /// <param name="isFree">Only for the statistics: the server knows itself whether the box is free.</param>
    public void BuyBoxReq(int boxId, BuyBoxType boxType, int alreadyBuyNum, bool isUseDiamon, bool isFree) => Client.SendRequest<CSBuyBoxReq, CSBuyBoxRes>(
        req =>
        {
            req.BoxID = boxId;
            req.Type_ = (byte)boxType;
            // The count before this opening; the reply handler below adds the current one.
            req.AlreadyBuyNum = alreadyBuyNum;
        },
        res =>
        {
            // ShowDraw may pass the rewards to a window that opens asynchronously, so it gets a
            // copy instead of the reply's own list. The last argument includes this opening: 2
            // earlier paid ones and another paid one give 3, whereas an opening with a key gives 0
            // and ends the row.
            ShowDraw(ProtoUtil.Copy(res.BootyList)!, boxId, boxType, isUseDiamon ? alreadyBuyNum + 1 : 0);
            PurchaseEvents.ReportDraw(boxType, isFree);
        });

    /// <summary>Buys an offer of gold. No reward window opens, as the currency display shows the gain.</summary>
    public void BuyGoldReq(int goldId) => Client.SendRequest<CSBuyGoldReq, CSBuyGoldRes>(req => req.GoldID = goldId);

    /// <summary>Exchanges diamonds for the missing gold.</summary>
    /// <param name="OnBuyGoldSuccessRes">Called after the exchange.</param>
    public void BuyGoldReq(int needDiamond, Action? OnBuyGoldSuccessRes) => Client.SendRequest<CSQuickBuyGoldReq, CSQuickBuyGoldRes>(
        req => req.Diamond = needDiamond,
        _ =>
        {
            // Windows learn of the new gold before the caller's action runs, so that action may
            // rely on their having been told.
            GameEvent.Get<IShopUI>().BuyGoldSuccessRes();
            OnBuyGoldSuccessRes?.Invoke();
        });

    /// <summary>
    /// The request carries no data. The amount shown is BuyStmaNum from the parameter table, so
    /// that value has to match what the server grants.
    /// </summary>
    public void BuyStmaReq() => Client.SendRequest<CSBuyStmaReq, CSBuyStmaRes>(onReply: static _ =>
    {
        // The reply does not tell what was bought.
        GameClient.ShowRewards(DrawPrizes.MakeList(BootyItemType.BOOTY_ITEM_TYPE_STMA, 0, (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.BuyStmaNum)));
    });

    /// <summary>Buys from a boss's shop.</summary>
    public void BuyItemReq(int eventId, int buyIndex) => Client.SendRequest<CSBossBuyItemReq, CSBossBuyItemRes>(
        req => (req.BossEventID, req.BuyIdx) = (eventId, buyIndex),
        static res =>
        {
            // Recorded before the event is raised, so listeners that ask ShopDataMgr already find
            // this index among the bought ones.
            ShopDataMgr.Instance.AddHasBuyIndex(res.BuyIdx);
            GameEvent.Get<IShopUI>().BuyItemSuccessRes();
        });

    /// <summary>The server replies with the goods, and sends them again after each change: see <see cref="IShopLogicEvent.OnExchangeShopChange"/>.</summary>
    public void QueryExchangeShopReq(ExchangeShopType type) => Client.SendOneWay<CSQueryExchangeShopReq>(req => req.Type_ = (byte)type);

    public void ExchangeShopBuyReq(uint itemNo, ExchangeShopType type, int num) => Client.SendRequest<CSExchangeShopBuyReq, CSExchangeShopBuyRes>(
        req =>
        {
            req.ExchangeShopItemNO = itemNo;
            req.Type_ = (byte)type;
            req.ExchangeShopItemNum = num;
        },
        static res =>
        {
            GameClient.ShowRewards(res.BootyAwardList);
            GameEvent.Get<IShopLogicEvent>().OnExchangeShopBuySucc();
        });

    /// <summary>
    /// Has no reply handler: the refreshed goods come as CSQueryExchangeShopRes, through the
    /// listener in Init.
    /// </summary>
    public void ExchangeShopRefreshReq(ExchangeShopType type) =>
        Client.SendRequest<CSExchangeShopRefreshReq, CSExchangeShopRefreshRes>(req => req.Type_ = (byte)type);

    /// <summary>
    /// Only the window for opening boxes uses boxId and paidDraws; the other branches need just the
    /// rewards.
    /// </summary>
    private static void ShowDraw(CSBootyAwardList rewards, int boxId, BuyBoxType boxType, int paidDraws)
    {
        switch (boxType)
        {
            // Covers each type whose number is not above BOX_TYPE_TEN_BOOTY, so the order of the
            // enum matters: a new type with a lower number would also open this window.
            case <= BuyBoxType.BOX_TYPE_TEN_BOOTY:
                GameEvent.Get<IShopUI>().ShowOpenBoxUI(rewards, ShopConfigMgr.Instance.GetBuyBoxConfig(boxId), paidDraws);
                break;
            case BuyBoxType.BOX_TYPE_FABAONEW or BuyBoxType.BOX_TYPE_FABAONEW_TEN:
                GameEvent.Get<IFaBaoNewUI>().PlayXunBaoAnimation(rewards);
                break;
            case BuyBoxType.BOX_TYPE_PET or BuyBoxType.BOX_TYPE_PET_TEN:
                GameClient.ShowRewards(rewards);
                ChongWuDataMgr.Instance.CheckShowCatchResultNum(rewards);
                // Besides showing the rewards, a pet draw asks the server for the pet catches
                // again.
                ChongWuNetMgr.Instance.PetCatchesReq();
                break;
            default:
                GameClient.ShowRewards(rewards);
                break;
        }
    }
}
