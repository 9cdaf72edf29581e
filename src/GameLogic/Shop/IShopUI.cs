namespace Q9Game;

/// <summary>What the shops show, and what any feature shows when the player can't pay.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IShopUI
{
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
}
