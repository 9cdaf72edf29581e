using Engine;

namespace Q9Game;

/// <summary>A component's name and debug values.</summary>
public sealed record ActorCmptDebugInfo(string m_name, List<ActorCmptDebugKeyInfo> m_info);

/// <summary>A debug value and its name.</summary>
public sealed record ActorCmptDebugKeyInfo(string m_name, string val);

/// <summary>Debug values of an actor's components, shown by the <see cref="DebugInspector"/>.</summary>
public sealed class ActorDebugerBehaviour : Component
{
    public List<ActorCmptDebugInfo> m_cmptInfo { get; } = [];

    public ActorCmptDebugInfo AddDebugCmpt(string cmptName)
    {
        if (m_cmptInfo.Find(cmpt => cmpt.m_name == cmptName) is { } known)
            return known;

        m_cmptInfo.Add(new(cmptName, []));
        return m_cmptInfo[^1];
    }

    public void RmvDebugCmpt(string cmptName) => m_cmptInfo.RemoveAll(cmpt => cmpt.m_name == cmptName);

    public void SetDebugInfo(string cmptName, string key, string val)
    {
        var keys = AddDebugCmpt(cmptName).m_info;
        var at = keys.FindIndex(known => known.m_name == key);
        if (at < 0)
            keys.Add(new(key, val));
        else
            keys[at] = new(key, val);
    }
}
