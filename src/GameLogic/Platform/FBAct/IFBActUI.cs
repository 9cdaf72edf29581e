namespace Q9Game;

/// <summary>Rewards for sharing the game and visiting its page and groups.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFBActUI
{
    void ShowFBActUI();

    void RefreshFBActUI();

    void RefreshFBRed();
}
