/*
 * Builds the task list once, on creation, and from then on refreshes just the state of its items.
 * That happens when task data changes and on a loop timer, which lets a running task progress and
 * finish on screen without an event.
 */
namespace Q9Game;

/// <summary>Lists the sect's tasks. One runs at a time, also while the player is offline.</summary>
public sealed class MenPaiTaskUI : MenPaiWindow
{
    [Child] private UILoopListViewWidget<MenPaiTaskUIItem> m_list;
    private ZorText m_textOffice;
    private GameTimer? m_gameTimer;

    protected override void RegisterEvent() => AddUIEvent(IMenPaiLogic_Event.OnMenPaiTaskDataChange, RefreshState);

    protected override void OnCreate()
    {
        var tasks = Cfg.GetMenPaiTaskCfgs(Data.GetCurMenPaiId());
        m_list.SetItems(tasks.Count, (item, i) => item.InitItem(tasks[i]));
        m_textOffice.Text = G.R(TextDefine.ID_LABEL_MENPAI_CUR_JOB, Data.GetCurOfficeCfg()?.OfficeName ?? "");
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, nameof(MenPaiTaskUI), 1, RefreshState);
    }

    /// <summary>
    /// The timer must end with the window, or it would go on calling RefreshState on a destroyed
    /// list.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    private void RefreshState() => m_list.GetItemList().ForEach(static item => item.RefreshState());
}
