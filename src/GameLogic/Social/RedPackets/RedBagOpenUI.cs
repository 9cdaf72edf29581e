/*
 * Shows one red packet, identified by its id, in one of two modes that Init picks by whether a
 * share was passed. Refresh reads the packet afresh from RedBagDataMgr, both from Init and on each
 * data change event. The reward itself is set only in Init.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>An opened red packet: shows the player's share, or the list of all draws.</summary>
public sealed class RedBagOpenUI : UIWindow
{
    [Child] private PlayerHeadItem m_itemHead;
    [Child] private RewardItemEx m_itemReward;
    [Child] private UILoopListViewWidget<RedBagOpenUIItem> m_list;
    private ZorText m_textSender, m_textBless, m_textTitle;
    private SceneObject m_goShowRewardPanel, m_goShowListPanel, m_goNoRemain;
    private Button m_btnThanks;
    private uint m_redBagGid;

    /// <param name="share">The player's share; null shows the list of all draws.</param>
    public void Init(uint redBagGid, CSBootyAwardItem? share = null)
    {
        // The id and both panels must be set before Refresh, which reads the id and takes the mode
        // from the list panel.
        m_redBagGid = redBagGid;
        m_goShowRewardPanel.SetActive(share is not null);
        m_goShowListPanel.SetActive(share is null);
        Refresh();
        if (share is null)
            return;

        m_itemReward.InitItem(share);
        m_itemReward.SetDefalutCB(share);
    }

    protected override void BindMemberProperty() => m_btnThanks.Clicked.Add(() =>
    {
        RedBagNetMgr.Instance.ReqSendRedBagThanksReq(m_redBagGid);
        Close();
    });

    protected override void RegisterEvent() => AddUIEvent(IHolidayActUI_Event.OnRedBagDataChange, Refresh);

    private void Refresh()
    {
        // Without stored data the texts stay as they are until a later data change event runs this
        // again.
        if (RedBagDataMgr.Instance.GetGlobalRedBagData(m_redBagGid) is not { } packet)
            return;

        ChatBaseData.Of(packet.SendShowData).ShowOn(m_itemHead);
        m_textSender.Text = packet.SendShowData.RoleName;
        m_textBless.Text = RedBagDataMgr.Instance.GetRedBagBless(packet.RedBagID);
        var isList = m_goShowListPanel.ActiveSelf;
        m_textTitle.Text = isList
            ? G.R(TextDefine.ID_LABEL_RED_PACKET_SHARES_TAKEN, packet.DrawRedBagCnt, packet.RedBagCnt)
            : G.R(TextDefine.ID_LABEL_RED_PACKET_OWN_SHARE);
        // Shown once the draws reach the packet's size: 5 of 5 shows it, 4 of 5 hides it.
        m_goNoRemain.SetActive(packet.DrawRedBagCnt >= packet.RedBagCnt);
        // DrawRedBagCnt sets the number of rows and so must not exceed the entries in
        // DrawRedBagList.
        if (isList)
            m_list.SetItems(packet.DrawRedBagCnt, (item, index) => item.Init(packet, packet.DrawRedBagList[index]));
    }
}
