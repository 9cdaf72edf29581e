/*
 * Builds sample items and fills the windows that show them: equipment tips, bag, rewards and big
 * prize. Award, Equip and Goods make the server's messages, and the Fill methods hand them to
 * their window or to the player data it reads. The Fill methods are private and uncalled here, so
 * they are found by reflection through name and parameter type.
 */
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

internal static class ItemSamples
{
    public static CSBootyAwardItem Award(BootyItemType type, int count, int itemId = 0, int quality = 0)
    {
        var item = new CSBootyAwardItem { AwardItemType = (int)type, AwardItemID = itemId, AwardItemCnt = count };
        // Quality has no field of its own in an award and travels in the first run parameter.
        item.AwardItemRunParam[0] = quality;
        return item;
    }

    /// <summary>
    /// An equip doesn't stack, so its count is 1, and its values stand in EquipDetail, where Goods
    /// fills GoodsDetail instead.
    /// </summary>
    public static CSItemData Equip(uint gid, uint itemId, ColorQuality quality = ColorQuality.COLOR_ZI, uint starLv = 0, bool isLocked = false) => new()
    {
        ItemGID = gid, ItemID = itemId, StackCnt = 1, ItemType = (byte)ItemType.ITEM_EQUIP,
        Detail = new() { EquipDetail = new() { Level = 5, Quality = (int)quality, Prefix = 1, StarLv = starLv, IsLock = (byte)(isLocked ? 1 : 0) } },
    };

    public static CSItemData Goods(uint gid, uint itemId, uint count) =>
        new() { ItemGID = gid, ItemID = itemId, StackCnt = count, ItemType = (byte)ItemType.ITEM_GOODS, Detail = new() { GoodsDetail = new() } };

    private static void Fill(EquipPropertyTipsUI window)
    {
        var (worn, other) = (new GoodsInfo(), new GoodsInfo());
        // The worn piece is of another quality than the other one, which gets the default
        // COLOR_ZI, so that the two sides of the comparison differ.
        worn.UpdateData(Equip(1, 10001, ColorQuality.COLOR_LV));
        other.UpdateData(Equip(2, 10002));
        ProfileSamples.LogIn();
        window.Init(other, new(YOffset: -200, IsLockShown: true, HasButtons: true));
        window.SetOtherInfo(worn, needShowBtn: true);
    }

    private static void Fill(RoleUI window)
    {
        ProfileSamples.LogIn();
        var player = DataCenterSys.Instance.m_curPlayerData!;
        // Space for 100, well above the 12 items that follow.
        player.UpdateBagSize(new() { Size = 100 });
        CSItemData[] bag =
        [
            Equip(11, 10002), Equip(12, 10003, ColorQuality.COLOR_CHEN), Equip(13, 10014, ColorQuality.COLOR_LV), Equip(14, 10011, ColorQuality.COLOR_LAN, isLocked: true), Equip(15, 10015, ColorQuality.COLOR_BAI),
            Goods(21, 1021, 12), Goods(22, 1010, 3), Goods(23, 1003, 1), Goods(24, 1006, 250), Goods(25, 1005, 2), Goods(26, 1001, 1), Goods(27, 1008, 5),
        ];
        // Equip has no parameter for this mark, so it is set before Update hands the bag over.
        bag[0].Detail.EquipDetail!.IsNew = 1;
        player.Update(
            new()
            {
                HaveBagData = 1, BagData = new() { ItemCnt = bag.Length, ItemData = bag },
                HaveEquipData = 1, EquipData = new() { EquipCnt = 3, EquipList = [Equip(1, 10001, ColorQuality.COLOR_LAN), Equip(2, 10012, ColorQuality.COLOR_LV), Equip(3, 10015, ColorQuality.COLOR_ZI)] },
            },
            isDirty: true);
        GameEvent.Get<IHeadSettingUI>().TitleIdChange(2);
    }

    private static void Fill(GetRewardUI window)
    {
        window.Init(
        [
            Award(BootyItemType.BOOTY_ITEM_TYPE_GOLD, 120000),
            Award(BootyItemType.BOOTY_ITEM_TYPE_DIAMOND, 60),
            Award(BootyItemType.BOOTY_ITEM_TYPE_EQUIP, 1, 10001, (int)ColorQuality.COLOR_ZI),
            Award(BootyItemType.BOOTY_ITEM_TYPE_GOODS, 3, 1003),
            Award(BootyItemType.BOOTY_ITEM_TYPE_GOODS, 1, 1010),
        ]);
        window.SetCostBtn(CurrencyType.CURRENCY_DIAMOND, "60", null);
    }

    private static void Fill(GetBigPrizeUI window) => window.SetData(Award(BootyItemType.BOOTY_ITEM_TYPE_GOODS, 1, 1003));
}
