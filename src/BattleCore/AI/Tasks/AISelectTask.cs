namespace BattleCore;

/// <summary>Chooses one child when it is entered and ends with it.</summary>
public abstract class AISelectTask : AIBaseTask
{
    private AIBaseTask? m_current;

    protected bool HasChosen => m_current is not null;

    /// <summary>Returns the index of the child to run; -1 for none.</summary>
    protected abstract int Choose();

    protected override void OnEnter()
    {
        var index = Choose();
        m_current = index >= 0 && index < m_taskList.Count ? m_taskList[index] : null;
        m_current?.Enter();
    }

    protected override void OnUpdate()
    {
        if (m_current is { IsRunning: true })
            m_current.Update();
        else
            End();
    }
}
