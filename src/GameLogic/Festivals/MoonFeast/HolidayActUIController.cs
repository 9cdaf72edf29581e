/*
 * Connects three UI events to the holiday's windows. RegUIMessage has to run before any of them is
 * raised.
 */
namespace Q9Game;

/// <summary>Opens the holiday and the windows that sell its pass.</summary>
public sealed class HolidayActUIController : IUiController
{
    public void RegUIMessage()
    {
        // The event carries the tab to show, which is passed on as its id.
        UISys.OpenOn<HolidayActUI, HolidayActType>(IHolidayActUI_Event.ShowHolidayActUI, static (window, type) => window.SwichPage((int)type));
        UISys.OpenOn<HolidayFestivalZlBuyUI>(IHolidayActUI_Event.ShowFestivalZlBuyUI);
        GameEvent.AddListener(IHolidayActUI_Event.ShowFestivalZlBuyLvUI, static () =>
        {
            var level = HolidayActDataMgr.Instance.GetFestivalZlLevel();
            // At the top level there is nothing left to buy, so a tip replaces the window: with
            // MaxLevel 30, level 29 opens it and level 30 doesn't.
            if (level >= HolidayActDataMgr.Instance.MaxLevel)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_HOLIDAY_PASS_HIGHEST);
            else
                UISys.Mgr.ShowWindowAsync<HolidayFestivalZlBuyLvUI>();
        });
    }
}
