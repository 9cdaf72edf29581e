namespace Q9Game;

/// <summary>Events that start and end the road puzzle and the tower game.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IJieMiUI
{
    void ShowJieMiUI(uint levelID);

    void JiMiGameOver(bool isSuccess, bool isRepeat);

    void ShowTowerUI(uint levelID);

    void TowerGameOver(bool isSuccess, bool isRepeat);
}
