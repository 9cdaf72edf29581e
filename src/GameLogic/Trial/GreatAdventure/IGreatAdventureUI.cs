namespace Q9Game;

public enum GreatAdventurePageEnum
{
    GreatAdventurePage,
    GreatAdventureShopPage,
    GreatAdventureTaskPage,
    GreatAdventureGiftPackPage,
}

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

    /// <summary>The dice have fallen so.</summary>
    void GreatAdventureMove(List<int> values);

    void GreatAdventureRefreshRed();

    /// <summary>Nothing can be touched while the piece is on its way.</summary>
    void GreatAdvenetureMaskShow(bool isShow);
}
