/*
 * Passes taps on the draw buttons to BoxDraws.Retainers, and repaints prices, red dots and the
 * free draw's countdown, also by a timer that lives until the page is destroyed.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Draws retainers, one or ten at a time.</summary>
public sealed class MenKeXunFangPage : MenKePage
{
    [Child] private CostRow m_costOne, m_costTen;
    private Button m_btnLeft, m_btnRight, m_btnXFJL;
    private ZorText m_textTips, m_textBtnLeft, m_textFreeTime;
    private SceneObject m_goLeftRed, m_goRightRed;
    private GameTimer? m_updateFreeTimer;

    private static BoxDraws Draws => BoxDraws.Retainers;

    protected override void BindMemberProperty()
    {
        m_btnLeft.AddSingleClick(static () => Draws.DrawOne());
        m_btnRight.AddSingleClick(static () => Draws.DrawTen());
        m_btnXFJL.Clicked.Add(static () => Event.ShowMenKeRecordUI());
        // Time alone changes the countdown and the free draw, so the page is refreshed repeatedly
        // without waiting for an event.
        GameTimerMgr.Instance.CreateLoopTimer(ref m_updateFreeTimer, "FreeCatchUpdate", 1, RefreshCurrentChildPage);
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_updateFreeTimer);

    protected override void RefreshUI()
    {
        var isFree = Draws.IsOneFree;
        var ten = Draws.PriceOfTen;
        m_textTips.Text = G.R(TextDefine.ID_LABEL_MENKE_SURE_WITHIN, Data.PurpleEnsureCnt);
        // A free draw gets an empty list of costs. The left dot and the button's text use the same
        // flag, read once, so that the three agree.
        m_costOne.ShowCosts(isFree ? [] : [Draws.PriceOfOne]);
        m_costTen.ShowCosts(ten);
        m_goLeftRed.SetActive(isFree);
        m_goRightRed.SetActive(Draws.CanPayTen);
        m_textBtnLeft.Text = G.R(isFree ? TextDefine.ID_BTN_MENKE_SEEK_FREE : TextDefine.ID_BTN_MENKE_SEEK_ONE);
        m_textFreeTime.Text = FreeBoxText.FormatCountdown(BuyBoxType.BOX_TYPE_MENKE);
    }
}
