/*
 * Keeps a hero's goods as stacks by item id and his equipment as single pieces, and changes both
 * through extension methods. Goods are given and paid through Find, which yields the one stack of
 * an item, and then the new count is pushed. Money goes through a reference to the balance itself,
 * followed by PushBase. A payment compares before it subtracts, so a Refusal leaves the hero as he
 * was. Stacks and pieces take their Gid from the same counter, LastGid.
 */
using net;
using PracticeServer.Login;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Items;

/// <summary>What a hero has: a stack of each of his goods, and his equipment.</summary>
public sealed class Bag
{
    public const int MostRoom = 1024;

    public List<Stack> Stacks = [];
    public List<Piece> Pieces = [];
    public uint LastGid;

    /// <summary>How often the hero has paid for more room.</summary>
    public int BoughtRoom;

    /// <summary>
    /// With a base of 100 and a step of 10, three purchases would give 130; from 1024 on, further
    /// purchases change nothing.
    /// </summary>
    public int Size => Math.Min(MostRoom, (int)(Params.Of(FuncIdDef.BaseBagSize) + (BoughtRoom * Params.Of(FuncIdDef.BuyBagSizeCnt))));

    /// <summary>
    /// A stack takes one place whatever its count. Stacks paid down to 0 stay in the list, and worn
    /// pieces stay in Pieces, so both have to be left out here.
    /// </summary>
    public bool IsFull => Stacks.Count(static stack => stack.Count > 0) + Pieces.Count(static piece => !piece.IsWorn) >= Size;

    public sealed class Stack
    {
        public uint Gid, ItemId, Count;
    }
}

/// <summary>Gives to heroes and takes from them. What they can't pay refuses the request.</summary>
public static class Belongings
{
    public static void Give(this Player player, uint itemId, uint count)
    {
        // Find makes an empty stack for goods that the hero never had, so a first gift needs no
        // case of its own.
        var stack = player.Find(itemId);
        stack.Count += count;
        player.Push(stack);
    }

    public static void Pay(this Player player, uint itemId, uint count)
    {
        var stack = player.Find(itemId);
        // Count is unsigned: without this check, taking 3 from 2 would wrap round to a huge
        // number. Paying exactly what is there leaves a stack of 0.
        if (stack.Count < count) throw new Refusal(RefusalReason.NotEnough);
        stack.Count -= count;
        // Pushed even when nothing is left, so that the game hears of the 0.
        player.Push(stack);
    }

    public static void Pay(this Player player, CurrencyType currency, uint amount)
    {
        // The reference makes the subtraction below reach the role's own field; a plain local
        // would change a copy.
        ref var have = ref player.Money(currency);
        if (have < amount) throw new Refusal(RefusalReason.NotEnough);
        have -= amount;
        player.PushBase();
    }

    /// <param name="price">The setting that names the price.</param>
    /// <param name="purchase">Counted from 1. All after the last step cost what that one does.</param>
    public static void Pay(this Player player, FuncIdDef price, int purchase)
    {
        // With steps numbered 1, 2 and 5, purchase 3 matches 1 and 2 and costs what step 2 does,
        // while purchase 9 costs what step 5 does. If no step matches, the purchase is refused.
        var steps = Tables<LadderPriceConfig>.Rows.Where(row => row.PriceID == (int)Params.Of(price) && row.Num <= purchase);
        var step = steps.MaxBy(static row => row.Num) ?? throw new Refusal(RefusalReason.TooMany);
        player.Pay((CurrencyType)step.CurrencyType, (uint)step.CurrencyNum);
    }

    public static void Give(this Player player, CurrencyType currency, uint amount)
    {
        player.Money(currency) += amount;
        player.PushBase();
    }

    public static void Give(this Player player, Prize prize)
    {
        // The last branch takes whatever is not goods, equipment or gold as diamonds, so another
        // type of prize needs a branch before it.
        if (prize.Type == BootyItemType.BOOTY_ITEM_TYPE_GOODS) player.Give(prize.Item, prize.Count);
        else if (prize.Type == BootyItemType.BOOTY_ITEM_TYPE_EQUIP) player.Push(player.Role.Of<Bag>().Add(prize.Item, prize.Quality));
        else player.Give(prize.Type == BootyItemType.BOOTY_ITEM_TYPE_GOLD ? CurrencyType.CURRENCY_GOLD : CurrencyType.CURRENCY_DIAMOND, prize.Count);
    }

    public static Piece Add(this Bag bag, uint itemId, int quality)
    {
        // The counter is raised before it is used, so the first Gid is 1.
        var piece = new Piece { Gid = ++bag.LastGid, ItemId = itemId, Quality = quality };
        bag.Pieces.Add(piece);
        return piece;
    }

    public static void Tell(this Bag bag, CSBagData data)
    {
        foreach (var stack in bag.Stacks.Where(static stack => stack.Count > 0)) Add(data, stack);
        // ItemCnt is both the next free slot and the count, so pieces follow the stacks. Worn ones
        // are told with the equipment instead.
        foreach (var piece in bag.Pieces.Where(static piece => !piece.IsWorn)) piece.Tell(data.ItemData[data.ItemCnt++], 1);
    }

    /// <summary>Tells of a piece in the bag.</summary>
    public static void Push(this Player player, Piece piece) => player.Push<CSNotifyRoleDataDirty>(push =>
    {
        push.RoleData.HaveBagData = 1;
        piece.Tell(push.RoleData.BagData.ItemData[push.RoleData.BagData.ItemCnt++], 1);
    });

    /// <summary>
    /// Covers paying and giving alike, so a currency without a branch here is refused in both
    /// directions.
    /// </summary>
    private static ref uint Money(this Player player, CurrencyType currency)
    {
        var role = player.Role.Base;
        if (currency == CurrencyType.CURRENCY_GOLD) return ref role.Gold;
        if (currency == CurrencyType.CURRENCY_DIAMOND) return ref role.Diamond;
        if (currency == CurrencyType.CURRENCY_STMA) return ref role.Stma;
        throw new Refusal(RefusalReason.NotEnough);
    }

    /// <summary>
    /// Does not return null, but may add to the bag: even a mere look at the count leaves an empty
    /// stack behind. That is harmless to IsFull and Tell, which pass over stacks of 0.
    /// </summary>
    public static Bag.Stack Find(this Player player, uint itemId)
    {
        var bag = player.Role.Of<Bag>();
        var stack = bag.Stacks.Find(other => other.ItemId == itemId);
        if (stack is null) bag.Stacks.Add(stack = new() { Gid = ++bag.LastGid, ItemId = itemId });
        return stack;
    }

    private static void Push(this Player player, Bag.Stack stack) => player.Push<CSNotifyRoleDataDirty>(push =>
    {
        push.RoleData.HaveBagData = 1;
        Add(push.RoleData.BagData, stack);
    });

    private static void Add(CSBagData data, Bag.Stack stack)
    {
        var item = data.ItemData[data.ItemCnt++];
        (item.ItemGID, item.ItemID, item.StackCnt, item.ItemType) = (stack.Gid, stack.ItemId, stack.Count, 1);
        item.Detail.GoodsDetail = new();
    }
}
