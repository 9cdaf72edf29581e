using System.Text.Json.Serialization;
using net;
using ResDef;

namespace PracticeServer;

/// <summary>A reward: an item, equipment, a currency or experience.</summary>
/// <param name="Item">Item id; 0 for currencies.</param>
/// <param name="Quality">Quality of equipment; 0 for everything else.</param>
public readonly record struct Prize(BootyItemType Type, uint Item, uint Count, int Quality = 0)
{
    /// <summary>The in-game currency that the prize is; null for anything else.</summary>
    [JsonIgnore]
    public CurrencyType? Currency
    {
        get
        {
            var type = (uint)Type;
            return type == 0 ? null : (CurrencyType?)Tables<CurrencyTypeConfig>.Rows.Find(row => row.BootyType == type)?.CurrencyType;
        }
    }

    [JsonIgnore]
    public bool IsEquipment => Type is BootyItemType.BOOTY_ITEM_TYPE_EQUIP or BootyItemType.BOOTY_ITEM_TYPE_FIX_ATTR_EQUIP;

    /// <summary>The equipment with given attributes that a <see cref="BootyItemType.BOOTY_ITEM_TYPE_FIX_ATTR_EQUIP"/> stands for.</summary>
    [JsonIgnore]
    public EquipBootyConfig FixedPiece
    {
        get
        {
            var id = Item;
            return Tables<EquipBootyConfig>.Get(row => row.BootyID == id);
        }
    }

    /// <summary>All rewards with this id in the table.</summary>
    public static Prize[] Booty(uint bootyId) => [.. Tables<BootyConfig>.Rows.Where(row => row.BootyID == bootyId).Select(Of)];

    /// <summary>Like <see cref="Booty"/>, without the rows for other hero levels. Equal limits mean all levels.</summary>
    public static Prize[] BootyForLevel(uint bootyId, uint level)
    {
        var rows = Tables<BootyConfig>.Rows.Where(row => row.BootyID == bootyId);
        return [.. rows.Where(row => row.MinLevel == row.MaxLevel || (row.MinLevel <= level && level <= row.MaxLevel)).Select(Of)];
    }

    private static Prize Of(BootyConfig row) => new((BootyItemType)row.ItemType, (uint)row.ItemID, (uint)row.ItemCnt, (int)row.BootyQuality);

    public static Prize Gold(uint count) => new(BootyItemType.BOOTY_ITEM_TYPE_GOLD, 0, count);

    public static Prize Diamond(uint count) => new(BootyItemType.BOOTY_ITEM_TYPE_DIAMOND, 0, count);

    public static Prize Goods(uint item, uint count = 1) => new(BootyItemType.BOOTY_ITEM_TYPE_GOODS, item, count);

    /// <summary>The prize for an item id, which can be an item, equipment or a currency.</summary>
    public static Prize OfItem(uint item, uint count = 1)
    {
        var money = Tables<CurrencyTypeConfig>.Rows.Find(row => row.ItemId == item && row.BootyType != 0);
        if (money is not null)
            return new((BootyItemType)money.BootyType, 0, count);

        var isEquipment = Tables<EquipConfig>.Rows.Exists(row => row.ItemID == item);
        return isEquipment ? new(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, item, count, (int)ColorQuality.COLOR_LAN) : Goods(item, count);
    }

    /// <summary>
    /// A random piece of equipment, as victories in a chapter bring it. All slots are equally likely, each better quality half as likely, in the second tier a
    /// third. Half of the third chapter's is of that tier, which heroes can wear soon. From the fourth on all is, and none is white; from the fifth on none
    /// is green.
    /// </summary>
    /// <param name="chapter">Elite chapters and team bosses have higher ids than the story's six, and give what the last of those does.</param>
    /// <param name="bag">If given, slots for which it has no piece of that tier yet come first.</param>
    /// <param name="isTreasure">
    /// Whether it is blue or better, and of the second tier as soon as a chapter has such gear: above all a weapon like the one in use, if the bag lacks one.
    /// </param>
    public static Prize RandomEquipment(uint chapter = 1, Bag? bag = null, bool isTreasure = false)
    {
        const uint firstOfSecondTier = 3;
        var tier = chapter > firstOfSecondTier || (chapter == firstOfSecondTier && (isTreasure || ServerRandom.Instance.Next(2) == 0)) ? 2 : 1;
        var slots = Tables<EquipConfig>.Rows.Where(row => row.PinJie == tier).GroupBy(static row => row.Type).ToArray();
        var missing = Array.FindAll(slots, row => bag?.Pieces.Exists(piece => piece.Config().Type == row.Key && piece.Config().PinJie >= tier) == false);
        var slot = ServerRandom.Instance.GetItems(missing.Length > 0 ? missing : slots, 1)[0].ToArray();
        if (isTreasure && Array.Find(missing, static row => row.Key == (int)EquipPosDefine.EquipWeapon) is { } weapons)
        {
            var kind = bag?.Pieces.Find(static piece => piece.IsWorn && piece.Config().Type == (int)EquipPosDefine.EquipWeapon)?.Config().WeaponType;
            slot = [.. weapons.Where(row => kind is null || row.WeaponType == kind)];
        }

        var quality = isTreasure || chapter > 4 ? ColorQuality.COLOR_LAN : chapter > firstOfSecondTier ? ColorQuality.COLOR_LV : ColorQuality.COLOR_BAI;
        while (quality < ColorQuality.COLOR_CHEN && ServerRandom.Instance.Next(tier + 1) == 0)
            quality++;

        return new(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, ServerRandom.Instance.GetItems(slot, 1)[0].ItemID, 1, (int)quality);
    }

    /// <summary>A random piece of the best tier that a hero of this level can wear. All slots are equally likely.</summary>
    public static uint RandomPieceFor(int level)
    {
        var tier = Tables<EquipConfig>.Rows.Where(row => row.WearMinLv <= Math.Max(1, level)).Max(static row => row.PinJie);
        var slots = Tables<EquipConfig>.Rows.Where(row => row.PinJie == tier).GroupBy(static row => row.Type).ToArray();
        return ServerRandom.Instance.GetItems(ServerRandom.Instance.GetItems(slots, 1)[0].ToArray(), 1)[0].ItemID;
    }
}

