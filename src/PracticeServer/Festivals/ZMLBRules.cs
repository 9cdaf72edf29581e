using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Koi gifts (Festivals/KoiGifts). Gives free gifts on a season's first three days, and sells a pack. On the last day one of its buyers wins the grand
/// prize.
/// </summary>
public sealed class ZMLBRules : Festival
{
    /// <summary>Shop id of the pack.</summary>
    private const uint c_ware = 37002;

    /// <summary>How often a hero can buy the pack in a season.</summary>
    private const int c_limit = 3;

    /// <summary>Entries in a page: ten and one more, by which the client knows that it can request the next ten.</summary>
    private const int c_page = 11;

    /// <summary>When the bots bought their packs: minutes before the season's start.</summary>
    private static readonly uint[] s_botsBought = [643, 588, 571, 502, 386, 379, 291, 204, 187, 96, 41, 12];

    private static readonly Prize[] s_bigPrize = [Prize.Diamond(1000), Prize.Goods(33002, 5)];
    private static readonly Prize[] s_free = [Prize.Gold(5000), Prize.Goods(33001), Prize.Diamond(50)];

    /// <summary>Contents of the pack. Where there are several prizes, the hero chooses one.</summary>
    private static readonly Prize[][] s_contents =
        [[Prize.Diamond(60)], [Prize.Gold(20000), Prize.Goods(33001, 3), Prize.Goods(33002)], [Prize.Goods(20601, 15), Prize.Goods(22201, 20)]];

