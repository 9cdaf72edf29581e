using ResDef;

namespace Q9Game;

/// <summary>Opens the shop in which the currency of a feature is spent.</summary>
public sealed class ActivityExchangeUIController : IUiController
{
    public void RegUIMessage() => GameEvent.AddListener<ExchangeShopType>(IActivityExchangeUI_Event.ShowActivityExchangeUI, ExchangeShopUI.Open);
}
