namespace BattleCore;

/// <summary>Which of the actors that the grid offers count.</summary>
internal static class ActorResultFilter
{
    public static bool Pass(ActorEntity actor, ActorEntitySideFilter side, ActorFlyFilterType fly)
    {
        if (ActorEntityHelper.IsDied(actor) || !side.IsMatch(actor.ActorEntitySide))
            return false;
        return fly == ActorFlyFilterType.eFilterNone || (fly == ActorFlyFilterType.eOnlyFly) == actor.ConfigData.m_isFly;
    }
}
