using ResDef;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IActivityExchangeUI
{
    void ShowActivityExchangeUI(ExchangeShopType type);
}
