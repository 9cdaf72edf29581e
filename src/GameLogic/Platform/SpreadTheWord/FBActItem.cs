/*
 * Shows one task of the social activity with its progress, reward and the button that fits its
 * state. FBActUI calls Init when the list of tasks changes; later progress reaches the row through
 * its own RefreshFBActUI listener. The buttons act on the entry stored by Init.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A task with its reward and a button to its page. A claimed one is hidden when the window opens again.</summary>
public sealed class FBActItem : UIWindowWidget
{
    [Child] private RewardRow m_rewards;
    private ZorText m_textTitle;
    private Button m_btnGoTo, m_btnGet;
    private SceneObject m_goReceived;
    private CSFbActConfigEntry? m_entry;

    private static FBActDataMgr Data => FBActDataMgr.Instance;

    public void Init(CSFbActConfigEntry entry)
    {
        m_entry = entry;
        // Decided only here and not in Refresh, so a row claimed while the window is open stays
        // visible with its mark.
        Show(!Data.HasTaskRecved(entry.TaskID));
        Refresh();
    }

    protected override void BindMemberProperty()
    {
        m_btnGoTo.Clicked.Add(() => Data.GoToFBPage(m_entry!));
        m_btnGet.Clicked.Add(() => FBActNetMgr.Instance.ReqFBActGetAward(m_entry!.TaskID));
    }

    protected override void RegisterEvent() => AddUIEvent(IFBActUI_Event.RefreshFBActUI, Refresh);

    private void Refresh()
    {
        // The event can arrive before Init has given the row a task.
        if (m_entry is not { } entry)
            return;

        var count = Data.GetTaskDataEntry(entry.TaskID)?.TaskCnt ?? 0;
        // Here isDone means claimable, so it is false again once the reward is taken. With 3
        // needed, a count of 2 shows the button to the page, 3 the claim button, and a claimed
        // task only the mark.
        var (isTaken, isDone) = (Data.HasTaskRecved(entry.TaskID), Data.CheckCanTaskGetAward(entry.TaskID, entry.TaskMaxCnt));
        var progress = count < entry.TaskMaxCnt ? TextDefine.ID_LABEL_FB_UNCOMPLETED : TextDefine.ID_LABEL_FB_COMPLETED;
        m_textTitle.Text = entry.TaskDesc + G.R(progress, count, entry.TaskMaxCnt);
        m_rewards.ShowRewards(entry.TaskBooty, isTaken);
        m_btnGet.SceneObject.SetActive(isDone);
        m_btnGoTo.SceneObject.SetActive(!isDone && !isTaken);
        m_goReceived.SetActive(isTaken);
    }
}
