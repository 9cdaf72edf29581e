using net;
using ResDef;

namespace Q9Game;

/// <summary>Sells stamina at a price that rises with each purchase of the day, or gives it for a video.</summary>
public sealed class BuySTMAUI : QuickBuyWindow
{
    /// <summary>Whether a video was on offer when the window opened. Its card then stays, and a purchase leaves the window open.</summary>
    private bool m_hasVideo;

    protected override int[] Events => [IADLogic_Event.OnADDataChange, IActorLogicEvent_Event.OnMainPlayerBuyStmaCntChange];

    protected override void OnCreate()
    {
        m_hasVideo = AdDataMgr.Instance.CanShowAd(AdType.AD_TYPE_STMA);
        base.OnCreate();
    }

    protected override void ShowOffers(GoodsGrid<GoodsCard> grid) => grid.SetItems(m_hasVideo ? 2 : 1, (card, i) =>
    {
        if (m_hasVideo && i == 0)
            card.ShowVideo(AdType.AD_TYPE_STMA, CurrencyType.CURRENCY_STMA, amountAt: 1, "shop_tea");
        else
            ShowPurchase(card);
    });

    private void ShowPurchase(GoodsCard card)
    {
        var settings = ParamConfigMgr.Instance;
        var bought = DataCenterSys.Instance.m_curPlayerData?.DailyBuyStmaCount ?? 0;
        var step = LadderPriceCfgMgr.Instance.GetLadderPriceCfg(settings.GetIntParam(FuncIdDef.BuyStmaPrice), bought + 1);
        var price = Cost.Money(step?.CurrencyType ?? 0, step?.CurrencyNum ?? 0);
        var left = Math.Max(0, settings.GetIntParam(FuncIdDef.DailyBuyStmaMaxCount) - bought);
        card.ShowPicture(TopUpCards.FormatAmount(settings.GetIntParam(FuncIdDef.BuyStmaNum), CurrencyType.CURRENCY_STMA), "shop_buns", () =>
        {
            if (!price.Check())
                return;

            ShopNetMsgMgr.Instance.BuyStmaReq();
            if (!m_hasVideo)
                Close();
        });
        card.Note = G.R(TextDefine.ID_LABEL_SHOP_LEFT_CNT, left);
        card.Price.Sign = "x"; // as in "x50"
        card.Price.ShowPrice(price);
        card.SetMarks(step is null);
    }
}
