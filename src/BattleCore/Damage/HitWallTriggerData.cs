namespace BattleCore;

/// <summary>A hit on the scenery, as triggered skills hear of it. The record is used again for the next one.</summary>
public sealed class HitWallTriggerData
{
    public int shootId;
    public int wallLayer;
    public TSVector hitPos;
    public TSVector hitNormal;
    public TSVector hitInDir;
}
