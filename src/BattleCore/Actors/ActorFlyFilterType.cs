namespace BattleCore;

/// <summary>Which actors a search finds: all, only flying ones, or only those on the ground.</summary>
public enum ActorFlyFilterType
{
    eFilterNone,
    eOnlyFly,
    eOnlyWalk,
}
