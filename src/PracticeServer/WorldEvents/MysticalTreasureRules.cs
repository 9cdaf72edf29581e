using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Lost hoard (WorldEvents/LostHoard). A board of treasures, each of which is found once in a season. Spent notes bring the points that compasses
/// cost.
/// </summary>
public sealed class MysticalTreasureRules : Feature
{
    private const CurrencyType c_score = CurrencyType.CURRENCY_TREASURE_SCORE;
    /// <summary>Reward id of the board's treasures, and item id of the compass.</summary>
    private const uint c_board = 28010, c_compass = 28011;

    /// <summary>Points for a note, and gold by which each search costs more than the last.</summary>
    private const uint c_scoreForMoney = 10, c_goldStep = 500;

    /// <summary>How the client shows a treasure: as a pet or as an outfit.</summary>
    private const int c_asMonster = 1, c_asFashion = 2;
    private const float c_fashionScale = 0.38f, c_petScale = 0.52f;

    public MysticalTreasureRules() => On<CSJiangHuActFindReq, CSJiangHuActFindRes>(static (player, _, res) =>
    {
        player.MustHaveOpened(FuncType.FUNC_TYPE_JIANGHU_ACT);
        var found = player.Role.GetThisSeason<TreasuresFound>().Cells;
        var lots = Weights.Index().Where(cell => !found.Contains(cell.Index)).SelectMany(static cell => Enumerable.Repeat(cell.Index, cell.Item)).ToArray();
        Refusal.Unless(lots.Length > 0, RefusalReason.DoneAlready);
        var price = Price((uint)found.Count + 1);
        player.PayStep(price.ItemID, price.ItemCnt, price.MoneyType, price.MoneyCnt);
        found.Add(lots[ServerRandom.Instance.Next(lots.Length)]);
        player.Reward(res.BootyAwardList, Prize.Booty(c_board)[found[^1]]);
        Push(player);
    });

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_JIANGHU_ACT];

    private static int[] Weights => [.. Tables<BootyConfig>.Rows.Where(static row => row.BootyID == c_board).Select(static row => row.RandParam)];

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyJiangHuActCfg>(static push =>
        {
            push.RmbToScore = c_scoreForMoney;
            var compass = Tables<ExchangeGoodsConfig>.Get(static row => row.ItemID == c_compass && (CurrencyType)row.CurrencyType == c_score);
            push.ScoreToCompass = compass.CurrencyCount;
            foreach (var (prize, weight) in Prize.Booty(c_board).Zip(Weights))
            {
                var number = push.CellCnt + 1;
                var cell = new CSJiangHuActCellEntry { CellID = number, ShowRate = $"{100 * weight / Weights.Sum()}%" };
                push.CellList.Add(cell);
                cell.BootyAwardList.AddPrizes(prize);
                (cell.DisplayType, cell.DisplayParam, cell.Scaling) = FigureOf(prize.Item);
                push.ConsumeList.Add(Price(number));
            }
        });
        Push(player);
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == c_score)
            Push(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.Recharge)
            player.Give(c_score, (uint)amount * c_scoreForMoney);
    }

    /// <summary>The figure that the client shows for a treasure; type 0 for none.</summary>
    private static (int Type, int Id, float Scale) FigureOf(uint item) => ChongWuRules.ModelOf(item) is not 0 and var pet ? (c_asMonster, (int)pet, c_petScale)
        : Tables<FashionConfig>.Rows.Exists(row => row.FashionID == item) ? (c_asFashion, (int)item, c_fashionScale) : default;

    /// <param name="find">Number of the search, from 1.</param>
    private static CSJiangHuActConsumeEntry Price(uint find) =>
        new() { FindCnt = find, ItemID = c_compass, ItemCnt = (find + 1) / 2, MoneyType = (uint)CurrencyType.CURRENCY_GOLD, MoneyCnt = find * c_goldStep };

    private static void Push(Player player) => player.Push<CSNotifyJiangHuActData>(push =>
    {
        push.TreasureScore = player.Role.Money(c_score);
        push.TreasureCompass = c_compass;
        foreach (var cell in player.Role.GetThisSeason<TreasuresFound>().Cells)
            push.BootyList.Add(new() { CellID = (uint)cell + 1 });
    });

    private sealed class TreasuresFound
    {
        public List<int> Cells = [];
    }
}
