namespace Q9Game;

/// <summary>The components of an actor's view.</summary>
public abstract partial class GameActor
{
    private readonly List<ActorCmpt> m_listCmpt = [];
    private readonly Dictionary<Type, ActorCmpt> m_mapCmpt = [];
    private bool m_isDestroyAlling;

    /// <summary>Returns the component of a type, and creates it if there is none yet.</summary>
    /// <returns>Null when the actor is being destroyed.</returns>
    public T? AddCmpt<T>() where T : ActorCmpt, new()
    {
        if (IsDestroyed || m_isDestroyAlling)
        {
            DLogger.EditorFatal("Actor is destoryed, cant add component: {0}, IsDestrying[{1}]", typeof(T).FullName, m_isDestroyAlling);
            return null;
        }

        if (GetCmpt<T>() is { } known)
            return known;

        var cmpt = ActorCmptPool.Instance.AllocCmpt<T>();
        cmpt.BeforeAddToActor(this);
        m_listCmpt.Add(cmpt);
        m_mapCmpt.Add(typeof(T), cmpt);
        return cmpt;
    }

    /// <summary>Finds a component by the type with which it was added, not by a base class.</summary>
    public T? GetCmpt<T>() where T : ActorCmpt => (T?)m_mapCmpt.GetValueOrDefault(typeof(T));

    public void RemoveCmpt<T>() where T : ActorCmpt
    {
        if (m_isDestroyAlling || GetCmpt<T>() is not { } cmpt)
            return;

        cmpt.BeforeDestroy();
        Event.RemoveAllListenerByOwner(cmpt);
        EntityEvent.RemoveAllListenerByOwner(cmpt);
        m_mapCmpt.Remove(typeof(T));
        m_listCmpt.Remove(cmpt);
        ActorCmptPool.Instance.FreeCmpt(cmpt);
    }

    /// <summary>Destroys all components, the last added first.</summary>
    private void DestroyAllCmpt()
    {
        m_isDestroyAlling = true;
        for (var i = m_listCmpt.Count - 1; i >= 0; i--)
            Engine.Guard.Run(m_listCmpt[i], static cmpt => cmpt.BeforeDestroy());

        for (var i = m_listCmpt.Count - 1; i >= 0; i--)
            ActorCmptPool.Instance.FreeCmpt(m_listCmpt[i]);

        m_listCmpt.Clear();
        m_mapCmpt.Clear();
    }
}
