namespace Q9Game;

/// <summary>Extension for windows that sell something.</summary>
public static class OfferEvents
{
    /// <summary>
    /// Listens to these events. If the catalogue is among them, requests it again: goods may have changed since the login, and the
    /// server doesn't push that.
    /// </summary>
    public static void WatchOffers(this UIBase listener, EventWatcher refresh, params int[] events)
    {
        listener.WatchUIEvents(refresh, events);
        if (events.Contains(IShopLogicEvent_Event.OnShopDataChange) && GameClient.Instance.IsEntered)
            ShopDataMgr.Instance.UpdateDataFromSrv();
    }
}
