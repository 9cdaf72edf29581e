/*
 * Binds the holiday's show events to their windows. RegUIMessage must have run before such an
 * event is raised, or nothing opens.
 */
namespace Q9Game;

/// <summary>Opens the holiday and the windows that sell its pass.</summary>
public sealed class HolidayActUIController : IUiController
{
    public void RegUIMessage()
    {
        // The event carries the tab to show, and its number is what SwichPage expects.
        UISys.OpenOn<HolidayActUI, HolidayActType>(IHolidayActUI_Event.ShowHolidayActUI, static (window, type) => window.SwichPage((int)type));
        UISys.OpenOn<HolidayFestivalZlBuyUI>(IHolidayActUI_Event.ShowFestivalZlBuyUI);
        GameEvent.AddListener(IHolidayActUI_Event.ShowFestivalZlBuyLvUI, static () =>
        {
            // At the highest level there is nothing left to buy, so a tip takes the place of the
            // window.
            if (HolidayActDataMgr.Instance.GetFestivalZlLevel() >= HolidayActDataMgr.Instance.MaxLevel) UISys.Mgr.ShowTipMsg(TextDefine.LabelId21180498);
            else UISys.Mgr.ShowWindowAsync<HolidayFestivalZlBuyLvUI>();
        });
    }
}
