using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>Runs work that is spread over frames.</summary>
public sealed class CoroutineMgr : Singleton<CoroutineMgr>
{
    private CoroutineBehaviour? m_behaviour;

    /// <summary>Runs until it is done or stopped, whatever scene is loaded.</summary>
    public GameCoroutine StartGlobalCoroutine(string name, IEnumerator routine) => Start(name, routine, GetDefaultBehaviour(null));

    /// <summary>Ends with <paramref name="bindGo"/> at the latest.</summary>
    public GameCoroutine? StartCoroutine(string name, IEnumerator routine, SceneObject? bindGo)
    {
        if (bindGo != null) return Start(name, routine, GetDefaultBehaviour(bindGo));
        DLogger.EditorFatal("StartCoroutine {0} failed, BindGo is null", name);
        return null;
    }

    /// <summary>Harmless when the routine has ended or its host is gone.</summary>
    public void StopCoroutine(GameCoroutine cort)
    {
        cort.m_cort?.Stop();
        cort.m_cort = null;
    }

    /// <param name="bindGo">None for the host that all global routines share.</param>
    public CoroutineBehaviour GetDefaultBehaviour(SceneObject? bindGo)
    {
        if (bindGo != null) return bindGo.GetOrAdd<CoroutineBehaviour>();
        if (m_behaviour.OrNull() is { } shared) return shared;
        var host = new SceneObject(nameof(CoroutineMgr));
        host.Keep();
        return m_behaviour = host.Add<CoroutineBehaviour>();
    }

    private static GameCoroutine Start(string name, IEnumerator routine, CoroutineBehaviour host) => new(name, host.StartRoutine(routine, name));
}
