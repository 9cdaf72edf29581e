using ResDef;

namespace Q9Game;

/// <summary>Opens the shop in which an activity's currency is spent.</summary>
public sealed class ActivityExchangeUIController : IUiController
{
    public void RegUIMessage() => GameEvent.AddListener<ExchangeShopType>(IActivityExchangeUI_Event.ShowActivityExchangeUI, ExchangeShopUI.Open);
}
