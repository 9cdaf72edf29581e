using Engine;

namespace Q9Game;

/// <summary>Handle of a running coroutine, for <see cref="CoroutineMgr.StopCoroutine"/>.</summary>
public sealed class GameCoroutine(string name, Routine cort)
{
    public readonly string m_name = name;
    public Routine? m_cort = cort;
}
