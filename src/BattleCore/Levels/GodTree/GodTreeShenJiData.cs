namespace BattleCore;

/// <summary>A machine that stands on a building place. When it falls, its place stays taken until it is cleared.</summary>
public sealed class GodTreeShenJiData(NpcEntity entity)
{
    public uint ID;
    public uint RefitID;
    public uint StrongLv = 1;
    public uint MaxStrongLv = 1;
    public uint AllCostMoney; // ore for building and strengthening it
    public bool IsFormSys; // one that the level offers, not the player's own
    public uint FatherActorId; // who built it

    /// <summary>Another one after each strengthening.</summary>
    public NpcEntity Entity { get; set; } = entity;
}
