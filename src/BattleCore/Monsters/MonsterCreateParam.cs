namespace BattleCore;

/// <summary>A monster's settings from its wave or its map item, in addition to its table row.</summary>
public sealed class MonsterCreateParam
{
    public uint m_ownerActorID; // the player for whom it was created
    public uint m_monsterID;
    public uint m_wavePoolID, m_wavePoolGID; // pool and running number of its wave; nothing reads them
    public uint m_dropItemGroupID, m_dropItemCount; // 0: drops nothing
    public FP m_dropItemRatio; // probability of a drop, 0 to 1
    public FP m_lifeTIme; // seconds; 0: unlimited
    public FP m_outDisByPlayer; // moves the monster when it is this much farther from all players than its spawn position was
    public uint m_moveBornPosID; // where it is moved to; 0: nowhere
    public FP m_atkAddRate, m_hpAddRate; // factors; used only if both are set
    public FP m_damageReduceRate; // factor on its damage reduction
    public TSVector m_bronCentrPos; // centre of the wave's spawn area
    public uint m_destructibleId; // id of the map item that it represents
}
