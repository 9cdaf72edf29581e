/*
 * Connects two welfare events to windows: one event opens its window, the other carries a flag
 * that decides whether its window opens or closes.
 */
namespace Q9Game;

/// <summary>Opens the draws whose events are in <see cref="IWelfareUI"/>.</summary>
public sealed class WelfareDrawsUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<YongPanUI>(IWelfareUI_Event.ShowYongPanUI);
        GameEvent.AddListener<bool>(IWelfareUI_Event.ShowZhaoCaiUI, static isShown =>
        {
            if (isShown)
                UISys.Mgr.ShowWindowAsync<ZhaoCaiUI>();
            else
                UISys.Mgr.CloseWindow<ZhaoCaiUI>();
        });
    }
}
