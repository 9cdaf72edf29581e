/*
 * Adds the goods to hand in to the common task sheet. An open task shows them with one of two
 * buttons: commit if the player has enough, else the one that leads to a source of the goods. A
 * complete task shows its rewards instead.
 */
using Engine;

namespace Q9Game;

/// <summary>Window of a task for which the player hands in items.</summary>
public sealed class JiangHuTaskCommitThingUI : JiangHuTaskSheet
{
    [Child] private CostRow m_goods;
    private Button m_btnGoToTask, m_btnCommit;
    private ZorText m_textCommit;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        // The base call wires the buttons for collecting the reward and for quick completion,
        // which would otherwise do nothing.
        base.BindMemberProperty();
        m_btnGoToTask.Clicked.Add(() => Task?.GoForGoods());
        m_btnCommit.Clicked.Add(() => JiangHuTaskNetMgr.Instance.OnCompleteJiangHuTaskReq(TaskId));
    }

    protected override void ShowTask(JiangHuTask task)
    {
        base.ShowTask(task);
        m_textCommit.Text = task.Cfg.BtnDesc;
        m_textAwardTitle.SetActive(task.IsComplete);
        m_rewards.Show(task.IsComplete);
        m_goods.Show(!task.IsComplete);
        m_goods.ShowCosts(task.Goods);
        m_btnCommit.SceneObject.SetActive(!task.IsComplete && task.Goods.IsMet);
        m_btnGoToTask.SceneObject.SetActive(!task.IsComplete && !task.Goods.IsMet);
    }
}
