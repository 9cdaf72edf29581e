namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IGameClubUI
{
    void ShowGameClubMainUI();

    void UpdateGameClubData();

    /// <param name="isGranted">The game may see what the player does in its circle.</param>
    void UpdateGameClubAuthorizeStaus(bool isGranted);
}
