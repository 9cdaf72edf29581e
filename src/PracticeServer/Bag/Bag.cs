using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero's items and equipment.</summary>
public sealed class Bag
{
    /// <summary>Maximum number of slots: protocol lists have room for no more.</summary>
    public const int MostRoom = 1024;

    public List<Stack> Stacks = [];
    public List<Piece> Pieces = [];
    /// <summary>The last Gid given to a stack or piece. Each has its own, by which requests name it.</summary>
    public uint LastGid;

    /// <summary>Level, stars and stones of empty equipment slots, by slot type. The next piece put on there takes them over.</summary>
    public Dictionary<int, Piece> Places = [];

    /// <summary>Number of times the hero has bought more slots.</summary>
    public int BoughtRoom;

    public int Size => Math.Min(MostRoom, (int)(Params.Of(FuncIdDef.BaseBagSize) + (BoughtRoom * Params.Of(FuncIdDef.BuyBagSizeCnt))));

    /// <summary>
    /// Whether all slots that the hero has are taken. Equipment from won levels then comes by mail, where it waits for a free slot. Everything else still
    /// comes into the bag, up to <see cref="MostRoom"/> slots.
    /// </summary>
    public bool IsFull => Count >= Size;

    private int Count => Stacks.Count(static stack => stack.Count > 0) + Pieces.Count(static piece => !piece.IsWorn);

    /// <summary>Whether the largest possible bag has room for the prizes. True even for an overfull one when they need no new slot.</summary>
    public bool HasRoomFor(params Prize[] prizes) => prizes.Sum(PlacesFor) is var places && (places == 0 || Count + places <= MostRoom);

    /// <summary>Number of new slots that the prize needs. Goods join an existing stack of their kind.</summary>
    private long PlacesFor(Prize prize) => prize switch
    {
        { Type: BootyItemType.BOOTY_ITEM_TYPE_EXP } or { Currency: not null } => 0,
        { Type: BootyItemType.BOOTY_ITEM_TYPE_FIX_ATTR_EQUIP } => 1,
        { Type: BootyItemType.BOOTY_ITEM_TYPE_EQUIP } => prize.Count,
        _ => Stacks.Exists(stack => stack.ItemId == prize.Item && stack.Count > 0) ? 0 : 1,
    };

    public sealed class Stack
    {
        public uint Gid, ItemId, Count;
    }
}

/// <summary>Adds items to a hero's bag and removes them. A request for more than he has is refused.</summary>
public static class BagItems
{
    public static void Give(this Player player, uint itemId, uint count)
    {
        var stack = player.GetOrAddStack(itemId);
        stack.Count += count;
        player.Push(stack);
    }

    public static void Pay(this Player player, uint itemId, uint count)
    {
        var stack = player.GetOrAddStack(itemId);
        if (stack.Count < count)
            throw new Refusal(RefusalReason.NotEnough);

        stack.Count -= count;
        player.Push(stack);
    }

    public static bool Has(this Role role, uint itemId, uint count) => role.Get<Bag>().Stacks.Exists(stack => stack.ItemId == itemId && stack.Count >= count);

    public static void RemovePiece(this Player player, Piece piece)
    {
        player.Role.Get<Bag>().Pieces.Remove(piece);
        player.Push(piece, 0);
    }

    /// <summary>Gives the prizes. Those that the bag has no room for are sent by mail.</summary>
    public static void Give(this Player player, params Prize[] prizes)
    {
        foreach (var prize in prizes)
        {
            if (RequestDispatcher.Features.Any(feature => FeatureGuard.Try(() => feature.TryGive(player, prize))))
                continue;

            if (player.Role.Get<Bag>().HasRoomFor(prize))
                player.AddToHero(prize);
            else
                player.Mail("背包已满|Your bag is full", "腾出地方后，再来取走这件东西。|Make some room, then claim this.", prize);
        }
    }

