/*
 * Draws a single bead in two independent steps: Init shows its quality, icon, level and inlaid
 * mark, and ShowMarks sets the marks that depend on the window around it.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Cell of a bead.</summary>
public sealed class StarMapEmbedUIGroupBeadItem : UIEventItem<StarMapEmbedUIGroupBeadItem>
{
    private Image m_imgQuality, m_imgIcon;
    private ZorText m_textLv;
    private SceneObject m_goSelect, m_goTick, m_goInlay, m_goLock;

    /// <summary>
    /// Leaves the select, tick and lock marks untouched, so a reused cell keeps them until
    /// ShowMarks is called.
    /// </summary>
    public void Init(CSStarMapBeadEntry bead)
    {
        UICommonCfg.SetSprite(m_imgQuality, UICommonCfg.GetItemQualityImgName(bead.GetConfig()?.Quality ?? 0));
        UICommonCfg.SetSprite(m_imgIcon, bead.GetConfig()?.Icon);
        m_textLv.Text = G.R(TextDefine.ID_LABEL_STARMAP_BEAD_LEVEL, bead.Level);
        m_goInlay.SetActive(StarMapDataMgr.Instance.BeadHasInlay(bead.GID));
    }

    /// <summary>
    /// Sets all three marks at once; an omitted argument switches its mark off.
    /// </summary>
    public void ShowMarks(bool isSelected = false, bool isTicked = false, bool isLocked = false)
    {
        m_goSelect.SetActive(isSelected);
        m_goTick.SetActive(isTicked);
        m_goLock.SetActive(isLocked);
    }
}
