/*
 * Ties the feast's show events to the windows that they open, so that callers need only raise an
 * event on IFruitsFeastUI. RegUIMessage must run before such an event can open its window.
 */
using net;

namespace Q9Game;

/// <summary>Opens the windows of the feast.</summary>
public sealed class FruitsFeastUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<FruitsFeastUI>(IFruitsFeastUI_Event.ShowFruitsFeastUI);
        UISys.OpenOn<FruitsFeastAchieveUI>(IFruitsFeastUI_Event.ShowFruitsFeastAchieveUI);
        UISys.OpenOn<FruitsFeastBuyGiftPackUI>(IFruitsFeastUI_Event.ShowFruitsFeastGiftUI);
        UISys.OpenOn<FruitsFeastRankUI>(IFruitsFeastUI_Event.ShowFruitsFeastRankUI);
        UISys.OpenOn<FruitsFeastBuyTiLiUI>(IFruitsFeastUI_Event.ShowFruitsFeastBuyTiLiUI);
        GameEvent.AddListener(IFruitsFeastUI_Event.ShowFruitsFeastTipUI, static () =>
            UISys.Mgr.ShowWindowAsync<CommonActivityRuleUI>(static rules => rules.InitXianGuoRule()));
        // The event's item and remaining count are passed to Init, which fills the window.
        UISys.OpenOn<FruitsFeastBuyItemTipUI, CSXianGuoItemConfigEntry, int>(
            IFruitsFeastUI_Event.ShowFruitsFeastBuyItemTipUI, static (window, cfg, left) => window.Init(cfg, left));
    }
}
