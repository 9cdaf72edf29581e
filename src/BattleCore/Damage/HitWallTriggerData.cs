namespace BattleCore;

/// <summary>A hit on the scenery, as triggered skills receive it. The object is reused for the next hit.</summary>
public sealed class HitWallTriggerData
{
    public int shootId;
    public int wallLayer;
    public TSVector hitPos;
    public TSVector hitNormal;
    public TSVector hitInDir;
}
