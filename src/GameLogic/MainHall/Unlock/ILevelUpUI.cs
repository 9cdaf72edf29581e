namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ILevelUpUI
{
    void ShowLevelUpUI(uint oldLevel, uint newLevel);

    void CloseLevelUpUI();
}
