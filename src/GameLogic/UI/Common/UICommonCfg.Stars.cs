namespace Q9Game;

/// <summary>The stars of outfits and of gear.</summary>
public static partial class UICommonCfg
{
    private const string c_noSuit = "js_icon_cuilian_00";
    private const int c_starsInRow = 5;

    /// <summary>Five stars fill the row; further ones fill it again, in red.</summary>
    public static void SetFashionStar(int curStar, FashionStarNode node)
    {
        var isSecondRound = curStar > c_starsInRow;
        node.SetStar(isSecondRound ? curStar - c_starsInRow : curStar, c_starsInRow);
        node.SetDefaultImage(isSecondRound ? "zd_icon_tar_02" : "sz_icon_star");
        node.SetCurImage(isSecondRound ? "zd_icon_tar_01" : "zd_icon_tar_02");
    }

    /// <summary>The stars that a piece has on its way to the next suit.</summary>
    public static void SetEquipStar(GoodsInfo info, FashionStarNode node)
    {
        node.SetStar((int)(info.EquipStarLv - info.EquipWakeUpMinStarLv), DataCenterSys.Instance.m_curPlayerData?.EquipData.EquipMaxUpStarNum(info) ?? 0);
        node.SetCurImage(GetEquipStarImageName(info));
    }

    /// <summary>The star of the suit that a piece of equipment has woken up to.</summary>
    /// <param name="isMin">Of the suit that it has reached in full.</param>
    /// <param name="isNext">Of the suit after that.</param>
    public static string GetEquipStarImageName(GoodsInfo? info, bool isMin = false, bool isNext = false) =>
        (isNext ? info?.GetEquipNextStarLvSuitConfig : isMin ? info?.GetEquipMinStarLvSuitConfig : info?.GetEquipStarLvSuitConfig)?.Icon ?? c_noSuit;
}
