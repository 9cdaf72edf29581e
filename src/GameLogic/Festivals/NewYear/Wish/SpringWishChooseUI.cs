/*
 * Collects the ids of exactly four wish rewards and sends them to the server together. The
 * selection lives only in this window: ToggleWish changes the list and calls Refresh, which
 * redraws each option and the counter from it. Nothing is sent until the player confirms, and the
 * window closes right after that.
 */
using Engine;

namespace Q9Game;

/// <summary>Lets the player choose the rewards of his wish.</summary>
public sealed class SpringWishChooseUI : UIWindow
{
    private const int c_maxWishCount = 4;

    /// <summary>
    /// Holds BootyID values in the order of choice, without duplicates and never more than
    /// c_maxWishCount.
    /// </summary>
    private readonly List<int> m_selectItemIdList = [];
    private readonly List<RewardOption> m_rewardItemList = [];
    private Transform m_tfOptions;
    private ZorText m_textTips;
    private Button m_btnEquip;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty() => m_btnEquip.Clicked.Add(OnClickEquipBtn);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        // Options without an item are dropped, because the loop below reads AwardItem[0].
        var options = Array.FindAll(SpringActivityDataMgr.Instance.WishOptions, static option => option.BootyAwardList.AwardItemCnt > 0);
        // The row list must match the number of options before the loop indexes into it.
        AdjustIconNum(m_rewardItemList, options.Length, m_tfOptions);
        foreach (var (i, option) in options.Index())
            m_rewardItemList[i].Init(option.BootyAwardList.AwardItem[0], m_selectItemIdList.Contains(option.BootyID), () => ToggleWish(option.BootyID));

        m_textTips.Text = G.R(TextDefine.ID_LABEL_SPRING_ACTIVITY_CHOOSE_TIPS, m_selectItemIdList.Count, c_maxWishCount);
    }

    private void ToggleWish(int id)
    {
        if (m_selectItemIdList.Contains(id))
            m_selectItemIdList.Remove(id);
        else if (m_selectItemIdList.Count < c_maxWishCount)
            m_selectItemIdList.Add(id);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_SPRING_ACTIVITY_WISH_NOT_MORE, c_maxWishCount);

        Refresh();
    }

    private void OnClickEquipBtn()
    {
        // ToggleWish already prevents a fifth choice, so this stops only smaller selections: with
        // 3 of 4 chosen, a tip appears and the window stays open.
        if (m_selectItemIdList.Count != c_maxWishCount)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_SPRING_ACTIVITY_WISH_COUNT_TIPS);
            return;
        }

        SpringActivityNetMgr.Instance.SpringWishChangeReq(m_selectItemIdList, SpringActivityDataMgr.Instance.WishData.WishDay);
        Close();
    }
}
