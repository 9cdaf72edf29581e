namespace BattleCore;

public enum ActorFlyFilterType
{
    eFilterNone,
    eOnlyFly,
    eOnlyWalk,
}
