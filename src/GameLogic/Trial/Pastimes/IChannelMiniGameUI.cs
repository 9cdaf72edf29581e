namespace Q9Game;

/// <summary>Windows of the channel's mini-games, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IChannelMiniGameUI
{
    void RefreshMiniGameUIData();

    void ShowChannelMiniGameMainUI();

    void ShowMiniGameResult(bool isSucceed, Action? closeAction, Action? jumpChallengeAction, Action? repeatChallengeAction);

    void ShowMiniGameListUI(uint gameSetType);
}
