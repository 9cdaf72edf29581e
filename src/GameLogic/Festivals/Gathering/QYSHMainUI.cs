/*
 * Hosts the gathering's four tabs, a countdown and a tips button. OnCreate wires the button and
 * the countdown, then builds the tabs, pairing each page type with a title, an icon and a red dot
 * check of QYSHDataMgr. The tips button only raises ShowTipsUI; QYSHUIController listens for it
 * and opens the chance window.
 */
using Engine;

namespace Q9Game;

/// <summary>The tabs of <see cref="QYSHMainUI"/>. GuaGuaLe are the scratch cards.</summary>
public enum QYSHTab { Picture, GuaGuaLe, Gift, Sign }

/// <summary>The gathering of heroes.</summary>
public sealed class QYSHMainUI : TabbedWindow
{
    [Child] private TimeLeftLabel m_textTime;
    private Button m_btnTips;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override int[] Events => QYSHDataMgr.DataEvents;

    private static QYSHDataMgr Data => QYSHDataMgr.Instance;

    public override bool NeedBlur() => true;

    protected override void OnCreate()
    {
        m_btnTips.Clicked.Add(GameEvent.Get<IQYSHUI>().ShowTipsUI);
        m_textTime.CountTo(QYSHDataMgr.Activity, FormatTimeLeft);
        // The red dot checks are passed as methods, not results, so they can be run again after
        // the data changes.
        ShowTabs(
            [
                WindowTab.Of<QYSHPicturePage>(QYSHTab.Picture, TextDefine.ID_LABEL_QYSH_TAB_QUNYINGHUI, "qysh_fragment", static () => true,
                    Data.CheckPictureRedPoint),
                WindowTab.Of<QYSHScartchTicketPage>(QYSHTab.GuaGuaLe, TextDefine.ID_LABEL_QYSH_TAB_GUAGUALE, "icon_qysh_ggl", static () => true,
                    Data.CheckGuaGuaLeRedPoint),
                WindowTab.Of<QYSHGiftPackPage>(QYSHTab.Gift, TextDefine.ID_LABEL_QYSH_TAB_GIFT, "icon_gift", static () => true, Data.CheckGiftRedPoint),
                WindowTab.Of<QYSHSignPage>(QYSHTab.Sign, TextDefine.ID_LABEL_QYSH_TAB_SIGN, "icon_calendar", static () => true, Data.CheckSignRedPoint),
            ],
            wanted: null);
    }

    /// <summary>
    /// A value of 0 gives the text for a finished activity; any other value is formatted as a time.
    /// </summary>
    private static string FormatTimeLeft(int left) => left == 0
        ? G.R(TextDefine.ID_LABEL_SPRING_ACTIVITY_OVER)
        : G.R(TextDefine.ID_LABEL_WELFARE_TAB_TIME, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "));
}
