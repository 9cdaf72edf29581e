/*
 * Stores the ID of a task, not the task, and looks it up at each use, so a subclass draws current
 * data. Init sets the ID and calls Refresh, which hands the task to the subclass's ShowTask.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Base of the windows about one task of the world map.</summary>
public abstract class JiangHuTaskWindow : UIWindow
{
    protected uint TaskId { get; private set; }

    protected JiangHuTask? Task => JiangHuTaskDataMgr.Instance.GetTask(TaskId);

    public void Init(uint taskID)
    {
        TaskId = taskID;
        Refresh();
    }

    protected static void ShowCategory(JiangHuTask task, Image plate, ZorText name)
    {
        var isAdventure = task.Cfg.Category == (int)JiangHuTaskCategory.JHTASK_CATEGORY_QIYU;
        name.Text = G.R(isAdventure ? TextDefine.ID_LABEL_ENCOUNTER : TextDefine.ID_LABEL_MAP_TASK_DAILY);
        UICommonCfg.SetSprite(plate, isAdventure ? "img_jhrw_qyyz" : "img_jhrw_mryz");
    }

    protected abstract void ShowTask(JiangHuTask task);

    protected void Refresh()
    {
        // When the ID finds no task, ShowTask isn't called and the window keeps its content.
        if (Task is { } task)
            ShowTask(task);
    }

    protected void CloseOn(int eventType) => AddUIEvent<uint>(eventType, taskID =>
    {
        if (taskID == TaskId)
            Close();
    });
}
