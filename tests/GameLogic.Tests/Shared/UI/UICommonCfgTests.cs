/*
 * Checks the helpers of UICommonCfg that turn text into colours, strip colour tags and choose
 * sprites by quality. They are called directly, without a window.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class UICommonCfgTests
{
    /// <summary>
    /// Two digits make a channel: 84 is 8 * 16 + 4 = 132. Without a fourth pair alpha is 255. An
    /// invalid digit counts as 15, so "0g" gives 0 * 16 + 15 = 15.
    /// </summary>
    [Theory]
    [InlineData("84582A", 132, 88, 42, 255)]
    [InlineData("84582A80", 132, 88, 42, 128)]
    [InlineData("0g0000", 15, 0, 0, 255)]
    public void Colours_are_parsed_from_hexadecimal_text(string text, byte red, byte green, byte blue, byte alpha) =>
        Assert.Equal(new Color32(red, green, blue, alpha), (Color32)UICommonCfg.ParseColor(text));

    /// <summary>
    /// Closing tags go in any case, so the eight-digit tag that is kept loses its end.
    /// </summary>
    [Fact]
    public void Only_six_digit_colour_tags_are_removed() =>
        Assert.Equal("a b<color=#11223344>c", UICommonCfg.RemoveColorFormat("<color=#a1B2c3>a</color> b<color=#11223344>c</color>"));

    /// <summary>
    /// Quality 8 is beyond the known ones and falls back to the white frames, as 0 does, but has
    /// its own tip board.
    /// </summary>
    [Theory]
    [InlineData(0, "common_board_quality_white", "cw_board_quality_white", "kp_img_kp_lv_d", "common_tips_board_01_cai", "")]
    [InlineData(2, "common_board_quality_green", "cw_board_quality_green", "kp_img_kp_lv_d", "common_tips_board_01_cai", "common_tips_board_00_green")]
    [InlineData(7, "common_board_quality_cai", "cw_board_quality_orange", "kp_img_kp_hong_d", "common_tips_board_01_cai", "common_tips_board_00_colour")]
    [InlineData(8, "common_board_quality_white", "cw_board_quality_white", "kp_img_kp_lv_d", "Com_QtyBgImg_whitedi", "")]
    public void Each_quality_has_its_frame_sprites(int quality, string item, string pet, string card, string tip, string top) =>
        Assert.Equal(
            [item, pet, card, tip, top],
            [
                UICommonCfg.GetItemQualityImgName(quality), UICommonCfg.GetPetQualityImgName(quality), UICommonCfg.GetCardQualityImgBgName(quality),
                UICommonCfg.GetEquipTipQualityImgName(quality), UICommonCfg.GetEquipPropertyTipsTopBgImageRes(quality),
            ]);
}
