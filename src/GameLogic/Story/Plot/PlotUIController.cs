namespace Q9Game;

/// <summary>Opens the intro, which is due after a login to an account without a hero.</summary>
public sealed class PlotUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<bool, ulong>(ILoginUI_Event.OnAccountLoginOK, static (isKnown, _) => PlotDataMgr.Instance.IsNewRoleNeedWatchPlot = !isKnown);
        UISys.OpenOn<PlotUI>(ICommUI_Event.ShowAsyncPlotUI);
    }
}
