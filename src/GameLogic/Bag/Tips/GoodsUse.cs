using ResDef;

namespace Q9Game;

/// <summary>What the buttons of goods' tips do.</summary>
public static partial class GoodsUse
{
    private static readonly Dictionary<GoodsFuncType, Action<GoodsInfo>> s_actions = [];

    /// <summary>For goods that aren't simply used up.</summary>
    public static void SetAction(GoodsFuncType type, Action<GoodsInfo> use) => s_actions[type] = use;

    /// <summary>Of several the player is asked how many.</summary>
    public static void Use(GoodsInfo info)
    {
        if (info.ConfigData?.GoodsConfig is not { } goods) return;
        if (s_actions.TryGetValue((GoodsFuncType)goods.Func.FuncValue, out var use)) use(info);
        else if (ActorHelper.GetItemNum(info.ItemID) < 2 || goods.ActiveFashionID != 0) UseUp(info, 1);
        else GameEvent.Get<IEquipUI>().ShowUseGoodsUI(new(UseGoodsType.BatchUse, info));
    }

    /// <summary>Makes whole things of scraps.</summary>
    public static void Compound(GoodsInfo debris)
    {
        if (GoodsInfo.MaxFashionDebrisNum(debris) >= 2) GameEvent.Get<IEquipUI>().ShowUseGoodsUI(new(UseGoodsType.BatchCompound, debris));
        else if (Cost.Item(debris.ItemID, debris.FuncParam).Check()) UseUp(debris, (uint)debris.FuncParam);
    }

    /// <summary>Leads to where the goods are needed.</summary>
    public static void Jump(GoodsInfo info)
    {
        if (ItemConfigMgr.Instance.GetGetGoodsWayConfig(info.ConfigData?.GoodsConfig?.UseJumpPanel ?? 0) is not { } way) return;
        if (way.FuncID == 0 || FuncOpenMgr.Instance.CheckFuncOpen((FuncType)way.FuncID, true)) UIJumpMsg.Instance.JumpUI(way.ParameterList);
    }

    public static void UseUp(GoodsInfo info, uint count, params int[] choice) => ShopNetMsgMgr.Instance.ItemUseReq(info.ItemGID, count, info.ItemID, choice);
}
