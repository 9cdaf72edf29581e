/*
 * Fills both badges from worn equipment. The buttons are hidden until forging is open, and the
 * star button needs refinement as well; pictures and labels are set even while they are hidden.
 */
using ResDef;

namespace Q9Game;

/// <summary>Badges with the lowest tier and quality and the fewest stars of worn equipment.</summary>
public sealed class ForgeBadges : BadgePair
{
    public void Refresh(PlayerEquipData equips)
    {
        var canForge = FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_DUANZAO);
        m_btnPinZhi.SceneObject.SetActive(canForge);
        m_btnCuiLian.SceneObject.SetActive(canForge && FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_EQUIP_REFINEMENT));
        // Follows the lowest quality even without an active bonus, whereas the label below then
        // stays empty.
        UICommonCfg.SetSprite(m_imgPinZhi, UICommonCfg.GetQualityReForge(equips.GetEquippedMinQuality()));
        UICommonCfg.SetSprite(m_imgCuiLian, equips.StarSuit?.Icon ?? UICommonCfg.GetEquipStarImageName(null));
        m_textPinZhi.Text = equips.QualitySuit is null ? "" : G.R(TextDefine.ID_LABEL_ITEM_TIER, equips.GetEquippedMinPinJie());
        m_textCuiLian.Text = equips.StarSuit is { } stars ? G.R(TextDefine.ID_LABEL_COMM_LV_EN, stars.Level) : "";
    }
}
