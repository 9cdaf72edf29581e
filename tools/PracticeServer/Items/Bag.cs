using net;
using PracticeServer.Login;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Items;

/// <summary>The goods of a hero: one stack of each.</summary>
public sealed class Bag
{
    public List<Stack> Stacks = [];
    public uint LastGid;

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
        var stack = player.Find(itemId);
        stack.Count += count;
        player.Push(stack);
    }

    public static void Pay(this Player player, uint itemId, uint count)
    {
        var stack = player.Find(itemId);
        if (stack.Count < count) throw new Refusal(RefusalReason.NotEnough);
        stack.Count -= count;
        player.Push(stack);
    }

    public static void Pay(this Player player, CurrencyType currency, uint amount)
    {
        ref var have = ref player.Money(currency);
        if (have < amount) throw new Refusal(RefusalReason.NotEnough);
        have -= amount;
        player.PushBase();
    }

    public static void Give(this Player player, CurrencyType currency, uint amount)
    {
        player.Money(currency) += amount;
        player.PushBase();
    }

    /// <summary>Gives something and writes it into the list that the game shows.</summary>
    public static void Reward(this Player player, CSBootyAwardList list, BootyItemType type, uint itemId, uint count)
    {
        if (type == BootyItemType.BOOTY_ITEM_TYPE_GOODS) player.Give(itemId, count);
        else player.Give(type == BootyItemType.BOOTY_ITEM_TYPE_GOLD ? CurrencyType.CURRENCY_GOLD : CurrencyType.CURRENCY_DIAMOND, count);
        var award = list.AwardItem[list.AwardItemCnt++];
        (award.AwardItemType, award.AwardItemID, award.AwardItemCnt) = ((int)type, (int)itemId, (int)count);
    }

    public static void Tell(this Bag bag, CSBagData data)
    {
        foreach (var stack in bag.Stacks) Add(data, stack);
    }

    private static ref uint Money(this Player player, CurrencyType currency)
    {
        var role = player.Role.Base;
        if (currency == CurrencyType.CURRENCY_GOLD) return ref role.Gold;
        if (currency == CurrencyType.CURRENCY_DIAMOND) return ref role.Diamond;
        if (currency == CurrencyType.CURRENCY_STMA) return ref role.Stma;
        throw new Refusal(RefusalReason.NotEnough);
    }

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
