namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IRoyalBattleUI
{
    void ShowRoyalBattleMainUI();
}
