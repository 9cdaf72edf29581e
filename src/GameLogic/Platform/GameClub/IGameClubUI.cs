namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IGameClubUI
{
    void ShowGameClubMainUI();

    void UpdateGameClubData();

    /// <param name="isGranted">Whether the game may read the player's club data.</param>
    void UpdateGameClubAuthorizeStaus(bool isGranted);
}
