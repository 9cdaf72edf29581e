using net;

namespace Q9Game;

/// <summary>Sells gold.</summary>
public sealed class QuickBuyUIGold : QuickBuyWindow
{
    /// <summary>Whether a video was on offer since the window opened. Its card then stays.</summary>
    private bool m_hasVideo;

    protected override int[] Events => [IADLogic_Event.OnADDataChange];

    protected override void OnCreate()
    {
        base.OnCreate();
        // A draw from which this was opened may have turned the effect off.
        CurrencyDiplayBlockMgr.Instance.CurrencyEffectType = CurrencyEffectType.Show;
    }

    protected override void ShowOffers(GoodsGrid<GoodsCard> grid)
    {
        m_hasVideo |= AdDataMgr.Instance.CanShowAd(AdType.AD_TYPE_GOLD);
        grid.ShowGold(m_hasVideo);
    }
}
