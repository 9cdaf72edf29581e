using ZorGame;

namespace BattleCore;

/// <summary>An actor's components, at most one of each class.</summary>
public abstract partial class ActorEntity
{
    /// <summary>In the order in which they were added, which is also the order of their updates.</summary>
    private readonly List<ActorEntityCmpt> m_listCmpt = [];
    private readonly Dictionary<Type, ActorEntityCmpt> m_mapCmpt = [];

    /// <summary>Adds a component, or returns the existing one. Null when the actor is destroyed or being destroyed.</summary>
    public T? AddCmpt<T>() where T : ActorEntityCmpt, new()
    {
        if (IsDestroyed || m_isDestroyAlling)
        {
            BLogger.EditorFatal("Actor is destoryed, cant add component: {0}, IsDestrying[{1}]", typeof(T).FullName, m_isDestroyAlling);
            return null;
        }

        if (GetCmpt<T>() is { } existing)
            return existing;

        var cmpt = new T();
        cmpt.BeforeAddToActor(this);
        m_listCmpt.Add(cmpt);
        m_mapCmpt.Add(typeof(T), cmpt);
        if (visual is not null)
            cmpt.OnVisualReady();

        return cmpt;
    }

    public T? GetCmpt<T>() where T : ActorEntityCmpt => m_mapCmpt.GetValueOrDefault(typeof(T)) as T;

    // Components may add others while they run, so iterate by index.
    public void CallFixedUpdate(FP deltaTime)
    {
        for (var i = 0; i < m_listCmpt.Count; i++)
            m_listCmpt[i].CallFixedUpdate(deltaTime);
    }

    public void CallJobUpdate(FP deltaTime)
    {
        for (var i = 0; i < m_listCmpt.Count; i++)
            m_listCmpt[i].CallJobUpdate(deltaTime);
    }

    private void VisualReady()
    {
        for (var i = 0; i < m_listCmpt.Count; i++)
            m_listCmpt[i].OnVisualReady();
    }

    /// <summary>Destroys the components in reverse order.</summary>
    private void DestroyAllCmpt()
    {
        for (var i = m_listCmpt.Count - 1; i >= 0; i--)
            m_listCmpt[i].Destroy();

        m_listCmpt.Clear();
        m_mapCmpt.Clear();
    }
}
