using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>Starts and stops coroutines.</summary>
public sealed class CoroutineMgr : Singleton<CoroutineMgr>
{
    private CoroutineBehaviour? m_behaviour;

    /// <summary>Starts a coroutine that isn't bound to a scene.</summary>
    public GameCoroutine StartGlobalCoroutine(string name, IEnumerator routine) => Start(name, routine, GetDefaultBehaviour(null));

    /// <summary>Starts a coroutine that ends when <paramref name="bindGo"/> is destroyed.</summary>
    public GameCoroutine? StartCoroutine(string name, IEnumerator routine, SceneObject? bindGo)
    {
        if (bindGo != null)
            return Start(name, routine, GetDefaultBehaviour(bindGo));

        DLogger.EditorFatal("StartCoroutine {0} failed, BindGo is null", name);
        return null;
    }

    /// <summary>Stops a coroutine. Does nothing if it has already ended.</summary>
    public void StopCoroutine(GameCoroutine cort)
    {
        cort.m_cort?.Stop();
        cort.m_cort = null;
    }

    /// <summary>Returns the component that runs coroutines, which is added if it is missing.</summary>
    /// <param name="bindGo">The object to run coroutines on; null for the shared one.</param>
    public CoroutineBehaviour GetDefaultBehaviour(SceneObject? bindGo)
    {
        if (bindGo != null)
            return bindGo.GetOrAdd<CoroutineBehaviour>();

        if (m_behaviour.OrNull() is { } shared)
            return shared;

        var host = new SceneObject(nameof(CoroutineMgr));
        host.KeepAcrossScenes();
        return m_behaviour = host.Add<CoroutineBehaviour>();
    }

    private static GameCoroutine Start(string name, IEnumerator routine, CoroutineBehaviour host) => new(name, host.StartRoutine(routine, name));
}
