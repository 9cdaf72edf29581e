/*
 * Draws the current task of JiangHuTaskDataMgr and keeps no copy of it. Refresh sets the texts,
 * the icon and the visibility of both buttons, once on creation and again when the task list or
 * the open functions change. A tap looks the task up anew, so it acts on the one that is current
 * at that moment. Folding is separate state, which Refresh leaves alone.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the current task at the edge of the world map. A tap walks the hero to its publisher.</summary>
public sealed class JiangHuNavigationWidget : UIWindowWidget
{
    private const float c_foldTime = 0.15f;

    private Button m_btnTask, m_btnFold;
    private ZorText m_textTaskNum, m_textTaskDes;
    private Image m_imgTaskIsDown;
    private bool m_isFolded;

    private static JiangHuTaskDataMgr Tasks => JiangHuTaskDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnTask.Clicked.Add(static () => Tasks.CurTask?.GoToPublisher());
        m_btnFold.Clicked.Add(() =>
        {
            m_isFolded = !m_isFolded;
            Tweens.Scale(m_btnTask.Transform, new(m_isFolded ? 0 : 1, 1, 1), c_foldTime);
        });
    }

    protected override void RegisterEvent() => WatchUIEvents(Refresh, IJiangHuTaskUI_Event.OnUpdateTask, IFuncOpenLogic_Event.OnFuncOpenDataChange);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var task = FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU_TASK) ? Tasks.CurTask : null;
        m_btnTask.SceneObject.SetActive(task is not null);
        m_btnFold.SceneObject.SetActive(task is not null);
        if (task is null)
            return;

        // The position comes from the task's entry and the total from the length of the list:
        // order 2 among 5 tasks gives "name (2/5)".
        m_textTaskNum.Text = $"{task.Cfg.TaskName} ({task.Entry.TaskOrder}/{Tasks.TaskTotalNum})";
        m_textTaskDes.Text = task.Cfg.TaskDesc;
        UICommonCfg.SetSprite(m_imgTaskIsDown, task.DoneIcon);
    }
}
