using ResDef;

namespace Q9Game;

/// <summary>The actions of the buttons in the tips of goods.</summary>
public static partial class GoodsUse
{
    private static readonly Dictionary<GoodsFuncType, (Action<GoodsInfo> Use, Func<GoodsInfo, bool>? Allows)> s_actions = [];

    /// <summary>Registers what "use" does with goods that aren't simply consumed.</summary>
    /// <param name="allows">Checks whether the item can be used, and tells the player if not. The tips stay open then.</param>
    public static void SetAction(GoodsFuncType type, Action<GoodsInfo> use, Func<GoodsInfo, bool>? allows = null) => s_actions[type] = (use, allows);

    /// <summary>Uses the item. If the player has several, asks how many.</summary>
    public static void Use(GoodsInfo info)
    {
        if (info.ConfigData?.GoodsConfig is not { } goods)
            return;

        var (use, allows) = s_actions.GetValueOrDefault((GoodsFuncType)goods.Func.FuncValue);
        if (allows?.Invoke(info) == false)
            return;

        CloseTips();
        if (use is not null)
            use(info);
        else if (ActorHelper.GetItemNum(info.ItemID) < 2)
            Consume(info, 1);
        else
            GameEvent.Get<IEquipUI>().ShowUseGoodsUI(new(UseGoodsType.BatchUse, info));
    }

    /// <summary>Combines scraps into whole items. If there are enough for several, asks how many.</summary>
    public static void CombineScraps(GoodsInfo debris)
    {
        CloseTips();
        if (GoodsInfo.MaxFashionDebrisNum(debris) >= 2)
            GameEvent.Get<IEquipUI>().ShowUseGoodsUI(new(UseGoodsType.BatchCompound, debris));
        else
            Consume(debris, (uint)debris.FuncParam);
    }

    /// <summary>Opens the window where the goods are needed.</summary>
    public static void JumpToUse(GoodsInfo info)
    {
        if (ItemConfigMgr.Instance.GetGetGoodsWayConfig(info.ConfigData?.GoodsConfig?.UseJumpPanel ?? 0) is not { } way)
            return;

        if (!FuncOpenMgr.Instance.CheckFuncOpen((FuncType)way.FuncID, showTips: true))
            return;

        CloseTips();
        UIJumpMsg.Instance.JumpUI(way.ParameterList);
    }

    public static void Consume(GoodsInfo info, uint count, params int[] choice) => ShopNetMsgMgr.Instance.ItemUseReq(info.ItemGID, count, info.ItemID, choice);

    private static void CloseTips() => GameEvent.Get<IEquipUI>().CloseEquipProTipUI();
}
