namespace BattleCore;

/// <summary>Who an actor fights for.</summary>
public enum ActorEntitySide
{
    SideNone = 0,

    /// <summary>The players with their pets, helpers and allies.</summary>
    SideAtk = 1,

    /// <summary>The hostile monsters.</summary>
    SideDef = 2,

    /// <summary>The first of sixteen sides for players against players.</summary>
    SidePvp1 = 3,
    SidePvpMax = 19,
    SideNpc = 20,
    SideCnt = 21,
}
