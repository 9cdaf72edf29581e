namespace BattleCore;

/// <summary>What a wave or a level item gives a monster beyond its table row.</summary>
public sealed class MonsterCreateParam
{
    public uint m_ownerActorID; // the player it came for
    public uint m_monsterID;
    public uint m_wavePoolID, m_wavePoolGID;
    public uint m_dropItemGroupID, m_dropItemCount; // 0: drops nothing
    public FP m_dropItemRatio; // a fraction
    public FP m_lifeTIme; // seconds; 0: for good
    public FP m_outDisByPlayer; // farther behind the players than this it is moved
    public uint m_moveBornPosID; // to there; 0: nowhere
    public FP m_atkAddRate, m_hpAddRate; // factors; they count only together
    public FP m_damageReduceRate;
    public TSVector m_bronCentrPos;
    public uint m_destructibleId; // the map item that it is; 0: none
}
