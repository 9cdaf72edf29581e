namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IChannelMiniGameUI
{
    void ShowMiniGameResult(bool isSucceed, Action? closeAction, Action? jumpChallengeAction, Action? repeatChallengeAction);
}
