/*
 * Works out the income's running time from the server's clock and the last collection, so nothing
 * is counted up locally. ShowIncome must come first, as it sets the mode and limits that the rest
 * reads; OnUpdate waits for it. After that, OnUpdate redraws the time whenever the second changes,
 * and both buttons lead to CollectIncome, which sends the request or shows a tip.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The idle income of the player's rank, and the button that collects it.</summary>
public sealed class LineupIncome : UIWindowWidget
{
    private Button m_btnDraw, m_btnReady;
    private Image m_imgStand, m_imgCurrency;
    [Child("m_btnReady/icon")] private Image m_imgReady;
    private Slider m_sliderTime;
    private ZorText m_textRate;
    [Child("m_sliderTime/text")] private ZorText m_textTime;
    private LineupMode? m_mode;

    /// <summary>Seconds after which the income can be collected, and after which it stops growing.</summary>
    private (int Least, int Most) m_limits;
    private int m_shownSeconds;

    /// <summary>
    /// With a Most of 3600, a collection 4000 seconds ago gives 3600, and one that lies ahead of
    /// the server's clock gives 0. A closed mode gives 0 too.
    /// </summary>
    private int Seconds => m_mode!.IsOpen() ? Math.Clamp(TimeUtil.GetServerSeconds() - m_mode.Standing.LastDrawTime, 0, m_limits.Most) : 0;

    public void ShowIncome(LineupMode mode)
    {
        m_mode = mode;
        // Must be set before ShowTime, which reads both limits.
        m_limits = (mode.Tables[WuGuanFuncID.HangDrawMinTime], mode.Tables[WuGuanFuncID.HangMaxTime]);
        var (currency, perHour) = mode.Tables.GetIncome(mode.Standing.Rank);
        UICommonCfg.SetSprite(m_imgStand, mode.Tables.GetPlace(mode.Standing.Rank)?.Icon);
        foreach (var icon in new[] { m_imgCurrency, m_imgReady })
            UICommonCfg.SetSprite(icon, UICommonCfg.GetCurrencyIconName(currency));

        m_textRate.Text = G.R(TextDefine.ID_LABEL_LINEUP_AN_HOUR, mode.IsOpen() ? perHour : 0);
        ShowTime();
    }

    protected override void BindMemberProperty()
    {
        m_btnDraw.Clicked.Add(CollectIncome);
        m_btnReady.Clicked.Add(CollectIncome);
    }

    protected override void OnUpdate()
    {
        if (m_mode is not null && Seconds != m_shownSeconds)
            ShowTime();
    }

    private void CollectIncome()
    {
        // Checked here as well because m_btnDraw, unlike m_btnReady, stays visible before the
        // least time is reached.
        if (Seconds >= m_limits.Least)
            m_mode!.Net.DrawHangBootyReq();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_LINEUP_TOO_LITTLE_YET);
    }

    private void ShowTime()
    {
        m_shownSeconds = Seconds;
        m_textTime.Text = TimeUtil.GetFormatTime(m_shownSeconds, FormatTimeType.DayToHourMinSecType, ":");
        // The lower bound of 1 avoids a division by zero if the table's maximum is 0.
        m_sliderTime.Value = (float)m_shownSeconds / Math.Max(1, m_limits.Most);
        m_btnReady.SceneObject.SetActive(m_shownSeconds >= m_limits.Least);
    }
}
