using net;
using ResDef;

namespace PracticeServer;

/// <summary>The festival's items, prizes, prices and guests.</summary>
public sealed partial class FruitsFeastRules
{
    /// <summary>Item id of a step, and shop id of the pack sold for notes.</summary>
    private const uint c_stepItem = 37001, c_ware = 37001;
    /// <summary>Steps regenerate up to this number, one in so many seconds.</summary>
    private const int c_maxSteps = 20, c_stepSeconds = 600;

    /// <summary>Price of a step in jade, and how many can be bought in a day.</summary>
    private const int c_stepPrice = 5, c_dailySteps = 30;

    /// <summary>Price of an item in jade, and how many of each kind can be bought in a day.</summary>
    private const int c_itemPrice = 20, c_dailyItems = 5;

    /// <summary>Price of the first pack in jade, and how often each pack can be bought in a season.</summary>
    private const int c_giftPrice = 100, c_giftLimit = 3;
    private const CurrencyType c_currency = CurrencyType.CURRENCY_DIAMOND;

    /// <summary>Gold paid after the festival for each unused step and item: as much as their price in jade buys in the shop.</summary>
    private const uint c_goldForStep = 300, c_goldForItem = 1200;

    /// <summary>Fruits of each kind on a new board, the most of a kind to which another is added, and the length of a chain that earns an elixir.</summary>
    private const int c_ofEachKind = 11, c_mostOfKind = 20, c_elixirChain = 6;

    /// <summary>Effects of a fruit that is removed, and of an elixir on the board.</summary>
    private const int c_burst = 2001, c_shimmer = 2003;

    /// <summary>Minimum length of a chain for each grade.</summary>
    private static readonly int[] s_grades = [3, 5, 8, 12];

    /// <summary>The items, and how many fruits each changes; 0 for all.</summary>
    private static readonly (string Name, string Desc, int Fruits)[] s_items =
    [
        ("灵丹妙药|Elixir", "把3个仙果变成灵丹。|Turns 3 fruits into pearls that link with anything.", 3),
        ("摇果篮|Shake", "重新倒入所有仙果。|Shuffles the whole basket.", 0),
        ("五雷咒|Thunder", "击落5个仙果。|Strikes 5 fruits from the basket.", 5),
        ("幻形符|Charm", "把4个仙果变成同一种。|Turns 4 fruits into one kind.", 4),
    ];

    /// <summary>Rewards by the number of steps played.</summary>
    private static readonly (int Steps, Prize[] Prizes)[] s_boxes =
    [
        (1, [Prize.Gold(2000)]),
        (15, [Prize.Diamond(30), Prize.Goods(c_stepItem, 5)]),
        (40, [Prize.Diamond(60), Prize.Gold(10000)]),
        (100, [Prize.Diamond(150), Prize.Goods(33002, 2)]),
    ];

    private static readonly (string Desc, int Goal, Func<Feast, int> Reached, Prize Prize)[] s_feats =
    [
        ("消除3个仙果|Serve 3 fruits", 3, static feast => feast.Eaten, Prize.Gold(2000)),
        ("消除300个仙果|Serve 300 fruits", 300, static feast => feast.Eaten, Prize.Diamond(80)),
        ("一步消除8个仙果|Serve 8 fruits at once", 8, static feast => feast.Longest, Prize.Diamond(40)),
        ("累计5000积分|Score 5000 points", 5000, static feast => feast.Score, Prize.Diamond(100)),
    ];

    /// <summary>Contents of the packs: the first is sold for diamonds, the second for notes.</summary>
    private static readonly Prize[][] s_gifts = [[Prize.Goods(c_stepItem, 20), Prize.Gold(10000)], [Prize.Goods(c_stepItem, 40), Prize.Diamond(60)]];

    /// <summary>Guests who ask for fruits, each from a number of played steps on. The last entry is what they say to an empty basket.</summary>
    private static readonly (int Model, int Steps, byte Type, string[] Lines)[] s_guests =
    [
        (22001, 0, 1, ["好香的仙果！|Those smell wonderful!", "连起三个一样的给我吧。|Link three of a kind for me."]),
        (22002, 15, 2, ["我能吃一整天。|I could eat all day."]),
        (22004, 40, 2, ["只要最甜的。|Only the sweetest, please."]),
        (0, 0, 3, ["一整篮！|The whole basket!"]),
    ];

    private static readonly Board s_board = Board.Of(
        CSRankIDCommonList.RANKID_PLAYER_XIANGUO_SCORE_RANK, static role => role.ReadThisSeason<Feast>().Score, 9000);

    private static readonly SeasonPlaces s_places = new(s_board, "仙果盛宴|Fruit feast",
    [
        (1, 1, 8000, [Prize.Diamond(400), Prize.Gold(40000)]),
        (2, 2, 6000, [Prize.Diamond(250), Prize.Gold(30000)]),
        (3, 3, 4000, [Prize.Diamond(150), Prize.Gold(20000)]),
        (4, 30, 30, [Prize.Gold(10000)]),
    ]);

