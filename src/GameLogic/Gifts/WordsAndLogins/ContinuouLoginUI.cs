using ResDef;

namespace Q9Game;

/// <summary>Rewards for each day on which the player logs in during the festival.</summary>
public sealed class ContinuouLoginUI() : TierPage(ActivityType.ACTIVITY_TYPE_FESTIVAL_SIGN)
{
    protected override int[] Events => [IWelfareUI_Event.UpdataFestivalSignData];

    protected override IEnumerable<Tier> Tiers =>
        from day in Data.FestivalSignActCfgList
        orderby day.Days
        select new Tier(day.Title, day.BootyAwardList, Tier.StateOf(Data.GetFestivalSignStateByDay(day.Days)), () => Net.SendFestivalSignActSignReq(day.Days));
}
