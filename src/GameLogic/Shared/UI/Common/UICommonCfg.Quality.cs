using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Colours and names of qualities. Both are in the text table, colours as "rrggbb".</summary>
public static partial class UICommonCfg
{
    public static Color GetQualityColor(int qualityLv) => ParseColor(GetColorText(qualityLv));

    /// <summary>Text colour for texts with an outline.</summary>
    /// <param name="isTop">For gold, which is a gradient: true returns its upper colour, false the lower.</param>
    public static Color GetHasOutlineQualityColor(int qualityLv, bool isTop = true) => ParseColor(GetHasOutlineColorText(qualityLv, isTop));

    public static Color GetQualityOutLineColor(int quality) => ParseColor(GetOutlineColorText(quality));

    public static string GetColorText(int quality) =>
        ByQuality(quality, TextDefine.ID_LABEL_COLOR_PURE_BAI, TextDefine.ID_LABEL_COLOR_PURE_RAINBOW_NO_OUTLINE, TextDefine.ID_LABEL_COLOR_DESC_HUI);

    public static string GetHasOutlineColorText(int quality, bool isTop = true) => ByQuality(
        quality,
        TextDefine.ID_LABEL_COLOR_DESC_BAI,
        isTop ? TextDefine.ID_LABEL_COLOR_FADE_RAINBOW_UP : TextDefine.ID_LABEL_COLOR_FADE_RAINBOW_BOTTOM,
        TextDefine.ID_LABEL_COLOR_DESC_HUI);

    public static string GetOutlineColorText(int quality) => ByQuality(quality, TextDefine.ID_LABEL_COLOR_OUTLINE_BAI, TextDefine.ID_LABEL_COLOR_PURE_BAI);

    public static string GetColorName(int quality) =>
        ByQuality(quality, TextDefine.ID_LABEL_COMM_COLOR_CN_NAME_BAI, TextDefine.ID_LABEL_COMM_COLOR_CN_NAME_GOLDEN);

    public static string GetEquipQualityName(int quality) => ByQuality(quality, TextDefine.ID_LABEL_QUALITY_NAME_WHITE, TextDefine.ID_LABEL_QUALITY_NAME_GOLD);

    public static string GetColorPetName(int quality) => ByQuality(quality, TextDefine.ID_LABEL_PET_QUALITY_BAI);

    public static string GetColorQiYuanName(int quality) => ByQuality(quality, TextDefine.ID_LABEL_TIANFU_QUALITY_BAI);

    public static string GetColorFaBaoHunLingName(int quality) => ByQuality(quality, TextDefine.ID_LABEL_FABAO_QUALITY_BAI);

    /// <summary>Picks a quality's text. Those from white to red have consecutive ids; qualities without a text get that of white.</summary>
    private static string ByQuality(int quality, TextDefine white, TextDefine gold = default, TextDefine none = default) => G.R((ColorQuality)quality switch
    {
        >= ColorQuality.COLOR_BAI and <= ColorQuality.COLOR_HONG => white + quality - (int)ColorQuality.COLOR_BAI,
        ColorQuality.COLOR_GOLD when gold != default => gold,
        ColorQuality.COLOR_NONE when none != default => none,
        _ => white,
    });
}