    public ZMLBRules() : base(FuncType.FUNC_TYPE_WEEKEND_GIFT)
    {
        OnRequest<CSWeekendGiftSetGiftReq, CSWeekendGiftSetGiftRes>(static (player, req, _) =>
        {
            foreach (var choice in req.GiftContentList)
            {
                Refusal.Unless((uint)choice.BootyID < s_contents.ElementAtOrDefault(choice.GiftID - 1)?.Length, RefusalReason.NoSuchThing);
                player.Role.GetThisSeason<Weekend>().Choices[choice.GiftID] = choice.BootyID;
            }
        });
        OnQuery<CSWeekendGiftBuyInfoListReq, CSWeekendGiftBuyInfoListRes>((player, req, res) =>
        {
            res.Index = req.Index;
            foreach (var (hero, time) in Purchases(player).Take(req.Index).Reverse().Take(c_page))
                res.BuyInfoList.Add(new() { RoleName = hero.Base.RoleName, BuyTime = time });
        });
        OnRequest<CSWeekendGiftGetPrizeReq, CSWeekendGiftGetPrizeRes>((player, _, res) =>
        {
            var weekend = player.Role.GetThisSeason<Weekend>();
            Refusal.Unless(Winner(player) == player.Role, RefusalReason.NotYet);
            Refusal.Unless(weekend.PrizeTime == 0, RefusalReason.DoneAlready);
            weekend.PrizeTime = GameServer.Now;
            player.Role.Get<PrizeDue>().Season = 0;
            player.Reward(res.BootyAwardList, s_bigPrize);
        });
        OnRequest<CSWeekendFreeGiftGetAwardReq, CSWeekendFreeGiftGetAwardRes>(static (player, _, res) =>
        {
            var day = Season.Of(player.Role).Day;
            Refusal.Unless(day <= s_free.Length && player.Role.GetThisSeason<Weekend>().FreeTaken.TryAdd(day, GameServer.Now), RefusalReason.DoneAlready);
            player.Reward(res.BootyAwardList, s_free[day - 1]);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_WEEKEND_GIFT, ActivityType.ACTIVITY_TYPE_WEEKEND_FREE_GIFT];

    public override string SavedAs => "WeekendRules";

    public override uint ResultTime => ServerClock.DaySeconds;

    public override IEnumerable<Ware> Wares(Role role) =>
        [new(c_ware, ChargeGoods.WeekendPack, "锦鲤礼包|Koi pack", 6) { Check = CheckSale, Paid = DeliverPack }];

    /// <summary>Mails the grand prize to the winner if he didn't log in on the last day.</summary>
    public override void MailWhatIsDue(Player player)
    {
        var due = player.Role.Get<PrizeDue>();
        if (due.Season == 0 || due.Season == Season.Of(player.Role).Number)
            return;

        due.Season = 0;
        player.Mail(
            "锦鲤大奖|The grand prize",
            "你抽中了锦鲤，大奖请查收。|You are the lucky koi! Here is the grand prize.",
            s_bigPrize);
    }

    protected override void PushConfig(Player player)
    {
        player.Push<CSWeekendGiftCfgNotify>(static push =>
        {
            push.GoodsID = (int)c_ware;
            push.MaxBuyCnt = c_limit;
            push.PrizeList.AddPrizes(s_bigPrize);
            foreach (var pool in s_contents)
            {
                var row = push.ContentCfgList.AddNew();
                row.GiftID = push.ContentCfgNum;
                row.GiftType = pool.Length > 1 ? 1 : 0;
                push.GiftContentList.Add(push.ContentCfgNum);
                foreach (var (id, prize) in pool.Index())
                {
                    var choice = row.BootyAwardList.AddNew();
                    choice.BootyID = id;
                    choice.BootyAwardList.AddPrizes(prize);
                }
            }
        });
        player.Push<CSWeekendFreeGiftCfgNotify>(static push =>
        {
            foreach (var prize in s_free)
            {
                var row = push.FreeGiftCfgList.AddNew();
                row.DayNum = push.FreeGiftCfgNum;
                row.BootyAwardList.AddNew().AddPrizes(prize);
            }
        });
    }

    /// <summary>The heroes whose event runs on the same days as the player's. They share its buyers and its draw.</summary>
    private IEnumerable<Role> GetParticipants(Player player) => player.Server.Everybody()
        .Where(role => !role.IsBot() && Season.Of(role).Begin == Season.Of(player.Role).Begin && IsInSeason(role));

    private List<(Role Hero, uint Time)> Purchases(Player player) =>
    [
        .. player.Server.Bots.Zip(s_botsBought, (bot, minutes) => (bot, Season.Of(player.Role).Begin - (minutes * 60))),
        .. GetParticipants(player).SelectMany(static hero => hero.ReadThisSeason<Weekend>().Bought, static (hero, time) => (hero, time))
            .OrderBy(static lot => lot.time),
    ];

    /// <summary>
    /// The hero who has won the draw; null until the result time. Each purchase is a ticket. The season's start seeds the draw, so the winner stays
    /// the same.
    /// </summary>
    private Role? Winner(Player player) => IsInResultTime(player.Role) ? DrawWinner(player) : null;

    private Role DrawWinner(Player player)
    {
        var lots = Purchases(player);
        return lots[new Random((int)Season.Of(player.Role).Begin).Next(lots.Count)].Hero;
    }

    private void CheckSale(Player player)
    {
        var weekend = player.Role.GetThisSeason<Weekend>();
        Refusal.Unless(!IsInResultTime(player.Role) && weekend.Bought.Count < c_limit, RefusalReason.TooMany);
        Refusal.Unless(weekend.Choices.Count == s_contents.Length, RefusalReason.NotYet);
    }

    private void DeliverPack(Player player)
    {
        var weekend = player.Role.GetThisSeason<Weekend>();
        Prize[] prizes = [.. weekend.Choices.Select(static choice => s_contents[choice.Key - 1][choice.Value])];
        weekend.Bought.Add(GameServer.Now);
        var winner = DrawWinner(player);

        // Whoever hasn't bought anything may still be owed the prize of an earlier season.
        foreach (var hero in GetParticipants(player).Where(static hero => hero.ReadThisSeason<Weekend>().Bought.Count > 0))
            hero.Get<PrizeDue>().Season = hero == winner ? Season.Of(hero).Number : 0;

        player.Give(prizes);
        player.Push<CSWeekendGiftBuyGiftNotify>(push => push.BootyAwardList.AddPrizes(prizes));
        foreach (var anybody in player.Server.Playing.Where(other => GetParticipants(player).Contains(other.Role)))
            PushProgress(anybody);
    }

    protected override void PushProgress(Player player)
    {
        var weekend = player.Role.GetThisSeason<Weekend>();
        player.Push<CSWeekendGiftBuyTotalNum>(push => push.TotalBuyNum = Purchases(player).Count);
        player.Push<CSWeekendGiftWinnerDataNotify>(push =>
        {
            push.GetAwardTime = weekend.PrizeTime;
            Winner(player)?.FillProfile(push.RoleBaseData);
        });
        player.Push<CSWeekendFreeGiftDataNotify>(push => push.FreeAwardTimeList.AddRange(weekend.FreeTaken.Values));
        player.Push<CSWeekendGiftDataNotify>(push =>
        {
            push.ActID = (uint)Season.Of(player.Role).Number;
            push.BuyCnt = (uint)weekend.Bought.Count;
            foreach (var (gift, booty) in weekend.Choices)
            {
                var row = push.GiftContentList.AddNew();
                row.GiftID = gift;
                row.BootyID = booty;
                row.BootyAwardList.AddPrizes(s_contents[gift - 1][booty]);
            }
        });
    }

    private sealed class Weekend
    {
        /// <summary>Index of the chosen prize for each content of the pack. The first content has only one.</summary>
        public Dictionary<int, int> Choices = new() { [1] = 0 };
        /// <summary>When each day's free gift was taken.</summary>
        public Dictionary<int, uint> FreeTaken = [];
        /// <summary>When packs were bought.</summary>
        public List<uint> Bought = [];
        /// <summary>When the grand prize was claimed; 0 for not yet.</summary>
        public uint PrizeTime;
    }

    private sealed class PrizeDue
    {
        /// <summary>Season in which the hero would win as things stand; 0 for none.</summary>
        public int Season;
    }
}
