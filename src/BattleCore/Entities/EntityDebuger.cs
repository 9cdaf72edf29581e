namespace BattleCore;

/// <summary>Data for the host's entity inspector, set by the host.</summary>
public sealed class EntityDebuger
{
    public List<EntityCmptDebugInfo> m_listCmpt { get; } = [];

    public EntityCmptDebugInfo? FindDebugCmpt(string cmptName) => m_listCmpt.Find(cmpt => cmpt.m_name == cmptName);
}

public sealed record EntityCmptDebugInfo(string m_name, List<EntityCmptDebugKeyInfo> m_listKey);

public sealed record EntityCmptDebugKeyInfo(string m_name, string m_value);
