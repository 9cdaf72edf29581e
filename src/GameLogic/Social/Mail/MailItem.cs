using Engine;
using net;

namespace Q9Game;

/// <summary>A mail in the list. Its icon is a closed envelope until it is read and its attachment is claimed.</summary>
public sealed class MailItem : UILoopItemWidget
{
    private Image m_imgIcon;
    private ZorText m_txtSender, m_txtContent, m_txtTime, m_txtExpireTime;

    public void RefreshData(CSMailListData mailInfo)
    {
        m_txtSender.Text = mailInfo.SenderName;
        m_txtContent.Text = mailInfo.Title;
        m_txtTime.Text = TimeUtil.GetSpanTimeFormat(mailInfo.SendTime);
        m_txtExpireTime.Text = MailExpiry.FormatTimeLeft(mailInfo.ExpireTime);
        UICommonCfg.SetSprite(m_imgIcon, mailInfo.ReadTime == 0 || MailDataMgr.HasGifts(mailInfo) ? "jy_icon_xin" : "jy_icon_xinkai");
    }
}
