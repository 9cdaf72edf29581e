namespace Q9Game;

/// <summary>Events of the rewards for using the mini-game host's services, such as sharing or subscribing.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMiniGameActivityUI
{
    void ShowMiniGameActivityUI();

    void SaveAppToDesktopSuccess();

    void RefreshShareActivityRed();

    void RefreshCollectActivityRed();

    void RefreshSubscribeActivityRed();
}
