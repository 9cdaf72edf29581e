namespace BattleCore;

/// <summary>Result of checking a spawn position.</summary>
public enum BornType
{
    SECURITY_WAS_BORN = 1, // at this position
    RELOCATING_WAS_BORN = 2, // at another position that was found
    DELETE_WAS_RORN = 3, // not at all
}
