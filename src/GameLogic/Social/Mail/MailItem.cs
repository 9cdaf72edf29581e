using Engine;
using net;

namespace Q9Game;

/// <summary>A mail in the list. Its icon is a closed envelope until it is read and its attachment is claimed.</summary>
public sealed class MailItem : UILoopItemWidget
{
    private Image m_imgIcon;
    private ZorText m_txtSender, m_txtContent, m_txtTime, m_txtExpireTime;
    private SceneObject m_goGift, m_goUnread;

    public void RefreshData(CSMailListData mailInfo)
    {
        m_txtSender.Text = mailInfo.SenderName;
        m_txtContent.Text = mailInfo.Title;
        m_txtTime.Text = TimeUtil.GetSpanTimeFormat(mailInfo.SendTime);
        m_txtExpireTime.Text = MailExpiry.FormatTimeLeft(mailInfo.ExpireTime);
        var isUnread = mailInfo.ReadTime == 0;
        var hasGifts = MailDataMgr.HasGifts(mailInfo);
        UICommonCfg.SetSprite(m_imgIcon, isUnread || hasGifts ? "jy_icon_xin" : "jy_icon_xinkai");
        m_goGift.SetActive(hasGifts);
        m_goUnread.SetActive(isUnread);
    }
}