    private static void FillBoard(Player player, CSNotifyXianGuoConfigData push)
    {
        var kinds = push.FruitBaseConfigData;
        var odds = push.FruitProbConfigData;
        var grades = push.XianGuoScoreConfigData;
        var numbers = push.XianGuoParamConfigData;
        for (short kind = 1; kind <= (int)XianGuoFruitType.FRUIT_TYPE_SHENDAN; kind++)
        {
            var row = kinds.Data.AddNew();
            var isPlain = kind <= (int)XianGuoFruitType.FRUIT_TYPE_BANANA;
            row.FruitType = kind;
            row.Icon = $"xgsy_fruit_{kind}";
            row.ClearEffectID = c_burst;
            if (isPlain)
            {
                row.InitialGenNumber = c_ofEachKind;
                row.GenType = 1;
                odds.Data.Add(new() { FruitType = kind, HighNumber = c_mostOfKind, Weight = 1 });
            }
            else
            {
                row.Param1 = c_elixirChain;
                row.Param2 = 1;
                row.PermanentEffectID = c_shimmer;
            }
        }

        int[] ends = [.. s_grades.Skip(1), int.MaxValue];
        foreach (var (i, least) in s_grades.Index())
            grades.Data.Add(new() { LowNumber = least, HighNumber = ends[i] - 1, ShowType = (byte)(i + 1) });

        (FruitsFeastParam Id, float Value)[] values =
        [
            (FruitsFeastParam.StepCurrency, (int)c_currency),
            (FruitsFeastParam.StepPrice, c_stepPrice),
            (FruitsFeastParam.DailySteps, c_dailySteps),
            (FruitsFeastParam.StepItem, c_stepItem),
            (FruitsFeastParam.FruitCount, c_ofEachKind * (int)XianGuoFruitType.FRUIT_TYPE_BANANA),
            (FruitsFeastParam.AllClearLength, 15),
            (FruitsFeastParam.LineSeconds, 2.5f),
            (FruitsFeastParam.ExitSeconds, 1.5f),
            (FruitsFeastParam.EntrySeconds, 1.5f),
            (FruitsFeastParam.FlightSeconds, 0.5f),
            (FruitsFeastParam.ChainSound, 255),
        ];
        foreach (var (id, value) in values)
            numbers.Data.Add(new() { FuncID = (uint)id, FuncParam = value });

        foreach (var (name, desc, fruits) in s_items)
        {
            var row = push.XianGuoItemConfigData.Data.AddNew();
            var id = (byte)push.XianGuoItemConfigData.Count;
            row.ItemID = id;
            row.FuncType = id;
            row.FuncParam = fruits;
            row.Icon = $"xgsy_item_{id}";
            row.Name = player.Localize(name);
            row.Desc = player.Localize(desc);
            row.BuyCurrencyType = (byte)c_currency;
            row.BuyCurrencyNumber = c_itemPrice;
            row.DailyMaxBuyCount = c_dailyItems;
        }

        foreach (var (model, steps, type, lines) in s_guests)
        {
            push.ShowConfigData.Data.Add(new()
            {
                ModuleID = model,
                TriggerParam = steps,
                ShowType = type,
                Scale = 1,
                ShowContent1 = player.Localize(lines[0]),
                ShowContent2 = lines.Length > 1 ? player.Localize(lines[1]) : "",
            });
        }
    }

    private static void FillPrizes(Player player, CSNotifyXianGuoConfigData push)
    {
        foreach (var (steps, prizes) in s_boxes)
        {
            var row = push.XianGuoStepCountAwardConfigData.Data.AddNew();
            row.StepCount = steps;
            row.Icon = "icon_chest";
            row.BootyList.AddPrizes(prizes);
        }

        foreach (var (id, feat) in s_feats.Index())
        {
            var row = push.XianGuoAchieveConfigData.Data.AddNew();
            row.AchieveID = id;
            row.Desc = player.Localize(feat.Desc);
            row.MaxProgress = (uint)feat.Goal;
            row.BootyList.AddPrizes(feat.Prize);
        }

        foreach (var (first, last, least, prizes) in s_places.Tiers)
        {
            var row = push.XianGuoRankBootyConfigData.Data.AddNew();
            row.RankMin = first;
            row.RankMax = last;
            row.MinScore = least;
            row.BootyList.AddPrizes(prizes);
        }

        push.GiftConfigData.Data.Add(new()
        {
            GiftID = 0,
            GiftType = 1,
            Discount = 6,
            CurrencyType = (int)c_currency,
            CurrencyCnt = c_giftPrice,
            MaxBuyCnt = c_giftLimit,
        });
        push.GiftConfigData.Data.Add(new() { GiftID = 1, GiftType = 2, Discount = 400, GoodID = c_ware, MaxBuyCnt = c_giftLimit });
        foreach (var (gift, prizes) in push.GiftConfigData.Data.Zip(s_gifts))
            gift.BootyList.AddPrizes(prizes);
    }
}
