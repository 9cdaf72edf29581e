namespace BattleCore;

/// <summary>How a wave uses the centre of its spawn positions.</summary>
public enum BornRecordMode
{
    None = 0,
    Record = 1, // saves it for later waves
    Reuse = 2, // uses the one that an earlier wave saved
    Project = 3, // stays on the middle line of a map that is open along one axis
}
