/*
 * Builds made-up goods, gear and rewards, and hands them to the windows that show them. The Fill
 * overloads are told apart by the window type of their parameter. Award, Equip and Goods make
 * protocol messages, and Award also serves the platform and shop samples. Several gear windows
 * take a piece that the current player wears instead, so his data must be loaded before they are
 * filled.
 */
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of goods, gear and rewards, for <see cref="WindowSamples"/>.</summary>
internal static class ItemSamples
{
    /// <summary>
    /// Quality travels in the first slot of AwardItemRunParam, which is written by index, so a new
    /// message must already hold that slot. Award(BOOTY_ITEM_TYPE_EQUIP, 1, 10001, (int)COLOR_ZI)
    /// gives one item 10001 with COLOR_ZI in slot 0; gold and diamonds leave the item and the
    /// quality at 0.
    /// </summary>
    public static CSBootyAwardItem Award(BootyItemType type, int count, int itemId = 0, int quality = 0)
    {
        var item = new CSBootyAwardItem { AwardItemType = (int)type, AwardItemID = itemId, AwardItemCnt = count };
        item.AwardItemRunParam[0] = quality;
        return item;
    }

    /// <summary>
    /// Gear doesn't stack, so the count is fixed at 1, and the lock flag becomes a byte of 1 or 0.
    /// </summary>
    public static CSItemData Equip(uint gid, uint itemId, ColorQuality quality = ColorQuality.COLOR_ZI, uint starLv = 0, bool isLocked = false) => new()
    {
        ItemGID = gid, ItemID = itemId, StackCnt = 1, ItemType = (byte)ItemType.ITEM_EQUIP,
        Detail = new() { EquipDetail = new() { Level = 5, Quality = (int)quality, Prefix = 1, StarLv = starLv, IsLock = (byte)(isLocked ? 1 : 0) } },
    };

    public static CSItemData Goods(uint gid, uint itemId, uint count) =>
        new() { ItemGID = gid, ItemID = itemId, StackCnt = count, ItemType = (byte)ItemType.ITEM_GOODS, Detail = new() { GoodsDetail = new() } };

    /// <summary>
    /// Compares two pieces. They have different GIDs, 1 and 2, and different qualities, COLOR_LV
    /// and the default COLOR_ZI.
    /// </summary>
    private static void Fill(EquipPropertyTipsUI window)
    {
        var (worn, other) = (new GoodsInfo(), new GoodsInfo());
        worn.UpdateData(Equip(1, 10001, ColorQuality.COLOR_LV));
        other.UpdateData(Equip(2, 10002));
        window.Init(other, new(YOffset: -200, IsLockShown: true, HasButtons: true));
        window.SetOtherInfo(worn, needShowBtn: true);
    }

    /// <summary>
    /// Looked up again at each read. It throws if no player data is loaded or if he wears nothing.
    /// </summary>
    private static GoodsInfo Worn => DataCenterSys.Instance.m_curPlayerData!.EquipData.GetEquippedData()[0];

    private static void Fill(EquipForgeUI window) => window.Init(Worn);

    /// <summary>
    /// The worn piece must have at least one hole, or First throws.
    /// </summary>
    private static void Fill(EquipChooseStoneUI window) => window.Init(Worn, Worn.Holes.First());

    private static void Fill(EquipDecomposeTipUI window) => window.Init(Worn);

    private static void Fill(EquipPropertyDetailUI window) => window.Init(EquipPropertyDetailUIType.player, 0);

    private static void Fill(EquipQualitySuitUI window) => window.SetType(EnumSuitUITabType.TYPE_PINZHI);

    private static void Fill(EquipXiLianUI window) => window.Init(Worn.ItemGID);

    private static void Fill(StoneCompoundResultUI window) => window.Init(19001, 19002);

    private static void Fill(ChooseBoxUI window) => window.Init(ItemTips.MakeInfo(19042, 1500));

    private static void Fill(ChooseMultiBoxUI window) => window.Init(ItemTips.MakeInfo(19043, 1500));

    private static void Fill(UseGoodsUI window) => window.Init(new(UseGoodsType.BatchUse, ItemTips.MakeInfo(1003, 1500)));

    private static void Fill(DiyTreasuryGetAwardUI window) => window.RefreshUI([Award(BootyItemType.BOOTY_ITEM_TYPE_GOLD, 5000)]);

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
