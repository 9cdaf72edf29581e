using net;

namespace Q9Game;

/// <summary>The player's mails, newest first, and the content of those that he has opened.</summary>
public sealed class MailDataMgr : DataCenterModule<MailDataMgr>, ILoginData
{
    /// <summary>Most rewards that are shown at once.</summary>
    private const int c_maxShownRewards = 64;

    private readonly List<CSMailListData> m_mailListData = [];
    private readonly Dictionary<ulong, CSMailData> m_mailData = [];

    /// <summary>When the newest mail of the list was sent. Only later ones are requested.</summary>
    private uint m_latestMailTime;

    /// <summary>Whether the list was requested since the login. A reconnect then requests it again.</summary>
    private bool m_wasQueried;

    private static GameClient Client => GameClient.Instance;

    private static IMailUI Screens => GameEvent.Get<IMailUI>();

    public static bool HasGifts(CSMailListData mail) => mail is { HaveAttach: not 0, AttachFetched: 0 };

    public override void Init()
    {
        Client.Listen<CSMailQueryNewNumRes>(_ => QueryMailList());
        Client.Listen<CSMailQueryListRes>(OnQueryMailList, TextDefine.ID_MAIL_QUERY_MAIL_LIST_ERROR);
    }

    /// <summary>
    /// Reloads the whole list after a reconnect, because replies that changed it may have been lost.
    /// </summary>
    public void OnLoginData()
    {
        if (!m_wasQueried)
            return;

        m_latestMailTime = 0;
        m_mailData.Clear();
        QueryMailList();
    }

    public override void OnRoleLogout()
    {
        m_wasQueried = false;
        m_latestMailTime = 0;
        m_mailListData.Clear();
        m_mailData.Clear();
    }

    /// <summary>Removes expired mails from the list, and returns the others.</summary>
    public List<CSMailListData> GetMailList()
    {
        m_mailListData.RemoveAll(static mail => MailExpiry.IsOver(mail.ExpireTime));
        return m_mailListData;
    }

    public CSMailData? GetMailData(ulong mailId) => m_mailData.GetValueOrDefault(mailId);

    public int GetUnReadMailCnt() => GetMailList().Count(static mail => mail.ReadTime == 0);

    /// <summary>Requests the mails since the last known one. Without a connection they are requested after the reconnect.</summary>
    public void QueryMailList()
    {
        m_wasQueried = true;
        if (Client.IsEntered)
            Client.SendOneWay<CSMailQueryListReq>(req => req.LatestTime = m_latestMailTime);
    }

    public void QueryMailDetail(ulong mailId) => Client.SendRequest<CSMailQueryDetailReq, CSMailQueryDetailRes>(req => req.MailID = mailId, res =>
    {
        Screens.RefreshMailData(StoreMail(res.MailData));
        Screens.UpdateMail();
    }, failure: TextDefine.ID_MAIL_QUERY_MAIL_DETAIL_ERROR);

    /// <summary>Claims the attachment of a mail.</summary>
    public void FetchMailAttach(ulong mailId) => Client.SendRequest<CSMailGetAttachReq, CSMailGetAttachRes>(req => req.MailID = mailId, res =>
    {
        Screens.GetReward(StoreMail(res.MailData).MailID);
        GameClient.ShowRewards(res.MailData.AttachData);
    }, failure: TextDefine.ID_MAIL_FETCH_MAIL_ATTACH_ERROR);

    /// <summary>Claims as many attachments as fit into one request. The player can tap again for the rest.</summary>
    public void FetchAllMailAttach() => Client.SendRequest<CSMailGetAllAttachReq, CSMailGetAllAttachRes>(req =>
    {
        foreach (var mail in GetMailList().Where(HasGifts).Take(CSMailGetAllAttachReq.AllMailIDMax))
            req.AllMailID.Add(mail.MailID);
    }, OnFetchAllMailAttach, failure: TextDefine.ID_MAIL_FETCH_MAIL_ATTACH_ERROR);

    private void OnQueryMailList(CSMailQueryListRes res)
    {
        foreach (var mail in res.MailListData)
        {
            if (m_mailListData.Find(held => held.MailID == mail.MailID) is { } held)
                ProtoUtil.Copy(mail, held);
            else
                m_mailListData.Add(ProtoUtil.Copy(mail)!);

            m_latestMailTime = Math.Max(m_latestMailTime, mail.SendTime);
        }

        m_mailListData.Sort(static (a, b) => (b.SendTime, b.MailID).CompareTo((a.SendTime, a.MailID)));
        Screens.RefreshMailList();
        Screens.UpdateMail();
    }

    private void OnFetchAllMailAttach(CSMailGetAllAttachRes res)
    {
        var gifts = new List<CSBootyAwardItem>();
        foreach (var entry in res.MailGetAllAttach)
        {
            if (entry.Result.Ret != 0)
            {
                UISys.Mgr.ShowTipMsg(TextDefine.ID_MAIL_FETCH_MAIL_ATTACH_ERROR);
                continue;
            }

            gifts.AddRange(StoreMail(entry.MailData).AttachData.Awards());
        }

        Screens.GetAllReward();
        Screens.UpdateMail();
        GameClient.ShowRewards(gifts.Take(c_maxShownRewards).ToAwardList());
    }

    private CSMailData StoreMail(CSMailData received)
    {
        var mail = m_mailData[received.MailID] = ProtoUtil.Copy(received)!;
        if (m_mailListData.Find(entry => entry.MailID == mail.MailID) is { } listed)
        {
            listed.ReadTime = mail.ReadTime;
            listed.ExpireTime = mail.ExpireTime;
            listed.AttachFetched = mail.AttachFetched;
        }

        return mail;
    }
}
