/*
 * Fills the parts that the task windows share, and wires the buttons that collect the reward or
 * pay for quick completion. Windows that override BindMemberProperty or ShowTask call the base
 * version first, then set their own parts. The buttons only send requests; the window reacts to
 * the events that follow.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Base of the windows that describe a task, with its publisher and rewards. Their templates begin with a <c>TaskSheet</c>.</summary>
public abstract class JiangHuTaskSheet : JiangHuTaskWindow
{
    [Child] protected RewardRow m_rewards;
    protected ZorText m_textAwardTitle;
    private ZorText m_textTitle, m_textTaskType, m_textPublisherName, m_textDialog, m_textTaskDes;
    private Image m_imgTaskType, m_imgPublisher, m_imgIsFinish;
    private SceneObject m_tfTaskDesNode;
    private Button m_btnQuickFinish, m_btnGet;

    protected override void BindMemberProperty()
    {
        m_btnGet.Clicked.Add(() => JiangHuTaskNetMgr.Instance.OnDrawJiangHuTaskBootyReq(TaskId));
        m_btnQuickFinish.Clicked.Add(OnClickQuickFinish);
    }

    protected override void RegisterEvent()
    {
        // This also ends a quick completion, since its reply triggers the request for the reward,
        // whose reply raises this event.
        CloseOn(IJiangHuTaskUI_Event.OnGetTaskReward);
        AddUIEvent(IJiangHuTaskUI_Event.OnUpdateTask, Refresh);
        this.OnBelongingsChange(Refresh);
    }

    protected override void ShowTask(JiangHuTask task)
    {
        var cfg = task.Cfg;
        m_textTitle.Text = cfg.TaskName;
        m_textTaskDes.Text = cfg.TaskDesc;
        m_textDialog.Text = task.IsComplete ? cfg.FinishDialogue : cfg.PublishDialogue;
        ShowCategory(task, m_imgTaskType, m_textTaskType);
        UICommonCfg.SetSprite(m_imgIsFinish, task.DoneIcon);
        UICommonCfg.SetSprite(m_imgPublisher, task.Publisher?.DrawingResources);
        m_textPublisherName.Text = task.Publisher?.NpcName ?? "";
        m_tfTaskDesNode.SetActive(!string.IsNullOrEmpty(cfg.TaskDesc));
        m_rewards.ShowRewards(LevelRewards.OfBooty(cfg.TaskBootyID));
        // A currency type of 0 means that the task can't be completed for money. This button needs
        // an open task and the next one a complete task, so they don't appear together.
        m_btnQuickFinish.SceneObject.SetActive(!task.IsComplete && cfg.QuickCurrencyType != 0);
        m_btnGet.SceneObject.SetActive(task.CanDraw);
    }

    private void OnClickQuickFinish()
    {
        if (Task is not { Cfg: var cfg })
            return;

        // The price and the confirmed request use the same cfg, so the player pays for the task
        // that the question named.
        var question = G.R(TextDefine.ID_LABEL_MAP_TASK_QUICK_ASK, cfg.QuickCurrencyCnt, UICommonCfg.GetCurrencyName((CurrencyType)cfg.QuickCurrencyType));
        Question.Ask(TextDefine.ID_LABEL_COMM_TIP, question, () => JiangHuTaskNetMgr.Instance.OnQuickCompleteJiangHuTaskReq(cfg.TaskID));
    }
}
