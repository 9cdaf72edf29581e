namespace Q9Game;

/// <summary>Events of the tasks in the game's club.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IGameClubUI
{
    void ShowGameClubMainUI();

    void UpdateGameClubData();

    /// <param name="isGranted">Whether the game may read the player's club data.</param>
    void UpdateGameClubAuthorizeStaus(bool isGranted);
}
