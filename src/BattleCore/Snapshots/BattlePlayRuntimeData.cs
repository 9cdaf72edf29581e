namespace BattleCore;

/// <summary>One player's state at the end of a battle.</summary>
public sealed class BattlePlayRuntimeData
{
    public ulong m_roleID;
    public uint m_actorID;
    public int m_HP;
    public FP m_MP;
    public int m_autoReliveNum;
    public int m_totalReliveNum;
    public int Shield;
    public int NoDeathCount;
    public int InvincibleDeathNum;
    public int TotalInvincibleDeathNum;
    public int m_maxDamageCount;
    public int m_damage;
    public ulong m_gold;
    public ulong m_killMonsterNum;
    public int TotalUseZhaoShiNum;
}
