using Engine;

namespace Q9Game;

/// <summary>Creates components of actors and starts them in the next frame.</summary>
public sealed class ActorCmptPool : BehaviourSingleton<ActorCmptPool>
{
    private readonly List<ActorCmpt> m_listStartCmpt = [];

    public T AllocCmpt<T>() where T : ActorCmpt, new()
    {
        var cmpt = new T();
        m_listStartCmpt.Add(cmpt);
        return cmpt;
    }

    /// <summary>Releases a component. If it hasn't started yet, it never does.</summary>
    public void FreeCmpt(ActorCmpt cmpt)
    {
        if (cmpt.IsReleased)
            return;

        cmpt.Release();
        if (!cmpt.IsStarted)
            m_listStartCmpt.Remove(cmpt);
    }

    /// <summary>Starts new components, the latest first. Those that are added meanwhile start in the same pass.</summary>
    public override void Update()
    {
        while (m_listStartCmpt is [.., var cmpt])
        {
            m_listStartCmpt.RemoveAt(m_listStartCmpt.Count - 1);
            Guard.Run(cmpt, static cmpt => cmpt.CallStart());
        }
    }
}
