namespace Q9Game;

/// <summary>Badges with the levels of the active set bonuses.</summary>
public sealed class SuitBadges : BadgePair
{
    /// <summary>Picture of the quality's set while none is active.</summary>
    public const string PlainArmour = "bag_armour_1";

    /// <param name="isOwn">Whether they belong to the logged-in player. Others can't be clicked.</param>
    public void Refresh(PlayerEquipData equips, bool isOwn = true)
    {
        var (quality, stars) = (equips.QualitySuit, equips.StarSuit);
        m_btnPinZhi.Enabled = m_btnCuiLian.Enabled = isOwn;
        UICommonCfg.SetSprite(m_imgPinZhi, quality?.Icon ?? PlainArmour);
        UICommonCfg.SetSprite(m_imgCuiLian, stars?.Icon ?? UICommonCfg.GetEquipStarImageName(null));
        UISpriteHelper.Instance.SetGray(m_imgCuiLian, stars is null);
        m_textPinZhi.Text = $"{quality?.Level}";
        m_textCuiLian.Text = stars is null ? "" : G.R(TextDefine.ID_TIPS_HORSESKILL_LV_TEXT, stars.Level);
    }
}
