namespace Q9Game;

public static class OfferEvents
{
    /// <summary>
    /// Listens to these events. Who listens to the catalogue sells for money, and so has it asked for anew:
    /// wares come and go after the login without a word from the server.
    /// </summary>
    public static void WatchOffers(this UIBase listener, EventWatcher refresh, params int[] events)
    {
        listener.WatchUIEvents(refresh, events);
        if (events.Contains(IShopLogicEvent_Event.OnShopDataChange) && GameClient.Instance.IsEntered) ShopDataMgr.Instance.UpdateDataFromSrv();
    }
}
