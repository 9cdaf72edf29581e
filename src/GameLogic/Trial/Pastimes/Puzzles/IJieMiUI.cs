namespace Q9Game;

/// <summary>Events that start and end the road puzzle and the tower game.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IJieMiUI
{
    void ShowJieMiUI(uint levelID);

    /// <param name="isRepeat">The player wants another try.</param>
    void JiMiGameOver(bool isSuccess, bool isRepeat);

    void ShowTowerUI(uint levelID);

    /// <inheritdoc cref="JiMiGameOver"/>
    void TowerGameOver(bool isSuccess, bool isRepeat);
}
