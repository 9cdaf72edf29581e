using net;
using ResDef;

namespace Q9Game;

/// <summary>Prices, purchases and checks that the activities share. A failed check tells the player the reason.</summary>
public static class Offers
{
    public static void OpenTopUp() => GameEvent.Get<IShopUI>().ShowQuickBuyUI();

    public static string PriceText(long goodsId) => ShopDataMgr.Instance.GetPriceText((uint)goodsId);

    /// <summary>Whether a pack is sold for real money. If the shop doesn't know its goods, it is sold for its currency instead.</summary>
    /// <param name="currency">0 if the pack has none.</param>
    public static bool IsForMoney(long goodsId, int currency) =>
        goodsId != 0 && (currency == 0 || ShopDataMgr.Instance.GetGoodInfo((uint)goodsId) is not null);

    public static string LimitText(long left, long limit) =>
        G.R(left > 0 ? TextDefine.ID_LABEL_WELFARE_LEVEL_LIMIT_COUNT_ENOUGH : TextDefine.ID_LABEL_WELFARE_LEVEL_LIMIT_COUNT_NOT_ENOUGH, Math.Max(0, left),
            limit);

    /// <param name="goodsId">Shop id of the goods if they cost real money; 0 if they cost <paramref name="price"/>.</param>
    public static void ShowPrice(PriceTag tag, uint goodsId, Cost price)
    {
        if (goodsId != 0)
            tag.ShowPrice(PriceText(goodsId));
        else
            tag.ShowPrice(price);
    }

    /// <inheritdoc cref="ShowPrice"/>
    public static void Buy(uint goodsId, Cost price, Action buyForCurrency)
    {
        if (goodsId != 0)
            Charge(goodsId);
        else if (price.Check())
            buyForCurrency();
    }

    /// <summary>Starts a purchase for real money. Goods that the shop doesn't know are ignored, as their price couldn't be shown.</summary>
    public static void Charge(uint goodsId)
    {
        if (ShopDataMgr.Instance.GetGoodInfo(goodsId) is not null)
            ShopNetMsgMgr.Instance.ChargeCheckReq(goodsId);
    }

    /// <summary>Returns whether the condition is met, and otherwise shows the message.</summary>
    public static bool Check(bool isMet, TextDefine otherwise)
    {
        if (!isMet)
            UISys.Mgr.ShowTipMsg(otherwise);

        return isMet;
    }

    public static bool CheckOpen(ActivityType activity) => Check(ActivityDataMgr.Instance.IsActivtyOpen(activity), TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END);

    public static bool CheckStock(long bought, long limit) => Check(bought < limit, TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT_ENOUGH);

    public static bool CheckRoom() => Check(DataCenterSys.Instance.m_curPlayerData?.EquipData.CheckBagIsFull() != true, TextDefine.ID_LABEL_EQUIP_BAG_FULL);

    /// <summary>Shows that a pack is free, with a sign for the video that <see cref="TakeFree"/> would play.</summary>
    public static void ShowFree(PriceTag tag) => tag.ShowFree(forVideo: AdDataMgr.Instance.CanShowAd(AdType.AD_TYPE_ACTIVITY));

    /// <summary>Claims a free pack, or plays a video first where there is one. After the video the window claims it in <see cref="OnVideoWatched"/>.</summary>
    public static void TakeFree(uint id, Action<uint> take)
    {
        const AdType video = AdType.AD_TYPE_ACTIVITY;
        if (AdDataMgr.Instance.CanShowAd(video))
            AdDataMgr.Instance.ShowAd(video, AdDataMgr.MakeExtraParam(video, (int)id), isShowTime: true);
        else
            take(id);
    }

    /// <summary>Calls <paramref name="take"/> when a video that was started by <see cref="TakeFree"/> has ended.</summary>
    /// <param name="isOwn">Whether the id is one of this window's packs. Ids aren't unique across windows, so a hidden window must return false.</param>
    public static void OnVideoWatched(this UIBase listener, Func<uint, bool> isOwn, Action<uint> take)
    {
        listener.AddUIEvent<AdType, int>(IADLogic_Event.AdWatchNotify, (type, id) =>
        {
            if (type == AdType.AD_TYPE_ACTIVITY && isOwn((uint)id))
                take((uint)id);
        });
    }
}
