/*
 * Draws one level of the pass, with its normal reward on the left and its LingPai reward on the
 * right, against the player's own level.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A level of the hero pass.</summary>
public sealed class XiaKeXingMainUIItemGroup : UILoopItemWidget
{
    [Child] private XiaKeXingMainUIItem m_leftItem, m_rightItem;
    private Image m_imgMark, m_imgRow;
    private SceneObject m_goReached;
    private ZorText m_textLv;

    public void SetData(CSXiaKeXingConfigEntry cfg)
    {
        var own = XiaKeXingDataMgr.Instance.GetSelfXiaKeXingLv();
        m_textLv.Text = $"{cfg.XiaKeLevel}";
        m_goReached.SetActive(own >= cfg.XiaKeLevel);
        UICommonCfg.SetSprite(m_imgMark, own >= cfg.XiaKeLevel ? "xkl_img_ydd" : "xkl_img_wdc");
        // Only the player's exact level is highlighted: at level 5, rows 1 to 5 count as reached
        // but row 5 alone is lit.
        UICommonCfg.SetSprite(m_imgRow, own == cfg.XiaKeLevel ? "panel_row_on" : "panel_row");
        m_leftItem.SetData(cfg.XiaKeLevel, XiaKeXingAwardType.XIAKEXING_AWARD_NORMAL, cfg.NormalBootyList);
        // Level 1 has a special item on the right, and its LingPaiBootyList isn't read.
        if (cfg.XiaKeLevel == 1) m_rightItem.SetSpecial();
        else m_rightItem.SetData(cfg.XiaKeLevel, XiaKeXingAwardType.XIAKEXING_AWARD_LINGPAI, cfg.LingPaiBootyList);
    }
}
