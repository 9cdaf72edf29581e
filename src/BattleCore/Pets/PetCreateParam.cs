namespace BattleCore;

/// <summary>A pet that a player brings into the battle.</summary>
public sealed class PetCreateParam
{
    public int m_petID, m_quality, m_level;
    public int m_huanHuaId; // the skin it wears; 0: none
    public readonly ActorAttrData m_attrData = new();
}
