namespace Q9Game;

/// <summary>Event that opens the royal battle's main screen.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IRoyalBattleUI
{
    void ShowRoyalBattleMainUI();
}
