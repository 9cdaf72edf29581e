/*
 * Ties the events of IJiangHuTaskUI to windows: a Show event opens its window and passes the
 * task's ID to Init.
 */
namespace Q9Game;

/// <summary>Opens and closes the windows of the world map's tasks.</summary>
public sealed class JiangHuTaskUIController : IUiController
{
    public void RegUIMessage()
    {
        OpenOn<JiangHuTaskGetUI>(IJiangHuTaskUI_Event.ShowJiangHuTaskGetUI);
        OpenOn<JiangHuTaskFinishUI>(IJiangHuTaskUI_Event.ShowJiangHuTaskFinishUI);
        OpenOn<JiangHuTaskCommitThingUI>(IJiangHuTaskUI_Event.ShowJiangHuTaskCommitThingUI);
        OpenOn<JiangHuTaskTalkUI>(IJiangHuTaskUI_Event.ShowJiangHuTaskTalkUI);
    }

    private static void OpenOn<T>(int eventType) where T : JiangHuTaskWindow, new()
    {
        UISys.OpenOn<T, uint>(eventType, static (window, taskID) => window.Init(taskID));
        // Registered once per window type, so a single CloseTaskUI closes all four.
        GameEvent.AddListener(IJiangHuTaskUI_Event.CloseTaskUI, static () => UISys.Mgr.CloseWindow<T>());
    }
}
