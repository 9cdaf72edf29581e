using net;

namespace Q9Game;

/// <summary>Events after which the shop's data has changed.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IShopLogicEvent
{
    /// <summary>The catalogue of goods for money was received.</summary>
    void OnShopDataChange();

    void OnBuyBoxSrvDataChange();

    /// <summary>The record of the player's purchases for money was received.</summary>
    void OnChargeDataChange();

    void OnBuyShopItemSucc(int shopId);

    /// <summary>Raised for item shops of every type.</summary>
    void OnShopMysticalItemChange(CSGetShopItemRes shop);

    /// <param name="shop">Valid only during the event, as the object is reused for the next message. Copy it to keep it.</param>
    void OnExchangeShopChange(CSQueryExchangeShopRes shop);

    void OnExchangeShopBuySucc();

    void OnRefreshDataChange();

    /// <summary>The numbers of bought quick offers have changed.</summary>
    void OnShopDirectedBuyItemChange();
}
