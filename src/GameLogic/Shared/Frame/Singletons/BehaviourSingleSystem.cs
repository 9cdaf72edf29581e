using Engine;

namespace Q9Game;

/// <summary>Starts and updates the behaviour singletons, before nearly all other logic systems.</summary>
public sealed class BehaviourSingleSystem : BaseLogicSys<BehaviourSingleSystem>
{
    private readonly List<BaseBehaviourSingleton> m_listInst = [], m_listStart = [], m_listUpdate = [], m_listLateUpdate = [];

    public void RegSingleton(BaseBehaviourSingleton inst)
    {
        DLogger.Assert(!m_listInst.Contains(inst));
        m_listInst.Add(inst);
        m_listStart.Add(inst);
    }

    public override void OnUpdate()
    {
        StartPending();
        InvokeAll(m_listUpdate, static inst => inst.Update());
    }

    public override void OnLateUpdate() => InvokeAll(m_listLateUpdate, static inst => inst.LateUpdate());

    /// <summary>Starts the new singletons.</summary>
    private void StartPending()
    {
        // A Start method may create another singleton, which is then started in the same loop.
        for (var i = 0; i < m_listStart.Count; i++)
        {
            var inst = m_listStart[i];
            inst.m_isStart = true;
            Guard.Run(inst, static inst => inst.Start());
            m_listUpdate.Add(inst);
            if (inst.IsHaveLateUpdate())
                m_listLateUpdate.Add(inst);
        }

        m_listStart.Clear();
    }

    private static void InvokeAll(List<BaseBehaviourSingleton> list, Action<BaseBehaviourSingleton> call)
    {
        var count = list.Count;
        for (var i = 0; i < count; i++)
            Guard.Run(list[i], call);
    }
}
