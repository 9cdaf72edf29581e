using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Iron fist (WorldEvents/IronFist). Gives coins for spent stamina and notes, with which heroes strike a dummy. The season's score earns
/// rewards.
/// </summary>
public sealed class DaLiJiangHuRules : Feature
{
    private const CurrencyType c_coin = CurrencyType.CURRENCY_POWER_COIN;
    /// <summary>Coins for a strike, and for each note spent. A point of stamina brings one.</summary>
    private const uint c_price = 5, c_coinsForMoney = 10;

    /// <summary>Reward ids: of the first tier, after which those of the others follow, and of what each tier also gives at once.</summary>
    private const uint c_firstBooty = 28001, c_specialBooty = 28006;

    /// <summary>Seconds of a strike, and those in which the shown score counts up.</summary>
    private const float c_strikeTime = 0.45f, c_rollTime = 0.4f;

    /// <summary>Scores that are rewarded.</summary>
    private static readonly uint[] s_tiers = [30, 100, 250, 500, 1000];

    /// <summary>Points for each kind of strike, and how often each comes in ten strikes on average.</summary>
    private static readonly int[] s_scores = [10, 20, 50], s_kinds = [0, 0, 0, 0, 0, 0, 0, 1, 1, 2];

    public DaLiJiangHuRules()
    {
        On<CSPowerJiangHuFistReq, CSPowerJiangHuFistRes>(static (player, _, res) =>
        {
            player.MustHaveOpened(FuncType.FUNC_TYPE_POWER_JIANGHU);
            var strikes = player.Role.GetThisSeason<DummyStrikes>();
            Refusal.Unless(strikes.Score < s_tiers[^1], RefusalReason.DoneAlready);
            res.Type = ServerRandom.Instance.GetItems(s_kinds, 1)[0];
            res.AddScore = s_scores[res.Type];
            strikes.Score += res.AddScore;
            player.Pay(c_coin, c_price);
            var passed = s_tiers.Count(mark => strikes.Score - res.AddScore < mark && mark <= strikes.Score);
            foreach (var prize in Enumerable.Repeat(Prize.Booty(c_specialBooty), passed).SelectMany(static prizes => prizes))
                player.Give(prize);
        });
        On<CSPowerJiangHuAwardReq, CSPowerJiangHuAwardRes>(static (player, req, res) =>
        {
            var strikes = player.Role.GetThisSeason<DummyStrikes>();
            Refusal.Unless(req.DangWei < s_tiers.Length && strikes.Score >= s_tiers[req.DangWei], RefusalReason.NotYet);
            Refusal.Unless(strikes.Claimed.Add(req.DangWei), RefusalReason.DoneAlready);
            player.Reward(res.BootyList, Prize.Booty(c_firstBooty + req.DangWei));
            Push(player);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_POWER_JIANGHU];

    public override FuncType? Button => FuncType.FUNC_TYPE_POWER_JIANGHU;

    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var strikes = player.Role.GetThisSeason<DummyStrikes>();
        var reached = s_tiers.Index().Where(tier => strikes.Score >= tier.Item && strikes.Claimed.Add((uint)tier.Index));
        return reached.SelectMany(static tier => Prize.Booty(c_firstBooty + (uint)tier.Index));
    }

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyPowerJiangHuConfig>(static push =>
        {
            foreach (var (i, score) in s_tiers.Index())
            {
                var tier = new CSPowerJiangHuBootyConfigEntry { DangWei = (uint)i, NeedScore = score };
                push.BootyCfgList.Add(tier);
                tier.BootyList.AddPrizes(Prize.Booty(c_firstBooty + (uint)i));
                tier.SpecialBootyList.AddPrizes(Prize.Booty(c_specialBooty));
            }

            (DaLiJiangHuParamCfgType, float)[] settings =
            [
                (DaLiJiangHuParamCfgType.CurrencyType, (int)c_coin), (DaLiJiangHuParamCfgType.RedemptionQuantity, c_coinsForMoney),
                (DaLiJiangHuParamCfgType.LongPress, c_strikeTime), (DaLiJiangHuParamCfgType.ScrollingComplete, c_rollTime),
                (DaLiJiangHuParamCfgType.FistPowerCoinCnt, c_price),
            ];
            foreach (var (id, value) in settings)
                push.ParamCfgList.Add(new() { FuncID = (uint)id, FuncValue = value });
        });
        Push(player);
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == c_coin)
            Push(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed is Deed.SpendStamina or Deed.Recharge)
            player.Give(c_coin, (uint)amount * (deed == Deed.Recharge ? c_coinsForMoney : 1));
    }

    private static void Push(Player player) => player.Push<CSNotifyPowerJiangHuData>(push =>
    {
        var strikes = player.Role.GetThisSeason<DummyStrikes>();
        push.PowerCoin = player.Role.Money(c_coin);
        push.Score = strikes.Score;
        push.AwardList.AddRange(strikes.Claimed);
    });

    private sealed class DummyStrikes
    {
        public int Score;
        public HashSet<uint> Claimed = [];
    }
}
