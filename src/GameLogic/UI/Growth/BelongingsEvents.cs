using ResDef;

namespace Q9Game;

public static class BelongingsEvents
{
    /// <summary>Listens, as long as the window or widget lives, to every change of the player's bag and purse.</summary>
    public static void OnBelongingsChange(this UIBase listener, Action refresh)
    {
        listener.AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, refresh);
        listener.AddUIEvent<CurrencyType, uint, uint>(IActorLogicEvent_Event.OnMainPlayerCurrencyChange, (_, _, _) => refresh());
    }
}
