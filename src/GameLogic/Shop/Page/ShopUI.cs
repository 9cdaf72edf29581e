/*
 * Shows the market and the black market in one window, with a toggle that picks which is visible.
 * Each group keeps its goods up to date itself, so Refresh here only switches the containers and
 * the red dot.
 */
using Engine;

namespace Q9Game;

/// <summary>The market and the black market in a window of their own.</summary>
public sealed class ShopUI : UIWindow
{
    [Child] private ShopGroupMarketUI m_market;
    [Child] private ShopGroupBlackUI m_black;
    [Child] private CurrencyDisplayBlock m_currency;
    private Toggle m_toggleBlack;
    private SceneObject m_goMarket, m_goBlack, m_goBlackRed;

    public override bool IsFullScreen => true;

    protected override void BindMemberProperty()
    {
        m_toggleBlack.Changed.Add(_ => Refresh());
        m_currency.SetShowType(TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD, TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND);
        // Must be set before the group is first drawn in OnCreate, since its cards and refresh
        // button depend on it.
        m_black.IsInWindow = true;
    }

    protected override void RegisterEvent() => WatchUIEvents(Refresh, IShopLogicEvent_Event.OnShopMysticalItemChange);

    protected override void OnCreate()
    {
        // Both groups are filled at once, so the toggle needn't draw any goods.
        m_market.Refresh();
        m_black.Refresh();
        Refresh();
    }

    private void Refresh()
    {
        m_goMarket.SetActive(!m_toggleBlack.IsOn);
        m_goBlack.SetActive(m_toggleBlack.IsOn);
        m_goBlackRed.SetActive(ShopDataMgr.Instance.CheckMysticalFreeItemRedPoint());
    }
}
