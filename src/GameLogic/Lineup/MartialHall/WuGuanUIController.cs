using ResDef;

namespace Q9Game;

/// <summary>Opens the martial hall by event, from the play hub and by links.</summary>
public sealed class WuGuanUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<WuGuanMainUI>(IWuGuanUI_Event.ShowWuGuanMainUI);
        WuGuanDataMgr.Mode.Register(
            UiWindowIdEnum.WuGuanMain,
            CurrencyType.CURRENCY_WUGUAN_SCORE,
            static () => GameEvent.Get<IWuGuanUI>().ShowWuGuanMainUI(),
            ModeTime.UntilWeeklyReset);
    }
}
