using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Sprites and colours of qualities, ranks, buttons and a boss's health. Qualities are numbered like <see cref="ColorQuality"/>.</summary>
public static partial class UICommonCfg
{
    /// <summary>Outline colours of button texts, by the button's sprite.</summary>
    private static readonly Dictionary<string, string> s_buttonOutlines = new()
    {
        ["common_btn_median_yellow"] = "84582a", ["common_btn_big_yellow"] = "84582a",
        ["Com_btn_003"] = "84582a", ["Com_btn_013"] = "84582a", ["Com_btn_014"] = "84582a", ["Com_btn_015"] = "84582a",
        ["common_btn_median_green"] = "2B7E2A", ["common_btn_big_green"] = "2B7E2A", ["Com_btn_009"] = "2B7E2A",
        ["Com_btn_018"] = "ffb700", ["Com_btn_019"] = "ffb700", ["Com_btn_020"] = "ffb700",
        ["Com_btn_004"] = "88725b", ["Com_btn_005"] = "88725b", ["Com_btn_006"] = "88725b",
        ["Com_btn_010"] = "a1481d", ["Com_btn_011"] = "a1481d", ["Com_btn_012"] = "a1481d",
    };

    /// <summary>Colours of the layers of a boss's health bar. They repeat after the last.</summary>
    private static readonly Color[] s_bossHp =
    [
        Rgb(255, 215, 0), Rgb(129, 210, 47), Rgb(191, 188, 26), Rgb(255, 199, 0), Rgb(176, 153, 255), Rgb(0, 215, 168), Rgb(254, 138, 255), Rgb(0, 218, 112),
        Rgb(128, 200, 227),
    ];

    public static string GetConfirmUIBtnIcon(ConfirmUIBtnIconType type) => GetConfirmUIBtnIcon(type, out _);

    /// <param name="outlineColor">Outline colour of the button's text.</param>
    public static string GetConfirmUIBtnIcon(ConfirmUIBtnIconType type, out string outlineColor)
    {
        (var icon, outlineColor) = type switch
        {
            ConfirmUIBtnIconType.Confirm or ConfirmUIBtnIconType.Orange or ConfirmUIBtnIconType.IsGray => ("common_btn_big_yellow", "84582A"),
            ConfirmUIBtnIconType.Cancle or ConfirmUIBtnIconType.Green => ("common_btn_big_green", "2B7E2A"),
            ConfirmUIBtnIconType.Gray => ("Com_btn_013", "88725b"),
            ConfirmUIBtnIconType.Hoary => ("Com_btn_004", "88725b"),
            ConfirmUIBtnIconType.DarkGray => ("Com_btn_015", "5b514a"),
            _ => ("", "ffffff"),
        };
        return icon;
    }

    /// <param name="outline">Outline that gets the colour of the button.</param>
    public static string GetConfirmUIBtnIcon(ConfirmUIBtnIconType type, Outline? outline)
    {
        var icon = GetConfirmUIBtnIcon(type, out var color);
        outline?.Color = ParseColor(color);
        return icon;
    }

    /// <summary>Outline colour of a button's text by the button's sprite; empty if the sprite is unknown.</summary>
    public static string GetBtnTxtOtlColorByBtnName(string? btnName) => s_buttonOutlines.GetValueOrDefault(btnName ?? "", "");

    public static string GetItemQualityImgName(int quality) =>
        "common_board_quality_" + Pick(quality, 2, "white", "green", "blue", "purple", "orange", "red", "cai");

    /// <summary>Frame sprites of the JiangHu treasures.</summary>
    public static string GetJiangHuMiBaoFrame(int quality) => "jhmb_frame_" + Pick(quality, 2, "white", "green", "blue", "purple", "yellow", "red", "color");

    /// <summary>Sprite of the shade over a claimed reward.</summary>
    public static string GetItemBlackMask() => "common_board_quality_mask";

    /// <summary>Sprite of the tick on a claimed reward.</summary>
    public static string HasGetIcon() => "common_img_gou";

