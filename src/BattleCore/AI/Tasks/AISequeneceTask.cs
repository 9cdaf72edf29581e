namespace BattleCore;

/// <summary>Runs its children one after the other, in a loop if the first parameter is set. Enters at most one per update.</summary>
public sealed class AISequeneceTask : AIBaseTask
{
    private int m_index;

    protected override void OnEnter() => m_index = 0;

    protected override void OnUpdate()
    {
        if (m_index >= m_taskList.Count && Param(0) != FP.Zero)
            m_index = 0;

        if (m_index >= m_taskList.Count)
        {
            End();
            return;
        }

        var task = m_taskList[m_index];
        if (task.IsRunning)
            task.Update();
        else
            task.Enter();

        if (!task.IsRunning)
            m_index++;
    }
}
