/*
 * Registers the listeners through which the rest of the game opens these windows by event, and has
 * ChannelMiniGameEntrySys listen for the ends of games.
 */
namespace Q9Game;

/// <summary>Opens the windows of the channel's games.</summary>
public sealed class ChannelMiniGameUIController : IUiController
{
    public void RegUIMessage()
    {
        ChannelMiniGameEntrySys.Instance.ListenToGameEnds();
        UISys.OpenOn<ChannelMiniGameMainUI>(IChannelMiniGameUI_Event.ShowChannelMiniGameMainUI);
        UISys.OpenOn<ChannelMiniGameListUI, uint>(IChannelMiniGameUI_Event.ShowMiniGameListUI, static (window, set) => window.InitUI(set));
        // The callbacks are passed on as they come, null included; MiniGameResultUI copes with
        // missing ones.
        GameEvent.AddListener<bool, Action?, Action?, Action?>(IChannelMiniGameUI_Event.ShowMiniGameResult, static (isWon, close, skip, retry) =>
            UISys.Mgr.ShowWindowAsync<MiniGameResultUI>(window => window.RefreshUI(isWon, close, skip, retry)));
    }
}
