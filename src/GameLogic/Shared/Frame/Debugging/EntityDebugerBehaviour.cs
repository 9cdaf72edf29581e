using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>A component's name and debug values.</summary>
public sealed record VisualEntityCmptDebugInfo(string m_name, List<VisualEntityCmptDebugKeyInfo> m_info);

/// <summary>A debug value and its name.</summary>
public sealed record VisualEntityCmptDebugKeyInfo(string m_name, string m_val);

/// <summary>Debug values of a simulated entity's components, shown by the <see cref="DebugInspector"/>.</summary>
public sealed class EntityDebugerBehaviour : Component
{
    public List<VisualEntityCmptDebugInfo> m_cmptInfo { get; } = [];

    /// <summary>Copies the values. Components that are already listed keep their order.</summary>
    public void UpdateData(EntityDebuger debugger)
    {
        foreach (var cmpt in debugger.m_listCmpt)
        {
            var copy = m_cmptInfo.Find(known => known.m_name == cmpt.m_name);
            if (copy is null)
                m_cmptInfo.Add(copy = new(cmpt.m_name, []));

            copy.m_info.Clear();
            copy.m_info.AddRange(cmpt.m_listKey.Select(static key => new VisualEntityCmptDebugKeyInfo(key.m_name, key.m_value)));
        }

        m_cmptInfo.RemoveAll(known => debugger.FindDebugCmpt(known.m_name) is null);
    }
}
