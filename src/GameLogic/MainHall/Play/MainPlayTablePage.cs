/*
 * Draws the landscape for the tab being shown and places one item per mode on it. OnPageShowed
 * stores the type first, because RefreshCurrentChildPage picks the modes by it. Items ask for a
 * reward preview through the ShowRewards callback, and all of them share the one preview box.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A tab of the play hub: a landscape with its modes.</summary>
public sealed class MainPlayTablePage : ChildPageBase
{
    /// <summary>Horizontal offset of modes without a position in the table. They are placed left and right in turns.</summary>
    private const float c_offsetX = 180;

    /// <summary>Vertical distance between these modes.</summary>
    private const float c_stepY = 172;

    /// <summary>Height of the rewards' preview above the mode's picture.</summary>
    private const float c_previewOffsetY = 60;

    private readonly List<MainPlayActivityPageItem> m_activityPageItems = [];
    private Image m_imgBg, m_imgBgTop, m_imgBgBottom;
    private Transform m_tfConnect;
    private RectTransform m_itemBoxInfo;
    private Button m_btnHide;
    [Child] private RewardRow m_rewards;
    private ChallengeTableType m_type;

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        m_type = (ChallengeTableType)newShowType;
        var (land, top, bottom) = m_type == ChallengeTableType.ChuRuJiangHu ? ("wf_bg_01", "87C8D9", "599F7E") : ("wf_bg_04", "F6B8A6", "79564A");
        UICommonCfg.SetSprite(m_imgBg, land);
        m_imgBgTop.Color = UICommonCfg.ParseColor(top);
        m_imgBgBottom.Color = UICommonCfg.ParseColor(bottom);
        // A preview left open would belong to a mode of the tab shown before.
        HideAwardTip();
        RefreshCurrentChildPage();
    }

    public override void RefreshCurrentChildPage()
    {
        var modes = MainActivityConfigMgr.Instance.GetChallengActivityCfgsList(m_type);
        AdjustIconNum(m_activityPageItems, modes.Count, m_tfConnect);
        for (var i = 0; i < modes.Count; i++)
        {
            var item = m_activityPageItems[i];
            // A position of (0, 0) counts as missing, so the table can't place a mode exactly
            // there.
            var place = new Vector2(modes[i].posx, modes[i].posy);
            // Centres the column on 0, from top to bottom. Three modes get y = 172, 0, -172 and x
            // = -180, 180, -180. The index counts modes with their own position too, so those
            // leave a gap.
            var byTurns = new Vector2(i % 2 == 0 ? -c_offsetX : c_offsetX, (((modes.Count - 1) / 2f) - i) * c_stepY);
            item.transform.AnchoredPosition = place != Vector2.Zero ? place : byTurns;
            // Has to be set on new items; setting it again on reused ones changes nothing.
            item.ShowRewards = ShowAwardTip;
            item.Init(modes[i]);
        }
    }

    protected override void BindMemberProperty() => m_btnHide.Clicked.Add(HideAwardTip);

    private void HideAwardTip() => m_itemBoxInfo.SceneObject.SetActive(false);

    private void ShowAwardTip(uint bootyId, float height)
    {
        m_itemBoxInfo.SceneObject.SetActive(true);
        // Centred horizontally whatever the item's x is; an item at y = 172 puts the box at 232.
        m_itemBoxInfo.AnchoredPosition = new(0, height + c_previewOffsetY);
        m_rewards.ShowsCounts = false;
        m_rewards.ShowRewards(LevelRewards.OfBooty(bootyId));
    }
}
