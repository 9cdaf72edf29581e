/*
 * Paints one portrait from a BianShenInfo: Init sets the whole look, while selection and scale can
 * be changed afterwards without repainting the rest.
 */
using Engine;

namespace Q9Game;

/// <summary>The portrait of a transformation in a list.</summary>
public sealed class BianShenItem : UIEventItem<BianShenItem>
{
    private Image m_imgBg, m_imgIcon;
    private SceneObject m_goSelect, m_goFighting, m_goLevelBg, m_itemRed;
    private ZorText m_textStar;

    /// <param name="stars">Shown number of stars; null shows the star level.</param>
    public void Init(BianShenInfo info, bool isSelected = false, bool isRed = false, uint? stars = null)
    {
        var cfg = info.GetBianShenBaseConfig;
        UICommonCfg.SetSprite(m_imgIcon, cfg?.FightIcon);
        // The background follows the quality of the activating item; without a config or item,
        // quality 0 is used.
        UICommonCfg.SetSprite(m_imgBg, UICommonCfg.GetItemQualityImgName(ItemConfigDataMgr.Instance.GetItemConfig(cfg?.ActivateItemID ?? 0)?.Quality ?? 0));
        UISpriteHelper.Instance.SetGray(m_imgIcon, !info.IsActive);
        UISpriteHelper.Instance.SetGray(m_imgBg, !info.IsActive);
        m_goFighting.SetActive(info.IsWear);
        m_goLevelBg.SetActive(info.IsActive);
        // An inactive transformation has star level 1 here unless the caller passes a number.
        m_textStar.Text = $"{stars ?? info.StarLv}";
        m_itemRed.SetActive(isRed);
        // Called on each Init, so a reused portrait doesn't keep its former selection.
        SetSelected(isSelected);
    }

    public void SetSelected(bool isSelected) => m_goSelect.SetActive(isSelected);

    public void SetScale(float scale) => m_imgBg.Rect.LocalScale = new(scale);
}
