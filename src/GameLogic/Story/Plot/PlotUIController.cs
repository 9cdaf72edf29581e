namespace Q9Game;

/// <summary>Knows from the login whether the intro is due, and opens it.</summary>
public sealed class PlotUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<bool, ulong>(ILoginUI_Event.OnAccountLoginOK, static (isKnown, _) => PlotDataMgr.Instance.IsNewRoleNeedWatchPlot = !isKnown);
        UISys.OpenOn<PlotUI>(ICommUI_Event.ShowAsyncPlotUI);
    }
}
