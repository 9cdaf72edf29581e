/*
 * Routes the ShowActivityExchangeUI event to ExchangeShopUI.Open, which opens the window for the
 * given shop type.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the exchange shops.</summary>
public sealed class ActivityExchangeUIController : IUiController
{
    public void RegUIMessage() => GameEvent.AddListener<ExchangeShopType>(IActivityExchangeUI_Event.ShowActivityExchangeUI, ExchangeShopUI.Open);
}
