/*
 * Pays out rewards for buying certain shop wares within a season. Nothing about purchases is
 * stored here: Times reads the season's purchase counts, and the season's tally only records which
 * rewards were taken. A claim, the handing out of unclaimed rewards and the progress message all
 * rest on these two sources, so they agree on what is earned. Config and progress go out as
 * separate messages.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Three ingots (Gifts/ThreeIngots). A reward each season for each of the three smallest jade packs, and a big prize for all of them.</summary>
public sealed class SingleChargeRules : Festival
{
    /// <summary>Tally key of the big prize. The others are kept under their shop ids.</summary>
    private const int c_bigPrize = 0;

    /// <summary>The rewards by the shop ids of the jade packs.</summary>
    private static readonly Dictionary<int, Prize[]> s_tiers = new()
    {
        [33001] = [BronzeKeys(2), Gold(10000)], [33002] = [GoldenKeys(2), MovePages(5), Gold(20000)], [33003] = [GoldenKeys(3), Tokens(3), Caskets(2)],
    };

    private static readonly Prize[] s_big = [Prize.Goods(22002), Treats(30)];

    public SingleChargeRules() : base(FuncType.FUNC_TYPE_SINGLE_CHARGE, Deed.Recharge)
    {
        // One purchase in the season is enough; buying the same pack again earns no second reward,
        // as the tally has one key for each shop id.
        OnClaim<CSSingleChargeAwardReq, CSSingleChargeAwardRes>((player, req) =>
            ThisSeason(player.Role).Take(req.GoodID, GetEntry(s_tiers, req.GoodID), Times(player.Role, req.GoodID) > 0));
        OnClaim<CSSingleChargeGetBigPrizeReq, CSSingleChargeGetBigPrizeRes>((player, _) =>
            ThisSeason(player.Role).Take(c_bigPrize, s_big, IsComplete(player.Role)));
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_SINGLE_CHARGE];

    public override string SavedAs => "SingleTopUpRules";

    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        // Only bought tiers are offered, and the big prize joins them once every tier is bought.
        // With 33001 and 33003 bought, two entries go to TakeRest and no big prize.
        var bought = from tier in s_tiers where Times(player.Role, tier.Key) > 0 select ((long)tier.Key, tier.Value);
        return ThisSeason(player.Role).TakeRest(IsComplete(player.Role) ? bought.Append((c_bigPrize, s_big)) : bought);
    }

    protected override void PushConfig(Player player) => player.Push<CSNotifySingleChargeConfig>(static push =>
    {
        push.BigPrizeCfg.BootyAwardList.AddPrizes(s_big);
        foreach (var (ware, prizes) in s_tiers)
        {
            var entry = push.CfgList.AddNew();
            entry.GoodID = ware;
            entry.BootyAwardList.AddPrizes(prizes);
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifySingleChargeData>(push =>
    {
        // Carries the tally's value under the big prize's key, not a moment in time.
        push.GetBigPrizeAwardTime = ThisSeason(player.Role)[c_bigPrize];
        foreach (var ware in s_tiers.Keys)
        {
            push.GoodsList.Add(new() { GoodID = (uint)ware, ChargeTimes = Times(player.Role, ware) });
            push.AwardList.Add(new() { GoodID = (uint)ware, Times = ThisSeason(player.Role)[ware] });
        }
    });

    /// <summary>
    /// Goes over the keys of s_tiers, so a pack added there is at once also needed for the big
    /// prize.
    /// </summary>
    private static bool IsComplete(Role role) => s_tiers.Keys.All(ware => Times(role, ware) > 0);

    private static int Times(Role role, int ware) => role.GetThisSeason<WaresBought>()[(uint)ware];
}
