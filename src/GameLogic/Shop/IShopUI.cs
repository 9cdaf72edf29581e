using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens shop windows, also those that features show when the player can't pay.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IShopUI
{
    void ShowShopUI();

    /// <summary>Opens the shop page and scrolls to a group.</summary>
    void JumpMainShop(ShopGroupType group);

    /// <param name="shopIndex">Index of the goods in their shop's list.</param>
    void ShowShopBuyGoodsUI(CSOneShopItemData goods, uint shopIndex);

    /// <param name="alreadyBuyNum">Openings in a row that were paid without a key.</param>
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

    /// <summary>The window that sells diamonds has opened. The revive countdown pauses until it closes.</summary>
    void OnQuickBuyUIShow();

    void OnQuickBuyUIClose();

    void BuyGoldSuccessRes();

    /// <summary>Goods of a boss's shop were bought.</summary>
    void BuyItemSuccessRes();

    void UseItemSuccessRes();
}

/// <summary>The groups of the shop page, from top to bottom.</summary>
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