    public static string GetQualityReForge(int quality) => "js_icon_pztz_" + Pick(quality, 2, "01", "02", "03", "04", "05", "06", "07");

    public static string GetPetQualityImgName(int quality) =>
        "cw_board_quality_" + Pick(quality, 2, "white", "green", "blue", "purple", "orange", "red", "orange");

    public static string GetEquipTipQualityImgName(int quality) =>
        quality is < 0 or > 7 ? "Com_QtyBgImg_whitedi" : "common_tips_board_01_" + Pick(quality, 4, "cai", "purple", "orange", "red");

    public static string GetEquipPropertyTipsTopBgImageRes(int quality) =>
        Pick(quality, 1, "", "white", "green", "blue", "purple", "orange", "red", "colour") is { Length: > 0 } name ? "common_tips_board_00_" + name : "";

    public static string GetCardQualityImgBgName(int quality) => GetCardQualityBKName(quality) + "_d";

    public static string GetCardQualityBKName(int quality) => "kp_img_kp_" + Pick(quality, 3, "lv", "lan", "zi", "cheng", "hong", "hong");

    public static string GetShenJiQualityBgInBattle(int quality) => "xs_frame_" + Pick(quality, 4, "17", "18", "19", "25");

    public static string GetMenKeQualityIcon(int quality) => "mk_common_quality_" + Pick(quality, 4, "blue", "purple", "orange", "red", "cai");

    public static string GetXianDaoQualityIcon(int quality) => "xdxd_jn" + Pick(quality, 2, "01", "02", "03", "04");

    public static string GetXianDaoQualityBg(int quality) => "xdxd_jn_b_" + Pick(quality, 2, "1", "2", "3", "4");

    public static string GetXianDaoQualityBgSlot(int quality) => "xdxd_jn_s_" + Pick(quality, 2, "1", "2", "3", "4");

    /// <summary>Medals of the first three ranks; empty for all others.</summary>
    public static string GetRankImg(int rank) => Pick(rank, 1, "", "ph_icon_jin", "ph_icon_yin", "ph_icon_tong");

    /// <inheritdoc cref="GetRankImg"/>
    public static string GetRankImgByXiaoFei(int rank) => Pick(rank, 1, "", "xf_icon_jin", "xf_icon_yin", "xf_icon_tong");

    public static string GetRankImgBgByXiaoFei(int rank) => "xf_dt_" + Pick(rank, 1, "04", "01", "02", "03");

    public static string GetSexIcon(RoleBodyType bodyType) => Pick((int)bodyType, (int)RoleBodyType.ROLE_BODY_MALE, "", "common_img_boy", "common_img_girl");

    public static string GetMenKeTypeIcon(MenKeType type) => "mk_icon_type_" + type switch
    {
        MenKeType.FuZhu => "fz",
        MenKeType.CiKe => "ck",
        _ => "zs",
    };

    /// <summary>Background of a sect officer, by rank.</summary>
    public static string GetOfficerBgRes(MenPaiNpcConfig npcConfig) => npcConfig.SortID switch
    {
        1 => G.R(TextDefine.ID_IMAGE_MENPAI_OFFICER_GROUND_1),
        2 or 3 => G.R(TextDefine.ID_IMAGE_MENPAI_OFFICER_GROUND_2),
        4 or 5 => G.R(TextDefine.ID_IMAGE_MENPAI_OFFICER_GROUND_3),
        _ => "",
    };

    public static Color GetBosssHpImgSpriteColor(int index)
    {
        var layer = index % s_bossHp.Length;
        return layer < 0 ? Rgb(243, 220, 136) : s_bossHp[layer];
    }

    /// <summary>Picks the value of a key. The values belong to consecutive keys.</summary>
    /// <param name="first">Key of the first of <paramref name="values"/>.</param>
    /// <param name="otherwise">Returned for keys without a value.</param>
    private static string Pick(int key, int first, string otherwise, params ReadOnlySpan<string> values) =>
        (uint)(key - first) < (uint)values.Length ? values[key - first] : otherwise;

    private static Color Rgb(int red, int green, int blue) => new(red / 255f, green / 255f, blue / 255f);
}
