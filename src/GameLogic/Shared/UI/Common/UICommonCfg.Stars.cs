namespace Q9Game;

/// <summary>Stars of outfits and of equipment.</summary>
public static partial class UICommonCfg
{
    private const string c_noSuit = "js_icon_cuilian_00";
    private const int c_starsInRow = 5;

    /// <summary>Shows up to five stars; further ones fill the row a second time, in red.</summary>
    public static void SetFashionStar(int curStar, FashionStarNode node)
    {
        var isSecondRound = curStar > c_starsInRow;
        node.SetStar(isSecondRound ? curStar - c_starsInRow : curStar, c_starsInRow);
        node.SetDefaultImage(isSecondRound ? "zd_icon_tar_02" : "sz_icon_star");
        node.SetCurImage(isSecondRound ? "zd_icon_tar_01" : "zd_icon_tar_02");
    }

    /// <summary>Shows the stars that a piece of equipment has on its way to the next set bonus.</summary>
    public static void SetEquipStar(GoodsInfo info, FashionStarNode node)
    {
        node.SetStar((int)(info.EquipStarLv - info.EquipWakeUpMinStarLv), DataCenterSys.Instance.m_curPlayerData?.EquipData.EquipMaxUpStarNum(info) ?? 0);
        node.SetCurImage(GetEquipStarImageName(info));
    }

    /// <summary>Sprite for the stars of the set bonus that a piece of equipment has reached.</summary>
    /// <param name="isMin">For the set bonus that is complete.</param>
    /// <param name="isNext">For the next set bonus.</param>
    public static string GetEquipStarImageName(GoodsInfo? info, bool isMin = false, bool isNext = false) =>
        (isNext ? info?.GetEquipNextStarLvSuitConfig : isMin ? info?.GetEquipMinStarLvSuitConfig : info?.GetEquipStarLvSuitConfig)?.Icon ?? c_noSuit;
}
