namespace Q9Game;

/// <summary>Events of the rewards for sharing the game and visiting its page and groups.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFBActUI
{
    void ShowFBActUI();

    void RefreshFBActUI();

    void RefreshFBRed();
}
