/*
 * RefreshData fills the window from one mail and keeps it for the claim button and the reward
 * event. A claim goes to MailDataMgr, and the window stays open until GetReward arrives with the
 * same mail id.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Shows a mail with its attachment.</summary>
public sealed class MailContentUI : UIWindow
{
    private static readonly DateFormatParam s_date = new()
    {
        mask = DateFormatParam.All, strYear = "-", strMonth = "-", strDay = " ", strHour = ":", strMin = ":",
    };

    /// <summary>Height of the text from which on it would run over the picture.</summary>
    private const float c_picturesTop = 178;

    [Child] private RewardRow m_rewards;
    private ZorText m_textTitle, m_textName, m_textTime, m_textContent, m_textExpireTime;
    private SceneObject m_goReward, m_goGetAllTips, m_goPicture;
    private Button m_btnReceive;
    /// <summary>
    /// An empty mail until RefreshData runs, so the handlers never meet null.
    /// </summary>
    private CSMailData m_mailDetail = new();

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool NeedBlur() => true;

    public void RefreshData(CSMailData mailDetail)
    {
        m_mailDetail = mailDetail;
        m_textTitle.Text = mailDetail.Title;
        // The content can hold a backslash followed by the letter n, which becomes a real line
        // break here.
        m_textContent.Text = mailDetail.Content.Replace(@"\n", "\n");
        // Measured after the text is set, since the height depends on it. At 178 or more the
        // picture is hidden.
        m_goPicture.SetActive(m_textContent.PreferredHeight < c_picturesTop);
        m_textName.Text = G.R(TextDefine.ID_MAIL_CONTENT_NAME);
        m_textTime.Text = TimeUtil.GetDateFormat(mailDetail.SendTime, s_date, toSvrLocalTime: true);
        m_textExpireTime.Text = MailExpiry.FormatTimeLeft(mailDetail.ExpireTime);
        var hasGifts = mailDetail.AttachData.AwardItemCnt > 0;
        var isTaken = mailDetail.AttachFetched != 0;
        m_goReward.SetActive(hasGifts);
        m_rewards.ShowRewards(mailDetail.AttachData, isTaken);
        m_btnReceive.SceneObject.SetActive(hasGifts && !isTaken);
        m_goGetAllTips.SetActive(hasGifts && isTaken);
    }

    protected override void BindMemberProperty() => m_btnReceive.Clicked.Add(ClaimAttachment);

    /// <summary>
    /// The event is raised for whichever mail was claimed, so the id decides whether this window
    /// closes.
    /// </summary>
    protected override void RegisterEvent() => AddUIEvent<ulong>(IMailUI_Event.GetReward, mailId =>
    {
        if (mailId == m_mailDetail.MailID)
            Close();
    });

    private void ClaimAttachment()
    {
        // The mail may expire while it is open; then no request is sent.
        if (!MailExpiry.IsOver(m_mailDetail.ExpireTime))
        {
            MailDataMgr.Instance.FetchMailAttach(m_mailDetail.MailID);
            return;
        }

        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MAIL_EXPIRED);
        Close();
    }
}
