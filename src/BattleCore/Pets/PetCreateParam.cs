namespace BattleCore;

/// <summary>Parameters of a player's pet.</summary>
public sealed class PetCreateParam
{
    public int m_petID, m_quality, m_level;
    public int m_huanHuaId; // skin
    public readonly ActorAttrData m_attrData = new();
}