    private static void AddToHero(this Player player, Prize prize)
    {
        switch (prize)
        {
            case { Type: BootyItemType.BOOTY_ITEM_TYPE_EXP }:
                player.AddExperience(prize.Count);
                break;
            case { Currency: { } currency }:
                player.Give(currency, prize.Count);
                break;
            case { Type: BootyItemType.BOOTY_ITEM_TYPE_FIX_ATTR_EQUIP }:
                player.Push(player.Role.Get<Bag>().Add(prize.FixedPiece));
                break;
            case { Type: BootyItemType.BOOTY_ITEM_TYPE_EQUIP }:
                var quality = Math.Max(prize.Quality, (int)ColorQuality.COLOR_BAI);
                for (var i = 0; i < prize.Count; i++)
                    player.Push(player.Role.Get<Bag>().Add(prize.Item, quality));

                break;
            default:
                player.Give(prize.Item, prize.Count);
                break;
        }
    }

    public static Piece Add(this Bag bag, uint itemId, int quality)
    {
        var piece = new Piece { Gid = ++bag.LastGid, ItemId = itemId, Quality = quality };
        piece.DrawExtras(piece.Extras, new((int)(piece.Gid + itemId)));
        bag.Pieces.Add(piece);
        return piece;
    }

    private static Piece Add(this Bag bag, EquipBootyConfig made)
    {
        var extras = made.EquipExtraAttr.Where(static attr => attr.DataType != 0).Select(static attr => Tables<ExtraAttrCfg>.Get(row =>
        {
            var impact = row.ImpactData;
            return (impact.ZhaoShiID, impact.DataType, impact.Value) == (attr.ZhaoShiID, attr.DataType, attr.Value);
        }).AttrIdx);
        bag.Pieces.Add(new()
        {
            Gid = ++bag.LastGid,
            ItemId = made.EquipID,
            Level = made.Level,
            Quality = made.EquipQuality,
            Prefix = made.EquipPrefix,
            Extras = [.. extras],
        });
        return bag.Pieces[^1];
    }

    public static void FillBagData(this Bag bag, CSBagData data)
    {
        foreach (var stack in bag.Stacks.Where(static stack => stack.Count > 0).Take(Bag.MostRoom))
            Add(data, stack);

        // Saves of older versions may hold more pieces than the message has room for. The rest is sent once there is room.
        var pieces = bag.Pieces.Where(static piece => !piece.IsWorn && piece.IsKnown());
        foreach (var piece in pieces.Take(Bag.MostRoom - data.ItemCnt))
            piece.FillItemData(data.ItemData.AddNew(), 1);
    }

    /// <summary>Sends a piece of equipment in the bag; a count of 0 removes it from the client's bag.</summary>
    public static void Push(this Player player, Piece piece, uint count = 1) => player.Push<CSNotifyRoleDataDirty>(push =>
    {
        push.RoleData.HaveBagData = 1;
        piece.FillItemData(push.RoleData.BagData.ItemData.AddNew(), count);
    });

    public static Bag.Stack StackOf(this Player player, uint gid) =>
        player.Role.Get<Bag>().Stacks.Find(stack => stack.Gid == gid) ?? throw new Refusal(RefusalReason.NotOwned);

    public static Bag.Stack GetOrAddStack(this Player player, uint itemId) => player.Role.GetOrAddStack(itemId);

    public static Bag.Stack GetOrAddStack(this Role role, uint itemId)
    {
        var bag = role.Get<Bag>();
        var stack = bag.Stacks.Find(other => other.ItemId == itemId);
        if (stack is null)
            bag.Stacks.Add(stack = new() { Gid = ++bag.LastGid, ItemId = itemId });

        return stack;
    }

    /// <summary>Sends a stack with its new count.</summary>
    public static void Push(this Player player, Bag.Stack stack) => player.Push<CSNotifyRoleDataDirty>(push =>
    {
        push.RoleData.HaveBagData = 1;
        Add(push.RoleData.BagData, stack);
    });

    private static void Add(CSBagData data, Bag.Stack stack)
    {
        var item = data.ItemData.AddNew();
        item.ItemGID = stack.Gid;
        item.ItemID = stack.ItemId;
        item.StackCnt = stack.Count;
        item.ItemType = 1; // goods
        item.Detail.GoodsDetail = new();
    }
}
