using ResDef;

namespace Q9Game;

/// <summary>Event that opens an exchange shop.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IActivityExchangeUI
{
    void ShowActivityExchangeUI(ExchangeShopType type);
}
