namespace BattleCore;

/// <summary>A machine on a building place. When it is destroyed, the place remains occupied until a player clears it.</summary>
public sealed class GodTreeShenJiData(NpcEntity entity)
{
    public uint ID; // of the machine; for one that the level offers, of the refit
    public uint RefitID;
    public uint StrongLv = 1;
    public uint MaxStrongLv = 1;
    public uint AllCostMoney; // total ore spent on it
    public bool IsFormSys; // offered by the level, not the player's own
    public uint FatherActorId; // the player who built it

    /// <summary>Replaced by a new entity at each upgrade.</summary>
    public NpcEntity Entity { get; set; } = entity;
}
