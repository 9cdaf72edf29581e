namespace BattleCore;

/// <summary>What a wave does with the place around which it appears.</summary>
public enum BornRecordMode
{
    None = 0,
    Record = 1, // for later waves
    Reuse = 2, // takes that of an earlier wave
    Project = 3, // stays in the middle of a map that is open along one axis
}
