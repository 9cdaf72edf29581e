/*
 * Draws one level as a row with the free award on the left and the token award on the right. Its
 * colors and pictures compare the level with the player's own.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A level of the hero pass.</summary>
public sealed class XiaKeXingMainUIItemGroup : UILoopItemWidget
{
    [Child] private XiaKeXingMainUIItem m_leftItem, m_rightItem;
    private Image m_imgMark, m_imgRow, m_imgAbove, m_imgBelow;
    private ZorText m_textLv;

    public void SetData(CSXiaKeXingConfigEntry cfg, int maxLevel)
    {
        var own = XiaKeXingDataMgr.Instance.GetSelfXiaKeXingLv();
        var isReached = own >= cfg.XiaKeLevel;
        m_textLv.Text = $"{cfg.XiaKeLevel}";
        m_textLv.Color = UICommonCfg.ParseColor(isReached ? "926628" : "dddddd");
        m_imgAbove.SceneObject.SetActive(cfg.XiaKeLevel != 1);
        // The first row has no line above and the last none below. The caller passes the number of
        // levels as maxLevel, so this relies on numbering from 1 without gaps.
        m_imgBelow.SceneObject.SetActive(cfg.XiaKeLevel != maxLevel);
        foreach (var line in (Image[])[m_imgAbove, m_imgBelow])
            UICommonCfg.SetSprite(line, isReached ? "xkl_pro_jindu" : "xkl_pro_jindu_bar");

        UICommonCfg.SetSprite(m_imgMark, isReached ? "xkl_img_ydd" : "xkl_img_wdc");
        UICommonCfg.SetSprite(m_imgRow, own == cfg.XiaKeLevel ? "panel_row_on" : "panel_row");
        m_leftItem.SetData(cfg.XiaKeLevel, XiaKeXingAwardType.XIAKEXING_AWARD_NORMAL, cfg.NormalBootyList);
        // Level 1 offers the token itself, in line with CheckHadGetAward, which counts buying it
        // as taking that award.
        if (cfg.XiaKeLevel == 1)
            m_rightItem.SetSpecial();
        else
            m_rightItem.SetData(cfg.XiaKeLevel, XiaKeXingAwardType.XIAKEXING_AWARD_LINGPAI, cfg.LingPaiBootyList);
    }
}
