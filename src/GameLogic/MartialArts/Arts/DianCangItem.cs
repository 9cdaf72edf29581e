/*
 * RefreshData fills the cell and stores the info, which the button's handler reads at the time of
 * the click. The icons of the classic and of its required arts open the details of their art.
 * Learning is only requested here; the cell changes with the next RefreshData.
 */
using Engine;

namespace Q9Game;

/// <summary>List cell of a classic: a move that the player can learn after he has learned certain arts.</summary>
public sealed class DianCangItem : WuXueRow
{
    private readonly List<WuXueEquipItem> m_collected = [];
    [Child] private WuXueEquipItem m_icon;
    private ZorText m_textName, m_textMp, m_textDesc, m_textAttrs;
    private Transform m_tfCollected;
    private Button m_btnActive;
    private SceneObject m_goActived;
    private WuXueInfo m_info;

    public void RefreshData(WuXueInfo info)
    {
        m_info = info;
        ShowIcon(m_icon, info);
        m_textName.Text = info.IsActive ? WuXueItem.FormatNameAndLevel(info) : info.WuXueBaseConfigData.WuXueName;
        m_textMp.Text = WuXueItem.FormatForceCost(info);
        m_textDesc.Text = info.WuXueBaseConfigData.Desc;
        m_textAttrs.Text = ImpactText.FormatLines(info.WuXueLevelUpConfigData.ImpactData, "   ");
        m_textMp.SetActive(info.IsActive);
        m_goActived.SetActive(info.IsActive);
        m_btnActive.SceneObject.SetActive(!info.IsActive);
        // Gray until all required arts are learned, so two of three aren't enough. An empty list
        // of requirements counts as fulfilled.
        UISpriteHelper.Instance.SetGray(m_btnActive.SceneObject, !PlayerWuXueData.Own.CheckDianCangCanActive(info));
        var ids = info.WuXueBaseConfigData.CollectSkillList;
        // Must come before the loop, which needs an icon for each id.
        AdjustIconNum(m_collected, ids.Count, m_tfCollected);
        for (var i = 0; i < ids.Count; i++)
        {
            m_collected[i].SetIsAllowLock(true);
            // Arts missing from the player's data get a new info, so that their icons can still be
            // filled.
            var art = PlayerWuXueData.Own.GetWuXueInfoByWuXueID((uint)ids[i]) ?? WuXueInfo.Create((uint)ids[i]);
            ShowIcon(m_collected[i], art);
            m_collected[i].ShowLevel(art);
        }
    }

    protected override void BindMemberProperty() => m_btnActive.Clicked.Add(() =>
    {
        // Checked again on click, whatever the button looks like. Before the first RefreshData the
        // info is null, which yields false.
        if (PlayerWuXueData.Own.CheckDianCangCanActive(m_info))
            RequestLearning(m_info.WuXueID);
    });

    private static void ShowIcon(WuXueEquipItem icon, WuXueInfo info)
    {
        icon.Init(info);
        icon.BindClickEvent(_ => GameEvent.Get<IWuXueUI>().ShowWuXueDetailUI(info.WuXueID, null));
    }
}
