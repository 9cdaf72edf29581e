/*
 * Shows the current task's name and progress, and opens GuideTaskUI when tapped. The panel is
 * visible only if the function is unlocked, its activity is open and there is a task. Each watched
 * event runs the same Refresh, which works everything out anew from the managers.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Panel on the home screen with the beginner's current task.</summary>
public sealed class MainLvPageGuideTaskBtn : UIEventItem<MainLvPageGuideTaskBtn>
{
    private ZorText m_textTaskDes, m_textTaskProgress;
    private SceneObject m_itemGuideTaskRedNode;

    private static BeginnerGuideDataMgr Data => BeginnerGuideDataMgr.Instance;

    protected override void BindMemberProperty() => BindClickEvent(static _ =>
    {
        if (Data.IsTodayFirstClick())
            BeginnerGuideNetMgr.Instance.NewGuideTaskClickReq();

        UISys.Mgr.ShowWindowAsync<GuideTaskUI>();
    });

    protected override void RegisterEvent() => WatchUIEvents(
        Refresh, IGuideTaskUI_Event.RefreshGuideTaskData, IGuideTaskUI_Event.HideGuideTaskBtn, IGuideTaskUI_Event.RefreshRed,
        IFuncOpenLogic_Event.OnFuncOpenDataChange, ICommUI_Event.OnActivityOpenChg);

    protected override void OnFirstVisible() => Refresh();

    private void Refresh()
    {
        var isOn = FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_NEW_GUIDE_TASK)
            && ActivityDataMgr.Instance.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_NEW_GUIDE_TASK);
        // Comes before the return below, so that the panel also hides once the tasks are cleared.
        Show(isOn && Data.CurTask is not null);
        if (Data.CurTask is not { } task)
            return;

        var isDone = Data.GetCurGuideTaskData is { CompleteTime: not 0 };
        m_textTaskDes.Text = task.TaskName;
        m_textTaskProgress.Text = G.R(isDone ? "{0}/{1}" : "<color=#fb5156>{0}</color>/{1}", Data.ShownProgress, task.ProgressMax);
        // A claimable reward lights the dot regardless of taps. Otherwise it shows until the first
        // tap: IsTodayFirstClick stays true until the server sends the task again, so Clicked puts
        // the dot out in the meantime.
        m_itemGuideTaskRedNode.SetActive(Data.CheckTaskAwardIsHave() || (Data.IsTodayFirstClick() && !Data.Clicked));
    }
}
