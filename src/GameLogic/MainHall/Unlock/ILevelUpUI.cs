namespace Q9Game;

/// <summary>Events of the level-up window.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ILevelUpUI
{
    void ShowLevelUpUI(uint oldLevel, uint newLevel);

    void CloseLevelUpUI();
}
