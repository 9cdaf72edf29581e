namespace Q9Game;

public static partial class UICommonCfg
{
    private const string c_noSuit = "js_icon_cuilian_00";

    /// <summary>The star of the suit that a piece of equipment has woken up to.</summary>
    /// <param name="isMin">Of the suit that it has reached in full.</param>
    /// <param name="isNext">Of the suit after that.</param>
    public static string GetEquipStarImageName(GoodsInfo? info, bool isMin = false, bool isNext = false) =>
        (isNext ? info?.GetEquipNextStarLvSuitConfig : isMin ? info?.GetEquipMinStarLvSuitConfig : info?.GetEquipStarLvSuitConfig)?.Icon ?? c_noSuit;
}
