using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Island of gifts (Gifts/IslandGift). Ten prizes each season, of which every draw wins one that is left. The better ones tend to come late.
/// No function stands for it, so it opens with the diamond packs.
/// </summary>
public sealed class IslandGiftRules : Festival
{
    /// <summary>Id of the price list: each draw costs more than the last.</summary>
    private const int c_price = 34001;

    private static readonly string[] s_ranks = ["镇岛之宝|The island's treasure", "珍品|Rare finds", "寻常之物|On the beach"];

    private static readonly (uint Rank, Prize Prize)[] s_cells =
    [
        (1, Prize.Goods(22004)),
        (2, GoldenKeys(3)), (2, Tokens(3)), (2, Caskets(3)), (2, Brocade(15)),
        (3, Gold(20000)), (3, Iron(30)), (3, Pills(2)), (3, Treats(10)), (3, MovePages(4)),
    ];

    public IslandGiftRules() : base(FuncType.FUNC_TYPE_PERSONAL_DIAMOND_DIY) => OnRequest<CSIslandGiftDrawReq, CSIslandGiftDrawRes>((player, _, res) =>
    {
        var won = ThisSeason(player.Role);
        var left = s_cells.Index().Where(cell => !won.Has(cell.Index + 1));

        // Each rank has four times the chance of the one above it.
        int[] lots = [.. left.SelectMany(static cell => Enumerable.Repeat(cell.Index + 1, 1 << (2 * (int)cell.Item.Rank)))];
        Refusal.Unless(lots.Length > 0, RefusalReason.TooMany);
        var price = Tables<LadderPriceConfig>.Get(row => row.PriceID == c_price && row.Num == won.Counts.Count + 1);
        player.Pay((CurrencyType)price.CurrencyType, (uint)price.CurrencyNum);
        res.HitCellID = (uint)lots[ServerRandom.Instance.Next(lots.Length)];
        player.Reward(res.BootyAwardList, won.Take(res.HitCellID, [Numbered(s_cells, res.HitCellID).Prize]));
    });

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_ISLAND_GIFT];

    public override string SavedAs => "IslandRules";

    protected override void PushConfig(Player player) => player.Push<CSNotifyIslandGiftCfg>(push =>
    {
        push.LadderPriceID = c_price;
        foreach (var (rank, prize) in s_cells)
        {
            var cell = push.CellCfgList.AddNew();
            cell.CellID = push.CellCnt;
            cell.DangWei = rank;
            cell.Title = player.Localize(Numbered(s_ranks, rank));
            cell.BootyList.AddPrizes(prize);
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifyIslandGiftData>(push =>
    {
        foreach (var cell in ThisSeason(player.Role).Counts.Keys)
            push.AwardList.Add(new() { CellID = (uint)cell });

        push.TotalDrawCnt = push.AwardCnt;
    });
}
