using Engine;
using net;

namespace Q9Game;

/// <param name="BootyID">Never 0.</param>
/// <param name="BootyList">Its first reward is shown.</param>
public sealed record PropSelectData(uint BootyID, CSBootyAwardList BootyList);

/// <summary>Lets the player choose one of several rewards. A touch on the current choice restores the one that the window opened with.</summary>
public sealed class PropSelectUI : UIWindow
{
    private readonly List<PropSelectItem> m_selectItems = [];
    [Child] private RewardSlot m_current;
    private Transform m_tfOffers;
    private SceneObject m_itemGoods;
    private Button m_btnSure;
    private IReadOnlyList<PropSelectData> m_awardLst = [];
    private Action<uint>? m_onSure;
    private uint m_curSelectBootyID, m_openedWith;
    private bool m_marksChosen = true, m_closesBeside = true;
    private TextDefine m_chooseTip = TextDefine.ID_LABEL_TRIBAL_CARNIVAL_CHOOSE_GOOD;

    /// <param name="chosen">0 for none.</param>
    /// <param name="chooseTip">Message if the player confirms without a choice; null shows the usual one.</param>
    /// <param name="marksChosen">Whether the row of <paramref name="chosen"/> is marked from the start. If not, only a touched row is marked.</param>
    /// <param name="closesBeside">A touch beside the window closes it.</param>
    public static void Open(
        uint chosen, IReadOnlyList<PropSelectData> offers, Action<uint> onSure, TextDefine? chooseTip = null, bool marksChosen = true,
        bool closesBeside = true) =>
        UISys.Mgr.ShowWindowAsync<PropSelectUI>(window =>
        {
            window.m_marksChosen = marksChosen;
            window.m_closesBeside = closesBeside;
            window.m_chooseTip = chooseTip ?? window.m_chooseTip;
            window.InitUI(chosen, offers, onSure);
        });

    public void InitUI(uint chosen, IReadOnlyList<PropSelectData> offers, Action<uint>? onSure)
    {
        m_awardLst = offers;
        m_onSure = onSure;
        m_openedWith = chosen;
        AdjustIconNum(m_selectItems, offers.Count, m_tfOffers, m_itemGoods);
        RefreshUI(chosen, m_marksChosen);
    }

    protected override void BindMemberProperty() => m_btnSure.Clicked.Add(OnClickSureBtn);

    protected override void OnBackdropTouched()
    {
        if (m_closesBeside)
            base.OnBackdropTouched();
    }

    private void RefreshUI(uint bootyId, bool isMarked)
    {
        m_curSelectBootyID = bootyId;
        var award = (m_awardLst.FirstOrDefault(offer => offer.BootyID == bootyId)?.BootyList).FirstAward();
        m_current.ShowChoice(award, isUrgent: false, () => RefreshUI(m_openedWith, m_marksChosen));
        m_current.IsChangeable = bootyId != m_openedWith;
        foreach (var (i, offer) in m_awardLst.Index())
            m_selectItems[i].RefreshItem(offer, isMarked && offer.BootyID == bootyId, () => RefreshUI(offer.BootyID, isMarked: true));
    }

    private void OnClickSureBtn()
    {
        if (m_curSelectBootyID == 0)
        {
            UISys.Mgr.ShowTipMsg(m_chooseTip);
            return;
        }

        m_onSure?.Invoke(m_curSelectBootyID);
        Close();
    }
}

/// <summary>The row of a reward. Its picture opens the item tips, the rest of the row chooses it.</summary>
public sealed class PropSelectItem : UIEventItem<PropSelectItem>
{
    [Child] private RewardItemEx m_reward;
    private ZorText m_textName;
    private SceneObject m_goYes;

    public void RefreshItem(PropSelectData offer, bool isChosen, Action choose)
    {
        m_goYes.SetActive(isChosen);
        BindClickEvent(_ => choose());
        if (offer.BootyList.FirstAward() is not { } award)
            return;

        m_reward.InitItem(award);
        m_reward.SetDefalutCB(award);
        m_textName.Text = m_reward.ShowData?.ItemName ?? "";
    }
}
