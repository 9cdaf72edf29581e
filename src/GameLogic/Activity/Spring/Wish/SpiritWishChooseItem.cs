using Engine;
using net;

namespace Q9Game;

/// <summary>Something to wish for.</summary>
public sealed class SpiritWishChooseItem : UIEventItem<SpiritWishChooseItem>
{
    [Child] private RewardItemEx m_reward;
    private ZorText m_textName;
    private Button m_btnTip;
    private SceneObject m_goSelect, m_goTick;
    private CSBootyAwardItem? m_award;

    public void Init(CSXinChunWishAwardEntry cfg, bool isChosen, Action pick)
    {
        m_reward.InitItem(m_award = cfg.BootyAwardList.AwardItem[0]);
        m_reward.SetCallBack(_ => pick());
        BindClickEvent(_ => pick());
        m_textName.Text = m_reward.ShowData?.ItemName ?? "";
        m_goSelect.SetActive(isChosen);
        m_goTick.SetActive(isChosen);
    }

    protected override void BindMemberProperty() => m_btnTip.Clicked.Add(() => EquipItem.ClickItemFunc(null, m_award));
}
