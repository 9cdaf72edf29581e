namespace Q9Game;

/// <summary>Sells one currency to a player who lacks it, so that he needn't go to the shop.</summary>
public abstract class QuickBuyWindow : UIWindow
{
    [Child] private GoodsGrid<GoodsCard> m_goods;

    /// <summary>Events that change the offers.</summary>
    protected abstract int[] Events { get; }

    protected abstract void ShowOffers(GoodsGrid<GoodsCard> grid);

    protected override void RegisterEvent() => this.WatchOffers(() => ShowOffers(m_goods), Events);

    protected override void OnCreate() => ShowOffers(m_goods);
}
