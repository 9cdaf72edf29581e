using Engine;
using ResDef;

namespace Q9Game;

/// <summary>How far the whole of what is worn has come, in quality and in stars. Lives on a <c>SuitBadges</c> of the template.</summary>
public sealed class SuitBadges : UIWindowWidget
{
    private Button m_btnPinZhi, m_btnCuiLian;
    private Image m_imgPinZhi, m_imgCuiLian;
    private ZorText m_textPinZhi, m_textCuiLian;

    /// <param name="isOwn">Only the player's own lead to their window.</param>
    public void Refresh(PlayerEquipData equips, bool isOwn = true)
    {
        var (quality, stars) = (equips.QualitySuit, equips.StarSuit);
        Show(m_btnPinZhi, FuncType.FUNC_TYPE_DUANZAO, isOwn);
        Show(m_btnCuiLian, FuncType.FUNC_TYPE_EQUIP_REFINEMENT, isOwn);
        UICommonCfg.SetSprite(m_imgPinZhi, quality?.Icon ?? UICommonCfg.GetQualityReForge(1));
        UICommonCfg.SetSprite(m_imgCuiLian, stars?.Icon ?? UICommonCfg.GetEquipStarImageName(null));
        m_textPinZhi.Text = quality is null ? G.R(TextDefine.ID_LABEL_SUIT_BADGE_QUALITY) : G.R(TextDefine.ID_LABEL_COMM_LV_EN, quality.Level);
        m_textCuiLian.Text = stars is null ? G.R(TextDefine.ID_LABEL_EQUIP_UPSTAR) : G.R(TextDefine.ID_LABEL_COMM_LV_EN, stars.Level);
    }

    protected override void BindMemberProperty()
    {
        m_btnPinZhi.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<EquipQualitySuitUI>(static window => window.SetType(EnumSuitUITabType.TYPE_PINZHI)));
        m_btnCuiLian.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<EquipQualitySuitUI>(static window => window.SetType(EnumSuitUITabType.TYPE_CUILIAN)));
    }

    private static void Show(Button badge, FuncType func, bool isOwn)
    {
        badge.SceneObject.SetActive(!isOwn || FuncOpenMgr.Instance.CheckFuncOpen(func));
        badge.Enabled = isOwn;
    }
}
