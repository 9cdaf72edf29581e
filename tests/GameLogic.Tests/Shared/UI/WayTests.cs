using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

public class WayTests : SampleTest
{
    /// <summary>Otherwise the button of a task or an item does nothing.</summary>
    [Fact]
    public void Every_way_leads_somewhere()
    {
        StartGame("en");
        const int jump = 1;
        var jumps = 0;

        // A jump to an unknown place doesn't raise it.
        GameEvent.AddListener(IJiangHuTaskUI_Event.CloseTaskUI, () => jumps++);
        var lost = Tables<GetGoodsWayConfig>.Rows.FindAll(static way => way.EventType == jump).FindAll(way =>
        {
            var before = jumps;
            UIJumpMsg.Instance.JiangHuTaskJumpUI(way.ParameterList);
            return jumps == before;
        });
        Assert.Empty(lost.Select(static way => way.WayName));
    }

    /// <summary>Otherwise the tips of goods send players to a market that doesn't have them.</summary>
    [Fact]
    public void The_market_sells_what_is_found_there()
    {
        var ways = Tables<GetGoodsWayConfig>.Rows.FindAll(static way => way.FuncID == (uint)FuncType.FUNC_TYPE_SHOP_HOT).ConvertAll(static way => way.WayId);
        var sold = Tables<ShopConfig>.Rows.FindAll(static row => row.ShopType == (int)ShopTypeEnum.SHOP_TYPE_HOT).ConvertAll(static row => (uint)row.ItemID);
        var missing = Tables<GoodsConfig>.Rows.FindAll(goods => goods.GetWayList.Intersect(ways).Any() && !sold.Contains(goods.ItemID));
        Assert.Empty(missing.Select(static goods => goods.Name));
    }

    /// <summary>Otherwise heroes pay for what they can't use yet.</summary>
    [Fact]
    public void The_market_sells_goods_once_they_are_of_use()
    {
        var early = Tables<ShopConfig>.Rows
            .Where(static row => row.ShopType == (int)ShopTypeEnum.SHOP_TYPE_HOT)
            .Where(static row => Math.Max(1, row.RequiredLevel) < UseLevel((uint)row.ItemID));
        Assert.Empty(early.Select(static row => row.ItemID));

        // What leads wings and mounts to the next tier is of no use before the hero's level for that tier.
        Assert.Equal(Tables<WingStageConfig>.Rows[1].MinPlayerLv, UseLevel(Tables<WingStageConfig>.Rows[0].CostItemID));
        Assert.Equal(Tables<HorseStageConfig>.Rows[1].MinPlayerLv, UseLevel(Tables<HorseStageConfig>.Rows[0].CostItemID));

        static uint UseLevel(uint itemId) => Tables<GoodsConfig>.Get(goods => goods.ItemID == itemId).UseLevel;
    }

    /// <summary>Otherwise goods say "From level 1", and their button "Go" asks for a higher one. Consumables have a button "Use" instead.</summary>
    [Fact]
    public void Goods_are_of_use_once_their_window_opens()
    {
        var early = Tables<GoodsConfig>.Rows
            .Where(static goods => goods.ItemType != (int)GoodsTypeDefine.GOODS_TYPE_CONSUMABLE)
            .Where(static goods => Math.Max(1, goods.UseLevel) < OpenLevel(goods.UseJumpPanel));
        Assert.Empty(early.Select(static goods => goods.Name));

        static uint OpenLevel(uint wayId)
        {
            var func = Tables<GetGoodsWayConfig>.Rows.Find(way => way.WayId == wayId)?.FuncID;
            return Tables<FuncOpenConfig>.Rows.Find(row => row.FuncID == func)?.OpenLevel ?? 1;
        }
    }
}
