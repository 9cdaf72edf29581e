namespace BattleCore;

/// <summary>Whether something may appear at a place.</summary>
public enum BornType
{
    SECURITY_WAS_BORN = 1, // there
    RELOCATING_WAS_BORN = 2, // at another place that was found
    DELETE_WAS_RORN = 3, // not at all
}
