/*
 * Draws the mails that MailDataMgr holds and redraws them when its events arrive. A tap on a mail
 * shows its stored content, or requests it and shows it once RefreshMailData is raised. Both ways
 * end in ShowMail.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The list of the player's mails.</summary>
public sealed class MailUI : UIWindow
{
    [Child] private UILoopListViewWidget<MailItem> m_list;
    private Button m_btnReceiveAll;
    private SceneObject m_goNoMailBg, m_goNoHaveReceive;

    private static MailDataMgr Mail => MailDataMgr.Instance;

    public override bool NeedBlur() => true;

    protected override void BindMemberProperty() => m_btnReceiveAll.Clicked.Add(Mail.FetchAllMailAttach);

    protected override void RegisterEvent()
    {
        AddUIEvent(IMailUI_Event.RefreshMailList, RefreshMailList);
        AddUIEvent(IMailUI_Event.GetAllReward, RefreshMailList);
        AddUIEvent<ulong>(IMailUI_Event.GetReward, _ => RefreshMailList());
        AddUIEvent<CSMailData>(IMailUI_Event.RefreshMailData, ShowMail);
    }

    protected override void OnCreate()
    {
        // Shows the known mails at once; the query then brings later ones through RefreshMailList.
        RefreshMailList();
        Mail.QueryMailList();
    }

    private void RefreshMailList()
    {
        // GetMailList returns the manager's own list, which loses expired mails and is sorted
        // again. The copy keeps the row indexes valid.
        var letters = Mail.GetMailList().ToArray();
        m_list.SetItems(letters.Length, (item, index) =>
        {
            item.RefreshData(letters[index]);
            item.BindClickEvent(_ => OpenMail(letters[index]));
        });
        var hasGifts = letters.Any(MailDataMgr.HasGifts);
        m_goNoMailBg.SetActive(letters.Length == 0);
        m_btnReceiveAll.SceneObject.SetActive(hasGifts);
        m_goNoHaveReceive.SetActive(!hasGifts);
    }

    /// <summary>
    /// Expiry is checked again at the tap, because a mail can run out after the list was drawn.
    /// </summary>
    private void OpenMail(CSMailListData letter)
    {
        if (MailExpiry.IsOver(letter.ExpireTime))
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MAIL_EXPIRED);
        else if (Mail.GetMailData(letter.MailID) is { } known)
            ShowMail(known);
        else
            Mail.QueryMailDetail(letter.MailID);
    }

    private void ShowMail(CSMailData letter)
    {
        UISys.Mgr.ShowWindowAsync<MailContentUI>(window => window.RefreshData(letter));
        // Storing the content also updates the read time in the list, so the envelope may have to
        // change.
        RefreshMailList();
    }
}
