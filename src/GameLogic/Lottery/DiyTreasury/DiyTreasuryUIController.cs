/*
 * Connects the board's show events to its windows once RegUIMessage has run.
 */
using net;

namespace Q9Game;

/// <summary>Opens the windows of the board of wishes.</summary>
public sealed class DiyTreasuryUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<DiyTreasuryUI>(IDiyTreasuryUI_Event.ShowDiyTreasuryUI);
        UISys.OpenOn<DiyTreasurySelectUI>(IDiyTreasuryUI_Event.ShowDiyTreasurySelectUI);
        // This window needs the awards from the event, so they are handed to RefreshUI through the
        // window callback.
        GameEvent.AddListener<CSBootyAwardItem[]>(IDiyTreasuryUI_Event.ShowDiyTreasuryGetAwardUI, static awards =>
            UISys.Mgr.ShowWindowAsync<DiyTreasuryGetAwardUI>(window => window.RefreshUI(awards)));
    }
}
