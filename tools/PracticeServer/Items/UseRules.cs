/*
 * Turns used goods into prizes. The handler checks number and level, takes the goods, and asks
 * OpenBox first. If that returns null, the features are asked in turn, and what comes back is
 * given and listed in the answer.
 */
using net;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Items;

/// <summary>Lets heroes use goods: opens boxes, and leaves other kinds to their features.</summary>
public sealed class UseRules : Feature
{
    public UseRules()
    {
        On<CSItemUseReq, CSItemUseRes>(static (player, req, res) =>
        {
            var goods = Tables<GoodsConfig>.Get(row => row.ItemID == req.ItemID);
            // Pay would accept 0, since any stack covers it.
            Refusal.Unless(req.ItemNum > 0, RefusalReason.NotEnough);
            Refusal.Unless(player.Role.Base.Level >= goods.UseLevel, RefusalReason.NotYet);
            player.Pay(goods.ItemID, req.ItemNum);
            // The features are asked lazily: once one returns something other than null, even an
            // empty array, the later ones are not called.
            var prizes = OpenBox(goods, req) ?? RuleBook.Features.Select(feature => feature.Use(player, goods, req.ItemNum)).FirstOrDefault(static got => got is not null);
            player.Reward(res.BootyAwardList, prizes ?? throw new Refusal(RefusalReason.NoSuchThing));
            (res.ItemGID, res.ItemID, res.ItemNum, res.ItemFuncID) = (req.ItemGID, req.ItemID, req.ItemNum, (byte)goods.Func.FuncValue);
        });
    }

    private static Prize[]? OpenBox(GoodsConfig goods, CSItemUseReq req)
    {
        var contents = Prize.Booty((uint)goods.Func.ArrFuncParam[0]);
        // Without a parameter the choice becomes item 0.
        var choice = req.Param.Take((int)req.ParamCnt).ToArray();
        return (GoodsFuncType)goods.Func.FuncValue switch
        {
            GoodsFuncType.GOODS_FUNCTYPE_BOOTY => [.. contents.Select(prize => Times(prize, req.ItemNum))],
            GoodsFuncType.GOODS_FUNCTYPE_ITEM_PACKAGE => [Times(Chosen(contents, choice.FirstOrDefault()), req.ItemNum)],
            _ => null,
        };
    }

    /// <summary>
    /// Prize is a struct, so a plain Find would return an empty prize instead of null; the index
    /// tells a miss apart.
    /// </summary>
    private static Prize Chosen(Prize[] contents, int itemId) =>
        Array.FindIndex(contents, prize => prize.Item == itemId) is >= 0 and var index ? contents[index] : throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>
    /// Three in a box, used five times, gives 15. A product too large for uint throws instead of
    /// wrapping to a small one.
    /// </summary>
    private static Prize Times(Prize prize, uint times) => prize with { Count = checked(prize.Count * times) };
}
