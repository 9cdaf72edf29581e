/*
 * Checks how the item managers look up and combine rows of the configuration tables. Each test
 * puts its own rows into Store and then queries the managers, which read the tables when they are
 * first needed. Some results also depend on the current player in DataCenterSys, so tests set that
 * player only after the queries that have to run without one.
 */
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Config;

public class ItemConfigMgrTests : TableTest
{
    private const uint c_fashion = 5, c_token = 9;

    private static ItemConfigMgr Items => ItemConfigMgr.Instance;

    [Fact]
    public void Star_sets_are_found_by_their_number_of_stars()
    {
        // Without a table the result is int.MaxValue. This query has already looked for the table,
        // so the reset is needed before the new rows can be seen.
        Assert.Equal(int.MaxValue, Items.GetEquipStarLvSuitCfgTypeLv(0));
        Engine.EngineLoop.Reset();
        // The rows are out of order on purpose, so the lookups cannot rely on the order in the
        // file.
        Store.Add(new uint[] { 12, 4, 8 }.Select(star => new EquipStarLvSuitConfig { SuitStarLv = star }).ToArray());

        // Type 0 gives the lowest number of stars, type 1 the highest, and an unknown type
        // int.MinValue.
        Assert.Equal((4, 12, int.MinValue), (Items.GetEquipStarLvSuitCfgTypeLv(0), Items.GetEquipStarLvSuitCfgTypeLv(1), Items.GetEquipStarLvSuitCfgTypeLv(2)));
        // Finds the next set at or above the given stars: 3 gives 4, and 5 gives 8. Zero stars
        // give none, although 4 is above it.
        Assert.Equal(new uint?[] { null, 4, 4, 8, 12 }, new uint[] { 0, 3, 4, 5, 9 }.Select(star => Items.GetEquipStarLvSuitConfig(star)?.SuitStarLv));
        // Finds the best set already reached, so it rounds down: 7 stars give 4, and 3 give none.
        Assert.Equal(new uint?[] { null, 4, 4, 8 }, new uint[] { 3, 4, 7, 8 }.Select(star => Items.GetEquipMinStarLvSuitConfig(star)?.SuitStarLv));
    }

    [Fact]
    public void Items_and_equipment_share_one_description()
    {
        Store.Add(
            new GoodsConfig
            {
                ItemID = 1, Name = "pill", IconName_Man = "m", IconName_Women = "w", Quality = 3,
                CanCompose = 2, ItemType = 2, FuncDesc = "heals", GetWayList = [0, 5, 0, 7],
            },
            new GoodsConfig { ItemID = 2, IconName_Man = "m" });
        // ID 1 is also among the goods, which take precedence, as the checks on the pill show.
        Store.Add(new EquipConfig { ItemID = 1 }, new EquipConfig { ItemID = 10, Name = "sword", Type = 1, WearMinLv = -3, Icon = "s" });
        // Makes item 2 the default, which DefaultEmptyCfgData returns below.
        Store.Add(new FuncParamConfig { FuncID = (int)FuncIdDef.DefaultItemCfgID, FuncVal = 2 });
        var mgr = ItemConfigDataMgr.Instance;

        var pill = mgr.GetItemConfig(1)!;
        Assert.Equal((ItemType.ITEM_GOODS, "pill", "m", 3, "heals"), (pill.ItemType, pill.ItemName, pill.IconName, pill.Quality, pill.Desc));
        // A CanCompose of 2 counts as false. The lowest level for wearing is at least 1, both for
        // the pill, which has none, and for the sword with its -3.
        Assert.Equal((2, false, 1), (pill.SubType, pill.CanCompose, pill.WearMinLv));
        var sword = mgr.GetItemConfig(10)!;
        Assert.Equal((ItemType.ITEM_EQUIP, "sword", "s", 0), (sword.ItemType, sword.ItemName, sword.IconName, sword.Quality));
        Assert.Equal((1, 1), (sword.SubType, sword.WearMinLv));
        Assert.Null(mgr.GetItemConfig(3));
        Assert.Same(mgr.GetItemConfig(2), mgr.DefaultEmptyCfgData);
        // Zeros in the list are empty places and are left out.
        Assert.Equal([5u, 7u], Items.GetGoodsWayIdList(1));

        DataCenterSys.Instance.m_curPlayerData = new PlayerData { BodyType = RoleBodyType.ROLE_BODY_FEMALE };
        // The icon is chosen when it is read: the pill was fetched before there was a player, yet
        // now shows the women's icon. Item 2 has no such icon and falls back to the men's.
        Assert.Equal(("w", "m"), (pill.IconName, mgr.GetItemConfig(2)!.IconName));
    }

    [Fact]
    public void Box_contents_are_copied_from_the_reply()
    {
        GameEvent.Init();
        var answer = new CSClickBoxItemRes { ItemID = 7 };
        ItemConfigDataMgr.Instance.UpdateItemRandomRateData(answer);
        // Changes the reply after it was handed over; the stored one must keep ID 7.
        answer.ItemID = 8;
        Assert.Equal(7u, ItemConfigDataMgr.Instance.GetCsClickBoxItemRes(7)?.ItemID);
        Assert.Null(ItemConfigDataMgr.Instance.GetCsClickBoxItemRes(8));
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("always listed", true)]
    [InlineData("has the token", true)]
    [InlineData("active", true)]
    [InlineData("worn", true)]
    public void A_bond_is_listed_once_one_of_its_fashions_is_available(string why, bool isListed)
    {
        var showType = (byte)(why == "always listed" ? 0 : 1);
        Store.Add(new FashionConfig { FashionID = c_fashion, ShowType = showType, ActiveData = new() { ConditionParam1 = (int)c_token } });
        Store.Add(new GoodsConfig { ItemID = c_token, ItemType = (byte)ItemType.ITEM_GOODS });
        // Bond 1 has two rows, one for each level, but may appear just once in the list. Bond 2
        // needs the same fashion but begins at level 3, and is not expected in any case.
        Store.Add(Bond(1, 1), Bond(1, 2), Bond(2, 3));
        // There is no player yet, which gives null rather than an empty list.
        Assert.Null(Items.GetYuanFenIDList());

        var player = DataCenterSys.Instance.m_curPlayerData = new PlayerData();
        player.FashionData.m_dictFashionInfoMaps[c_fashion] = new FashionInfo(c_fashion) { m_isActive = why == "active", m_isWearing = why == "worn" };
        player.FashionData.m_yuanfenLvDic[1] = 2;
        if (why == "has the token")
            player.EquipData.UpdateBagItemData(new CSBagData { ItemData = [new() { ItemGID = 1, ItemID = c_token, StackCnt = 1 }] });

        Assert.Equal(isListed ? [1u] : [], Items.GetYuanFenIDList());
    }

    /// <summary>
    /// Fills the first of four demands; the others keep a FashionID of 0 and must not count as
    /// fashions.
    /// </summary>
    private static FashionYuanfenConfig Bond(uint id, byte level) =>
        new() { YuanfenID = id, YuanfenLevel = level, UpNeedDemand = [new() { FashionID = c_fashion }, new(), new(), new()] };
}
