namespace BattleCore;

/// <summary>Decides which actors from the grid a search returns.</summary>
internal static class ActorResultFilter
{
    public static bool IsWanted(ActorEntity actor, ActorEntitySideFilter side, ActorFlyFilterType fly)
    {
        if (ActorEntityHelper.IsDied(actor) || !side.IsMatch(actor.ActorEntitySide))
            return false;

        return fly == ActorFlyFilterType.eFilterNone || (fly == ActorFlyFilterType.eOnlyFly) == actor.ConfigData.m_isFly;
    }
}
