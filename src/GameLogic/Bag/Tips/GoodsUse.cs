using ResDef;

namespace Q9Game;

/// <summary>What the use button of an item's tips does.</summary>
public static partial class GoodsUse
{
    private static readonly Dictionary<GoodsFuncType, Action<GoodsInfo>> s_actions = [];

    /// <summary>For goods that aren't simply used up.</summary>
    public static void SetAction(GoodsFuncType type, Action<GoodsInfo> use) => s_actions[type] = use;
}