public static class Prizes
{
    /// <summary>Returns one prize of each kind, with the sum of the counts. Only some tables name the item that stands for a currency.</summary>
    public static IEnumerable<Prize> MergeEqual(this IEnumerable<Prize> prizes) => prizes
        .GroupBy(static prize => prize with { Item = prize.Currency is null ? prize.Item : 0, Count = 0 })
        .Select(static same => same.First() with { Count = (uint)Math.Min(int.MaxValue, same.Sum(static prize => prize.Count)) });

    /// <summary>Adds prizes to a message's reward list. If they don't fit, equal ones are merged, and what still doesn't fit is left out.</summary>
    public static void AddPrizes(this CSBootyAwardList list, params Prize[] prizes)
    {
        var room = CSBootyAwardList.AwardItemMax - list.AwardItemCnt;
        if (prizes.Length > room)
            prizes = [.. prizes.MergeEqual().Take(room)];

        foreach (var prize in prizes)
        {
            var award = list.AwardItem.AddNew();
            award.AwardItemType = (int)prize.Type;
            award.AwardItemID = (int)prize.Item;
            award.AwardItemCnt = (int)prize.Count;
            award.AwardItemRunParam[0] = prize.Quality;
            award.AwardItemRunParam[1] = prize.Quality > 0 ? 1 : 0;
            if (prize.Type == BootyItemType.BOOTY_ITEM_TYPE_FIX_ATTR_EQUIP)
                award.AwardItemParam[0] = (int)prize.FixedPiece.EquipID;
        }
    }

    /// <summary>Gives prizes and adds them to the reply's reward list. Refuses the request when the bag is full.</summary>
    public static void Reward(this Player player, CSBootyAwardList list, params Prize[] prizes)
    {
        Refusal.Unless(player.Role.Get<Bag>().HasRoomFor(prizes), RefusalReason.BagFull);
        player.Give(prizes);
        list.AddPrizes(prizes);
    }
}
