namespace Q9Game;

/// <summary>Sells gold.</summary>
public sealed class QuickBuyUIGold : QuickBuyWindow
{
    protected override int[] Events => [IADLogic_Event.OnADDataChange];

    protected override void ShowOffers(GoodsGrid<GoodsCard> grid) => grid.ShowGold();
}
