/*
 * Answers three requests about goods: using an item, listing the prizes of a booty, and listing
 * what a box can hold. To use an item, the handler checks count and level, takes the items from
 * the bag and asks OpenBox for the prizes. Random and choice boxes are opened here from the booty
 * table; for other functions OpenBox returns null, and the features are asked instead. The prizes
 * then go to Reward together with the reply's award list.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Goods (Bag/Use, Player/Items). Uses items from the bag: opens boxes, and passes other kinds to their features.</summary>
public sealed class UseRules : Feature
{
    public UseRules()
    {
        On<CSItemUseReq, CSItemUseRes>(static (player, req, res) =>
        {
            var goods = Tables<GoodsConfig>.Get(row => row.ItemID == req.ItemID);
            // A zero count has to stop here: OpenChoiceBoxes would accept it with an empty choice,
            // whose sum is also 0.
            Refusal.Unless(req.ItemNum > 0, RefusalReason.NotEnough);
            Refusal.Unless(player.Role.Base.Level >= goods.UseLevel, RefusalReason.NotYet);
            player.Pay(goods.ItemID, req.ItemNum);
            // Null means that nobody handles the item, and leads to the refusal below; an empty
            // array counts as a use without prizes.
            var prizes = OpenBox(goods, req)
                ?? RequestDispatcher.Features.FirstAnswer(feature => feature.Use(player, goods, req.ItemNum));
            player.Reward(res.BootyAwardList, prizes ?? throw new Refusal(RefusalReason.NoSuchThing));
            res.ItemGID = req.ItemGID;
            res.ItemID = req.ItemID;
            res.ItemNum = req.ItemNum;
            res.ItemFuncID = (byte)goods.Func.FuncValue;
        });
        On<CSGetBootyCfgReq, CSGetBootyCfgRes>(static (_, req, res) =>
        {
            foreach (var prize in Prize.Booty(req.BootyID).Take(CSGetBootyCfgRes.BootyConfigListMax))
            {
                res.BootyConfigList.Add(new()
                {
                    BootyID = req.BootyID,
                    BootyQuality = (uint)prize.Quality,
                    ItemType = (int)prize.Type,
                    ItemID = (int)prize.Item,
                    ItemCnt = (int)prize.Count,
                });
            }
        });
        On<CSClickBoxItemReq, CSClickBoxItemRes>(static (_, req, res) =>
        {
            // The client looks up each drop by a reward id equal to its item id, so only items with such a reward are listed.
            var box = Tables<GoodsConfig>.Get(row => row.ItemID == req.ItemID);
            var items = Prize.Booty((uint)box.Func.ArrFuncParam[0]).Select(static prize => prize.Item).Distinct();
            foreach (var item in items.Where(static item => Prize.Booty(item) is [var only] && only.Item == item))
                res.ItemShowRateList.Add(new() { BootyID = item });

            res.ItemID = req.ItemID;
        });
    }

    private static Prize[]? OpenBox(GoodsConfig goods, CSItemUseReq req)
    {
        var bootyId = (uint)goods.Func.ArrFuncParam[0];
        // An item package gives one chosen item for all boxes, so the choice becomes a single
        // pair; a missing one becomes item id 0.
        return (GoodsFuncType)goods.Func.FuncValue switch
        {
            GoodsFuncType.GOODS_FUNCTYPE_BOOTY => OpenRandomBoxes(bootyId, req.ItemNum),
            GoodsFuncType.GOODS_FUNCTYPE_ITEM_PACKAGE => OpenChoiceBoxes(bootyId, [req.Param.FirstOrDefault(), (int)req.ItemNum], req.ItemNum),
            GoodsFuncType.GOODS_FUNCTYPE_MULTI_CHOOSE => OpenChoiceBoxes(bootyId, req.Param, req.ItemNum),
            _ => null,
        };
    }

    /// <summary>Opens boxes: each gives all rewards without a weight, and one of the weighted ones.</summary>
    private static Prize[] OpenRandomBoxes(uint bootyId, uint boxes)
    {
        var rows = Tables<BootyConfig>.Rows.Where(row => row.BootyID == bootyId);
        // Zip matches by position, so Prize.Booty has to yield one prize per row in table order,
        // or weights land on the wrong prizes.
        var contents = Prize.Booty(bootyId).Zip(rows, static (prize, row) => (Prize: prize, Weight: row.RandParam)).ToArray();
        // A prize occurs as often as its weight: weights 0, 3 and 1 make four lots, of which the
        // second prize holds three and the first none.
        var lots = contents.SelectMany(static entry => Enumerable.Repeat(entry.Prize, entry.Weight)).ToArray();
        // GetItems throws on an empty array. It draws once per box, and the same lot can come up
        // again.
        var drawn = lots.Length == 0 ? [] : ServerRandom.Instance.GetItems(lots, (int)boxes);
        return
        [
            .. contents.Where(static entry => entry.Weight == 0).Select(entry => Times(entry.Prize, boxes)),
            .. drawn.CountBy(static prize => prize).Select(static same => Times(same.Key, (uint)same.Value)),
        ];
    }

    /// <param name="choice">Pairs of an item id and the number of boxes that give it.</param>
    private static Prize[] OpenChoiceBoxes(uint bootyId, List<int> choice, uint boxes)
    {
        var contents = Prize.Booty(bootyId);
        var pairs = choice.Chunk(2).ToArray();
        // For 3 boxes, the list 101, 2, 102, 1 passes, since 2 + 1 = 3. An odd length leaves a
        // chunk of one, which fails the pattern.
        Refusal.Unless(pairs.All(static pair => pair is [_, > 0]) && pairs.Sum(static pair => (long)pair[1]) == boxes, RefusalReason.NotEnough);
        Refusal.Unless(pairs.All(pair => contents.Any(prize => prize.Item == pair[0])), RefusalReason.NoSuchThing);
        return [.. pairs.Select(pair => Times(contents.First(prize => prize.Item == pair[0]), (uint)pair[1]))];
    }

    /// <summary>
    /// Throws on overflow instead of granting a wrapped, smaller count.
    /// </summary>
    private static Prize Times(Prize prize, uint times) => prize with { Count = checked(prize.Count * times) };
}
