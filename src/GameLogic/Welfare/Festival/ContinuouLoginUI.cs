using ResDef;

namespace Q9Game;

/// <summary>A reward for each day of the festival on which the player comes.</summary>
public sealed class ContinuouLoginUI() : TierPage(ActivityType.ACTIVITY_TYPE_FESTIVAL_SIGN)
{
    protected override int[] Events => [IWelfareUI_Event.UpdataFestivalSignData];

    protected override IEnumerable<Tier> Tiers =>
        from day in Data.FestivalSignActCfgList
        orderby day.Days
        select new Tier(day.Title, day.BootyAwardList, Tier.StateOf(Data.GetFestivalSignStateByDay(day.Days)), () => Net.SendFestivalSignActSignReq(day.Days));
}
