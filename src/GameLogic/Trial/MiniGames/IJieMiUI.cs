namespace Q9Game;

/// <summary>Begins and ends the road puzzle and the tower game.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IJieMiUI
{
    void ShowJieMiUI(uint levelID);

    void JiMiGameOver(bool isSuccess, bool isRepeat);

    void ShowTowerUI(uint levelID);

    void TowerGameOver(bool isSuccess, bool isRepeat);
}
