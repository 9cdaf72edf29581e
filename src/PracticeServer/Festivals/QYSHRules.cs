using net;
using ResDef;

namespace PracticeServer;

/// <summary>Gathering of heroes (Festivals/Gathering). Counts the fragments with which players and bots complete its pictures together.</summary>
public sealed class QYSHRules : Festival
{
    public const uint Fragment = 37002, Ticket = 37003;

    private static readonly Board s_board = Board.Of(
        CSRankIDCommonList.RANKID_PLAYER_DRAW_FRAGMENT_CNT, static role => role.ReadThisSeason<Mending>().Given, 15);

    /// <summary>The stages of the shared goal. The bots give some 120 in all; a hero needs about a season for the rest.</summary>
    private static readonly (int Need, string Title, Prize[] Prizes)[] s_stages =
        [(130, "华山论剑|Peak duel", [Prize.Goods(Ticket, 2)]), (200, "群英夜宴|Banquet", [Prize.Diamond(100), Prize.Goods(Ticket, 3)])];

    private static readonly (int Need, Prize[] Prizes)[] s_ownTiers =
    [
        (1, [Prize.Goods(Ticket)]),
        (20, [Prize.Goods(Ticket, 3), Prize.Gold(10000)]),
        (60, [Prize.Goods(Ticket, 5), Prize.Diamond(100)]),
    ];

    public QYSHRules() : base(FuncType.FUNC_TYPE_GATHERING_OF_HEROES)
    {
        OnRequest<CSCommitDrawFragmentReq, CSCommitDrawFragmentRes>((player, req, _) =>
        {
            player.Pay(Fragment, req.DrawFragmentCnt);
            player.Role.GetThisSeason<Mending>().Given += (int)req.DrawFragmentCnt;

            // A picture also rewards those who don't come again before the end.
            var total = Total(player);
            foreach (var mending in player.Server.Everybody().Select(static hero => hero.ReadThisSeason<Mending>()))
                mending.MostOfAll = Math.Max(mending.MostOfAll, total);

            foreach (var other in GetOthersInSeason(player).Where(other => IsOpen(other.Role)))
                PushProgress(other);
        });
        OnRequest<CSGetSelfDrawFragmentAwardReq, CSGetSelfDrawFragmentAwardRes>(static (player, req, res) =>
        {
            var mending = player.Role.GetThisSeason<Mending>();
            var tier = s_ownTiers.ElementAtOrDefault(req.Stage - 1);
            Claim(player, mending.Given >= tier.Need, mending.OwnTaken.Add(req.Stage), res.BootyList, tier.Prizes);
        });
        OnRequest<CSGetGlobalDrawFragmentAwardReq, CSGetGlobalDrawFragmentAwardRes>(static (player, req, res) =>
        {
            var stage = s_stages.ElementAtOrDefault(req.Stage - 1);
            Claim(player, Total(player) >= stage.Need, player.Role.GetThisSeason<Mending>().StagesTaken.Add(req.Stage), res.BootyList, stage.Prizes);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_GATHERING_OF_HEROES];

    public override string SavedAs => "GatheringRules";

    public override IEnumerable<Board> Boards => [s_board];

    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var mending = player.Role.GetThisSeason<Mending>();
        var own = s_ownTiers.Where((tier, index) => mending.Given >= tier.Need && mending.OwnTaken.Add(index + 1));
        var ofAll = s_stages.Where((stage, index) => mending.MostOfAll >= stage.Need && mending.StagesTaken.Add(index + 1));
        return [.. own.SelectMany(static tier => tier.Prizes), .. ofAll.SelectMany(static stage => stage.Prizes)];
    }

    protected override void PushConfig(Player player)
    {
        player.Push<CSSendGatheringOfHeroesParamCfg>(static push =>
        {
            // In order: number of fragments to give singly before ten can be given at once, share of a card to scratch off, brush size, ticket item,
            // fragment item.
            foreach (var (id, value) in Numbered([5, 0.45f, 34, Ticket, Fragment]))
                push.ParamData.Add(new() { FuncID = id, FuncVal = value });
        });
        player.Push<CSSendGlobalRepairProgressCfg>(push =>
        {
            foreach (var (need, title, prizes) in s_stages)
            {
                var row = push.RepairStageCfgData.AddNew();
                row.RepairStage = push.RepairStageCfgCnt;
                row.DrawFragment = need;
                row.Title = player.Localize(title);
                row.Icon = $"qysh_picture_{push.RepairStageCfgCnt}";
                row.BootyList.AddPrizes(prizes);
            }
        });
        player.Push<CSSendSelfRepairProgressCfg>(static push =>
        {
            foreach (var (need, prizes) in s_ownTiers)
            {
                var row = push.SelfRepairCfgData.AddNew();
                row.RepairStage = push.SelfRepairCfgCnt;
                row.DrawFragment = need;
                row.BootyList.AddPrizes(prizes);
            }
        });
    }

    /// <summary>
    /// Number of fragments that all heroes have given in this season. It never decreases: the others' fragments stop counting when their season ends, but a
    /// completed picture must stay complete.
    /// </summary>
    private static int Total(Player player)
    {
        var mending = player.Role.GetThisSeason<Mending>();
        return mending.MostOfAll = Math.Max(mending.MostOfAll, s_board.Ranking(player.Server).Sum(static entry => entry.Values[0]));
    }

    private static void Claim(Player player, bool isReached, bool isNew, CSBootyAwardList shown, Prize[]? prizes)
    {
        Refusal.Unless(isReached && prizes is not null, RefusalReason.NotYet);
        Refusal.Unless(isNew, RefusalReason.DoneAlready);
        player.Reward(shown, prizes);
    }

    protected override void PushProgress(Player player)
    {
        var mending = player.Role.GetThisSeason<Mending>();
        player.Push<CSSendGlobalDrawOfHeroesPrg>(push => push.CurProgress = Total(player));
        player.Push<CSSendDrawOfHeroesData>(push =>
        {
            push.CommitCnt = (uint)mending.Given;
            foreach (var stage in mending.OwnTaken)
                push.SelfAwardData.Add(new() { Stage = stage, IsGetAward = 1 });

            foreach (var stage in mending.StagesTaken)
                push.GlobalAwardData.Add(new() { Stage = stage, IsGetAward = 1 });
        });
    }

    private sealed class Mending
    {
        /// <summary>Fragments that the hero has given, and the highest total of all heroes that he has seen.</summary>
        public int Given, MostOfAll;
        public HashSet<int> OwnTaken = [], StagesTaken = [];
    }
}
