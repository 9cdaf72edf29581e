/*
 * Shows the current task from BeginnerGuideDataMgr and offers either to claim its reward or to go
 * where it is done. The window stores no task itself: Refresh reads it on creation and whenever
 * new progress arrives. It closes when HideGuideTaskBtn reports that the last reward was claimed.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The beginner's current task, with its reward and a button that leads to it.</summary>
public sealed class GuideTaskUI : UIWindow
{
    /// <summary>Task and progress that are reported to the statistics in Vietnam.</summary>
    private const int c_reportedTask = 110103, c_reportedProgress = 1011;

    private ZorText m_textTaskTitle, m_textTaskDes;
    private Button m_btnReceive, m_btnGoToTask;
    [Child] private RewardRow m_rewards;

    private static BeginnerGuideDataMgr Data => BeginnerGuideDataMgr.Instance;

    public override bool NeedBlur() => true;

    protected override void BindMemberProperty()
    {
        m_btnReceive.Clicked.Add(ClaimReward);
        m_btnGoToTask.Clicked.Add(GoToTask);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IGuideTaskUI_Event.RefreshGuideTaskData, Refresh);
        AddUIEvent<bool>(IGuideTaskUI_Event.HideGuideTaskBtn, isHide =>
        {
            if (isHide)
                Close();
        });
    }

    protected override void OnCreate() => Refresh();

    private static void ClaimReward()
    {
        if (Data.GetCurGuideTaskData is not { } data)
            return;

        // Compares the real progress, not ShownProgress. The claim below is sent whether or not
        // this is reported.
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.VN && data is { TaskID: c_reportedTask, CurProgress: c_reportedProgress })
            DealMessageUtil.Instance.DealMessageFuc("Q9VNCustomEvents");

        BeginnerGuideNetMgr.Instance.NewGuideTaskRewardReq(data.TaskID);
    }

    private void Refresh()
    {
        // Set before the check for a task, so the buttons are right even without one. One of the
        // two is always visible.
        m_btnReceive.SceneObject.SetActive(Data.CheckTaskAwardIsHave());
        m_btnGoToTask.SceneObject.SetActive(!Data.CheckTaskAwardIsHave());
        // Null without progress data, or if the task list has no entry with its ID. The old texts
        // then stay.
        if (Data.CurTask is not { } task)
            return;

        // Goes by the completion time, because the shown number of a completed task can come from
        // the task list and needn't match the goal.
        var color = Data.GetCurGuideTaskData is { CompleteTime: not 0 } ? "16A35C" : "E53B1F";
        m_textTaskTitle.Text = task.TaskName;
        m_textTaskDes.Text = $"{task.TaskDesc}(<color=#{color}>{Data.ShownProgress}/{task.ProgressMax}</color>)";
        m_rewards.ShowRewards(task.BootyAwardList);
    }

    private void GoToTask()
    {
        if (Data.CurTask is not { } task)
            return;

        // A task without a known way only closes the window. If the function is still locked, the
        // check shows a tip and the window stays open.
        if (ItemConfigMgr.Instance.GetGetGoodsWayConfig((uint)task.TaskJump) is not { } way)
            Close();
        else if (FuncOpenMgr.Instance.CheckFuncOpen((FuncType)way.FuncID, showTips: true))
            UIJumpMsg.Instance.TaskJumpUI(way.ParameterList);
    }
}
