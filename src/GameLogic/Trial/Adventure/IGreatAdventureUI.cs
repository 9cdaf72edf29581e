namespace Q9Game;

/// <summary>The tabs of <see cref="GreatAdventureUI"/>.</summary>
public enum GreatAdventurePageEnum
{
    GreatAdventurePage,
    GreatAdventureShopPage,
    GreatAdventureTaskPage,
    GreatAdventureGiftPackPage,
}

/// <summary>Windows of the adventure on a dice board, and changes of its data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IGreatAdventureUI
{
    void ShowGreatAdventureUI();

    void ShowGreatAdventureRoundUI();

    void RefreshTaskShow();

    void RefreshShopShow();

    void RefreshRoundAwardShow();

    void RefreshJumpPage(GreatAdventurePageEnum page);

    void RefreshGiftShow();

    /// <summary>The server has thrown these dice, and the piece can move.</summary>
    void GreatAdventureMove(List<int> values);

    void GreatAdventureRefreshRed();

    /// <summary>Shows or hides the mask that blocks all taps while the piece moves.</summary>
    void GreatAdvenetureMaskShow(bool isShow);
}
