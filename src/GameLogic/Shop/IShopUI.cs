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
}
