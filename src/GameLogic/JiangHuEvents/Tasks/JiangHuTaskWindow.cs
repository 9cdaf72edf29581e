/*
 * Looks its task up by ID on each access instead of keeping it, so Refresh fills in the task's
 * current state.
 */
namespace Q9Game;

/// <summary>A window about one task of the world map.</summary>
public abstract class JiangHuTaskWindow : UIWindow
{
    protected uint TaskId { get; private set; }

    protected JiangHuTask? Task => JiangHuTaskDataMgr.Instance.GetTask(TaskId);

    public void Init(uint taskID)
    {
        TaskId = taskID;
        Refresh();
    }

    protected abstract void Fill(JiangHuTask task);

    protected void Refresh()
    {
        // An unknown task leaves the window's content as it was.
        if (Task is { } task) Fill(task);
    }

    protected void CloseOn(int eventType) => AddUIEvent<uint>(eventType, taskID =>
    {
        if (taskID == TaskId) Close();
    });
}
