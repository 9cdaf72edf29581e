namespace Q9Game;

/// <summary>What a mini-game's host rewards: sharing the game, keeping it at hand, subscribing.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMiniGameActivityUI
{
    void ShowMiniGameActivityUI();

    void SaveAppToDesktopSuccess();

    void RefreshShareActivityRed();

    void RefreshCollectActivityRed();

    void RefreshSubscribeActivityRed();
}
