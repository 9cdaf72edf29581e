/*
 * Announces the end of loading and then opens the story's window, provided IsNewRoleNeedWatchPlot
 * was set beforehand.
 */
namespace Q9Game;

/// <summary>The story.</summary>
public sealed class PlotDataMgr : BaseLogicSys<PlotDataMgr>
{
    public bool IsNewRoleNeedWatchPlot { get; set; }

    public void StartEnterPlot()
    {
        if (!IsNewRoleNeedWatchPlot) return;
        GameEvent.Get<ICommUI>().OnLoadFinish();
        GameEvent.Get<ICommUI>().ShowAsyncPlotUI();
    }
}
