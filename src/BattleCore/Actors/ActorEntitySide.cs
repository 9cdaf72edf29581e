namespace BattleCore;

/// <summary>The side that an actor fights for.</summary>
public enum ActorEntitySide
{
    SideNone = 0,

    /// <summary>Players with their pets, helpers and allies.</summary>
    SideAtk = 1,

    /// <summary>Hostile monsters.</summary>
    SideDef = 2,

    /// <summary>First of the 16 PvP sides.</summary>
    SidePvp1 = 3,
    /// <summary>One above the last PvP side.</summary>
    SidePvpMax = 19,
    SideNpc = 20,
    SideCnt = 21,
}
