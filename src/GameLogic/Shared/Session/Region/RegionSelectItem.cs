/*
 * Shows one region's name, recommendation mark and state icon, and keeps the region so that
 * GlobalRegionUI can read it on a click and compare it when marking the selection.
 */
using Engine;

namespace Q9Game;

/// <summary>A row of the list of regions. <see cref="m_textTips"/> marks a recommended one.</summary>
public sealed class RegionSelectItem : UIEventItem<RegionSelectItem>
{
    private ZorText m_textRegionName;
    private SceneObject m_textTips, m_goSelect;
    private Image m_imgRegionState;

    public GlobalRegionInfo? Region { get; private set; }

    public void Init(GlobalRegionInfo regionInfo)
    {
        Region = regionInfo;
        m_textRegionName.Text = regionInfo.RegionName;
        m_textTips.SetActive(regionInfo.IsRecommend);
        // The order matters: a region that is both closed and recommended gets dl_img_zt002.
        UICommonCfg.SetSprite(m_imgRegionState, regionInfo switch
        {
            { State: "close" } => "dl_img_zt002",
            { IsRecommend: true } => "dl_img_zt001",
            _ => "dl_img_zt003",
        });
    }

    public void SetState(bool isSelect) => m_goSelect.SetActive(isSelect);
}
