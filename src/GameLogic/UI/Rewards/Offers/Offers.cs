using net;
using ResDef;

namespace Q9Game;

/// <summary>What the activities ask before they claim or sell. Each check tells the player why not.</summary>
public static class Offers
{
    public static void TopUp() => GameEvent.Get<IShopUI>().ShowQuickBuyUI();

    public static string PriceText(long goodsId) => ShopDataMgr.Instance.GetGoodInfo((uint)goodsId).PriceText();

    public static string LimitText(long left, long limit) =>
        G.R(left > 0 ? TextDefine.ID_LABEL_WELFARE_LEVEL_LIMIT_COUNT_ENOUGH : TextDefine.ID_LABEL_WELFARE_LEVEL_LIMIT_COUNT_NOT_ENOUGH, Math.Max(0, left),
            limit);

    /// <param name="goodsId">What it is sold as for money; 0 when it has the other price.</param>
    public static void ShowPrice(PriceTag tag, uint goodsId, Cost price)
    {
        if (goodsId != 0) tag.ShowPrice(PriceText(goodsId));
        else tag.ShowPrice(price);
    }

    /// <inheritdoc cref="ShowPrice"/>
    public static void Buy(uint goodsId, Cost price, Action buyForCurrency)
    {
        if (goodsId != 0) Charge(goodsId);
        else if (price.Check()) buyForCurrency();
    }

    /// <summary>Nobody is charged for a ware whose price he couldn't be shown.</summary>
    public static void Charge(uint goodsId)
    {
        if (ShopDataMgr.Instance.GetGoodInfo(goodsId) is not null) ShopNetMsgMgr.Instance.ChargeCheckReq(goodsId);
    }

    public static bool Check(bool isFine, TextDefine otherwise)
    {
        if (!isFine) UISys.Mgr.ShowTipMsg(otherwise);
        return isFine;
    }

    public static bool CheckOpen(ActivityType activity) => Check(ActivityDataMgr.Instance.IsActivtyOpen(activity), TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END);

    public static bool CheckStock(long bought, long limit) => Check(bought < limit, TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT_ENOUGH);

    public static bool CheckRoom() => Check(DataCenterSys.Instance.m_curPlayerData?.EquipData.CheckBagIsFull() != true, TextDefine.ID_LABEL_EQUIP_BAG_FULL);

    /// <summary>For a pack that is taken with <see cref="TakeFree"/>.</summary>
    public static void ShowFree(PriceTag tag) => tag.ShowFree(forVideo: AdDataMgr.Instance.CanShowAd(AdType.AD_TYPE_ACTIVITY));

    /// <summary>A free pack waits for a video where there is one; its window hears of the end through <see cref="OnVideoWatched"/>.</summary>
    public static void TakeFree(uint id, Action<uint> take)
    {
        const AdType video = AdType.AD_TYPE_ACTIVITY;
        if (AdDataMgr.Instance.CanShowAd(video)) AdDataMgr.Instance.ShowAd(video, AdDataMgr.MakeExtraParam(video, (int)id), true);
        else take(id);
    }

    /// <param name="isOwn">The video only brings back the pack's number, and windows may have packs with the same: one that isn't seen says no.</param>
    public static void OnVideoWatched(this UIBase listener, Func<uint, bool> isOwn, Action<uint> take)
    {
        listener.AddUIEvent<AdType, int>(IADLogic_Event.AdWatchNotify, (type, id) =>
        {
            if (type == AdType.AD_TYPE_ACTIVITY && isOwn((uint)id)) take((uint)id);
        });
    }
}
