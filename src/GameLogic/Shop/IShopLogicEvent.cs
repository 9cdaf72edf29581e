using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface IShopLogicEvent
{
    /// <summary>The catalogue of what is sold for money has come.</summary>
    void OnShopDataChange();

    void OnBuyBoxSrvDataChange();

    /// <summary>What the player has bought for money.</summary>
    void OnChargeDataChange();

    void OnBuyShopItemSucc(int shopId);

    /// <summary>For item shops of every type.</summary>
    void OnShopMysticalItemChange(CSGetShopItemRes shop);

    /// <param name="shop">Is used again for the next; who keeps it takes a copy.</param>
    void OnExchangeShopChange(CSQueryExchangeShopRes shop);

    void OnExchangeShopBuySucc();

    void OnRefreshDataChange();

    /// <summary>How much was bought of the quick offers.</summary>
    void OnShopDirectedBuyItemChange();
}
