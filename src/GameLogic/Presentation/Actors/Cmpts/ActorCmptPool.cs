using Engine;

namespace Q9Game;

/// <summary>Starts the actors' new components, once a frame.</summary>
public sealed class ActorCmptPool : BehaviourSingleton<ActorCmptPool>
{
    private readonly List<ActorCmpt> m_listStartCmpt = [];

    public T AllocCmpt<T>() where T : ActorCmpt, new()
    {
        var cmpt = new T();
        m_listStartCmpt.Add(cmpt);
        return cmpt;
    }

    /// <summary>One that goes before its first frame never starts.</summary>
    public void FreeCmpt(ActorCmpt cmpt)
    {
        if (cmpt.IsReleased) return;
        cmpt.Release();
        if (!cmpt.IsStarted) m_listStartCmpt.Remove(cmpt);
    }

    /// <summary>The latest first; those that are added by it start in the same pass.</summary>
    public override void Update()
    {
        while (m_listStartCmpt is [.., var cmpt])
        {
            m_listStartCmpt.RemoveAt(m_listStartCmpt.Count - 1);
            Guard.Run(cmpt, static cmpt => cmpt.CallStart());
        }
    }
}
