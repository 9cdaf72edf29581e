using net;

namespace Q9Game;

/// <summary>Sells gold for diamonds.</summary>
public sealed class ShopGroupGoldUI : ShopGroupItemBase
{
    [Child] private GoodsGrid<GoodsCard> m_goods;

    protected override int[] Events => [IADLogic_Event.OnADDataChange, ICommUI_Event.UpdataGuaJiData];

    protected override bool HasGoods => TopUpCards.GoldOffers.Count > 0;

    /// <summary>Shows the offers, and a video for players who already have idle income.</summary>
    protected override void ShowGoods() =>
        m_goods.ShowGold(hasVideo: GuaJiDataMgr.Instance.GetGuaJiBtnIsOpen() && AdDataMgr.Instance.CanShowAd(AdType.AD_TYPE_GOLD));
}
