/*
 * Maps three events to their windows: the lantern board, the prize selection and the award window,
 * whose event also carries the awards to show.
 */
using net;

namespace Q9Game;

/// <summary>Opens the windows of the wish lanterns.</summary>
public sealed class DiyTreasuryUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<DiyTreasuryUI>(IDiyTreasuryUI_Event.ShowDiyTreasuryUI);
        UISys.OpenOn<DiyTreasurySelectUI>(IDiyTreasuryUI_Event.ShowDiyTreasurySelectUI);
        UISys.OpenOn<DiyTreasuryGetAwardUI, CSBootyAwardItem[]>(
            IDiyTreasuryUI_Event.ShowDiyTreasuryGetAwardUI, static (window, awards) => window.RefreshUI(awards));
    }
}
