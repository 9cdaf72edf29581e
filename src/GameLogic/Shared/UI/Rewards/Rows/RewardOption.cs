/*
 * Shows one selectable reward; the caller passes the selection into Init and hears of a touch
 * through pick, which must lead to another Init to move the marks.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A reward that can be selected. Its small button opens the item tips.</summary>
public sealed class RewardOption : UIEventItem<RewardOption>
{
    [Child] private RewardItemEx m_reward;
    private ZorText m_textName;
    private Button m_btnTip;
    private SceneObject m_goSelect, m_goTick;
    private CSBootyAwardItem? m_award;

    public void Init(CSBootyAwardItem award, bool isChosen, Action pick)
    {
        m_reward.InitItem(m_award = award);
        m_reward.SetCallBack(_ => pick());
        BindClickEvent(_ => pick());
        m_textName.Text = m_reward.ShowData?.ItemName ?? "";
        m_goSelect.SetActive(isChosen);
        m_goTick.SetActive(isChosen);
    }

    /// <summary>
    /// Reads m_award at the press, so the tips follow the latest Init.
    /// </summary>
    protected override void BindMemberProperty() => m_btnTip.Clicked.Add(() => EquipItem.ClickItemFunc(null, m_award));
}
