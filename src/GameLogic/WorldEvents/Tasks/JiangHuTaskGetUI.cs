using Engine;

namespace Q9Game;

/// <summary>Window of an open task, with a button that leads to its target.</summary>
public sealed class JiangHuTaskGetUI : JiangHuTaskSheet
{
    private Button m_btnGoToTask;
    private ZorText m_textGoToTask;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnGoToTask.Clicked.Add(() => Task?.GoToTarget());
    }

    protected override void ShowTask(JiangHuTask task)
    {
        base.ShowTask(task);
        m_textGoToTask.Text = task.Cfg.BtnDesc;
        m_btnGoToTask.SceneObject.SetActive(!task.IsComplete);
    }
}
