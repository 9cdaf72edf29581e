using net;
using ResDef;

namespace Q9Game;

/// <summary>What the shops show, and what any feature shows when the player can't pay.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IShopUI
{
    void ShowShopUI();

    /// <summary>Scrolls the home's shop page to a group.</summary>
    void JumpMainShop(ShopGroupType group);

    /// <param name="shopIndex">Its place in its shop's list.</param>
    void ShowShopBuyGoodsUI(CSOneShopItemData goods, uint shopIndex);

    /// <param name="alreadyBuyNum">Draws in a row that were paid with money.</param>
    void ShowOpenBoxUI(CSBootyAwardList rewards, BuyBoxConfig? box, int alreadyBuyNum);

    void ShowNotEnoughConfirmUI(NotEnoughConfirmParam param);

    void CloseNotEnoughConfirmUI();

    /// <summary>Sells stamina.</summary>
    void ShowBuySTMAUI();

    /// <summary>Sells diamonds.</summary>
    void ShowQuickBuyUI();

    /// <summary>Offers an item that the player is short of.</summary>
    /// <param name="count">The most that can be bought; 0 for what the offer says.</param>
    /// <param name="buyCount">The number that is needed.</param>
    void ShowShopNewBuyGoddsUIById(int itemId, int count, int buyCount);

    void ShowQuickBuyUIGold();

    /// <summary>The player begins to buy; who hurries him waits.</summary>
    void OnQuickBuyUIShow();

    void OnQuickBuyUIClose();

    void BuyGoldSuccessRes();

    /// <summary>In a boss's shop.</summary>
    void BuyItemSuccessRes();

    void UseItemSuccessRes();
}

/// <summary>The groups of the home's shop page, from the top.</summary>
public enum ShopGroupType
{
    TYPE_NONE,
    TYPE_GIFT_BAG,
    TYPE_BOX,
    TYPE_DIAMOND,
    TYPE_GOLD,
    TYPE_BLACK,
    TYPE_MARKET,
}
