/*
 * Connects events to the task windows: each open event carries a task ID, which is handed to the
 * window's Init once the window is open.
 */
namespace Q9Game;

/// <summary>Opens and closes the windows of the world map's tasks.</summary>
public sealed class JiangHuTaskUIController : IUiController
{
    public void RegUIMessage()
    {
        Register<JiangHuTaskGetUI>(IJiangHuTaskUI_Event.ShowJiangHuTaskGetUI);
        Register<JiangHuTaskFinishUI>(IJiangHuTaskUI_Event.ShowJiangHuTaskFinishUI);
        Register<JiangHuTaskCommitThingUI>(IJiangHuTaskUI_Event.ShowJiangHuTaskCommitThingUI);
        Register<JiangHuTaskTalkUI>(IJiangHuTaskUI_Event.ShowJiangHuTaskTalkUI);
    }

    private static void Register<T>(int eventType) where T : JiangHuTaskWindow, new()
    {
        UISys.OpenOn<T, uint>(eventType, static (window, taskID) => window.Init(taskID));
        // Runs for each registered window type, so one CloseTaskUI event reaches them all.
        GameEvent.AddListener(IJiangHuTaskUI_Event.CloseTaskUI, static () => UISys.Mgr.CloseWindow<T>());
    }
}
