/*
 * Shows one task and handles its start and its claim. InitItem stores the task and fills in the
 * fixed texts and rewards, then calls RefreshState, which the window also calls by itself to
 * update the buttons and the time bar. Starting depends on the office level and on whatever task
 * is running, which may be another one than this.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A task of the sect: its condition, duration and rewards, and the buttons that start it and claim them.</summary>
public sealed class MenPaiTaskUIItem : UILoopItemWidget
{
    [Child] private RewardRow m_rewards;
    [Child] private MenPaiTimeBar m_progress;
    private ZorText m_textName, m_textDesc, m_textOfficeLv, m_textTime;
    private Button m_btnStart, m_btnGet;
    private SceneObject m_goHaveXiaKeXing;
    private MenPaiTaskConfig m_cfgCache = new();

    private static MenPaiDataMgr Data => MenPaiDataMgr.Instance;

    private bool IsAllowed => Data.GetCurMenPaiOfficeLv() >= m_cfgCache.MinOffice;

    public void InitItem(MenPaiTaskConfig task)
    {
        m_cfgCache = task;
        m_textName.Text = task.TaskName;
        m_textDesc.Text = task.Desc;
        var office = MenPaiCfgMgr.Instance.GetOfficeName(task.MenPaiID, task.MinOffice);
        var officeColor = IsAllowed ? TextDefine.ID_COLOR_MENPAI_TASK_LV_ENOUGH : TextDefine.ID_COLOR_MENPAI_TASK_LV_NOT_ENOUGH;
        m_textOfficeLv.Text = G.R(TextDefine.ID_LABEL_MENPAI_JOB_REQUIRE, G.R(officeColor, office));
        // TaskTime is in seconds, so 7200 gives 2 hours.
        var hours = G.R(TextDefine.ID_LABEL_COMM_HOUR2, task.TaskTime / TimeSpan.SecondsPerHour);
        m_textTime.Text = G.R(TextDefine.ID_LABEL_MENPAI_TIME_CONSUME, G.R(TextDefine.ID_COLOR_MENPAI_TASK_LV_ENOUGH, hours));
        m_rewards.ShowRewards(GetRewards(task));
        m_goHaveXiaKeXing.SetActive(XiaKeXingDataMgr.Instance.HaveBuyXiaKeLing());
        RefreshState();
    }

    public void RefreshState()
    {
        // One of three is visible: the start button if this task isn't running, the time bar while
        // it runs, the claim button once it is complete. IsTaskComplete takes no id, so it counts
        // here only together with isDoing.
        var isDoing = Data.IsDoingTask(m_cfgCache.TaskID);
        m_btnStart.SceneObject.SetActive(!isDoing);
        m_btnGet.SceneObject.SetActive(isDoing && Data.IsTaskComplete());
        m_progress.Show(isDoing && !Data.IsTaskComplete());
        if (isDoing)
            m_progress.ShowTime(Data.GetTaskStartTime(m_cfgCache.TaskID), m_cfgCache.TaskTime);
    }

    protected override void BindMemberProperty()
    {
        m_btnStart.Clicked.Add(OnClickStartBtn);
        m_btnGet.Clicked.Add(() => MenPaiNetMsgMgr.Instance.MenPaiFinishTaskReq(m_cfgCache.TaskID));
    }

    /// <summary>The task's rewards, with the bonus of the player's privilege.</summary>
    private static CSBootyAwardList GetRewards(MenPaiTaskConfig task)
    {
        var rewards = LevelRewards.OfBooty(task.BootyID);
        var bonus = PrivilegeDataMgr.Instance.GetPrivilegeFloatVal(PrivilegeType.PRIVILEGE_MENPAI_TASK, out var hasIt);
        if (!hasIt)
            return rewards;

        // The cast drops the fraction: with a bonus of 0.25, 10 pieces become 12, and 1 stays 1.
        foreach (var award in rewards.Awards())
            award.AwardItemCnt = (int)(award.AwardItemCnt * (1 + bonus));

        return rewards;
    }

    private void OnClickStartBtn()
    {
        // Start may run later, after an answer or a confirmation. The local copy makes it start
        // the task that was clicked, even if InitItem has given this item another one by then.
        var id = m_cfgCache.TaskID;
        // The order matters. A level too low stops everything, and with no running task the start
        // is requested at once. A complete task is claimed first, with Start handed on to follow
        // it. An unfinished one would be broken off, so the player is asked before.
        if (!IsAllowed)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_TASK_LV_NOT_ENOUGH);
        else if (Data.GetDoingTaskId() == 0)
            Start();
        else if (Data.IsTaskComplete())
            MenPaiNetMsgMgr.Instance.MenPaiFinishTaskReq(Data.GetDoingTaskId(), Start);
        else
            MenPaiSys.AskToConfirm(G.R(TextDefine.ID_LABEL_MENPAI_TASK_BREAK_TASK), Start);

        void Start() => MenPaiNetMsgMgr.Instance.MenPaiStartTaskReq(id);
    }
}
