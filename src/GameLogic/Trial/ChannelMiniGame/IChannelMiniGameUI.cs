/*
 * Declares the events that open the windows of the channel's mini-games and refresh their data.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IChannelMiniGameUI
{
    void RefreshMiniGameUIData();

    void ShowChannelMiniGameMainUI();

    /// <summary>
    /// Each action may be null.
    /// </summary>
    void ShowMiniGameResult(bool isSucceed, Action? closeAction, Action? jumpChallengeAction, Action? repeatChallengeAction);

    void ShowMiniGameListUI(uint gameSetType);
}
