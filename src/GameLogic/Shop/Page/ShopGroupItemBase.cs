namespace Q9Game;

/// <summary>A group of the shop. It refreshes itself when its data changes, and is hidden while it has no goods.</summary>
public abstract class ShopGroupItemBase : UIWindowWidget
{
    protected static ShopDataMgr Data => ShopDataMgr.Instance;

    protected abstract int[] Events { get; }

    protected abstract bool HasGoods { get; }

    protected abstract void ShowGoods();

    protected override void RegisterEvent() =>
        WatchUIEvents(Refresh, [IShopLogicEvent_Event.OnShopDataChange, IFuncOpenLogic_Event.OnFuncOpenDataChange, .. Events]);

    public void Refresh()
    {
        Show(HasGoods);
        if (Visible)
            ShowGoods();
    }
}
