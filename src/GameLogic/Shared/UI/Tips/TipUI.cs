using Engine;

namespace Q9Game;

/// <summary>Shows short messages one after the other.</summary>
public sealed class TipUI : NoticeUI
{
    /// <summary>Width up to which a text stays on one line.</summary>
    private const float c_maxWidth = 600;

    /// <summary>Extra width for the lines of a wrapped text.</summary>
    private const float c_raggedEdge = 60;

    /// <summary>Seconds for which each message is shown, and between two of them.</summary>
    private const float c_showTime = 1, c_coolTime = 0.2f;

    /// <summary>Number of characters up to which a Chinese message stays on one line.</summary>
    private const int c_maxLength = 21;

    /// <summary>Number of characters after which a longer Chinese message gets a line break. Other languages wrap at blanks.</summary>
    private const int c_breakAt = 15;

    private readonly List<string> m_waitTip = [];
    [Child("BgImg")] private RectTransform m_plate;
    [Child("BgImg/Text")] private ZorText m_textTip;
    private TipUIStatus m_status;

    /// <summary>Time at which the status began.</summary>
    private float m_statusTime;

    /// <summary>Adds a message, unless the same one is waiting already.</summary>
    public void ShowNewTip(string tip)
    {
        if (m_waitTip.Contains(tip))
            return;

        m_waitTip.Add(tip);
        RefreshTip();
    }

    protected override void OnCreate() => SetStatus(TipUIStatus.Init);

    protected override void OnUpdate() => RefreshTip();

    private void RefreshTip()
    {
        var elapsed = GameTime.unscaledTime - m_statusTime;
        switch (m_status)
        {
            case TipUIStatus.Init when m_waitTip.Count > 0:
                ShowFirst();
                break;
            case TipUIStatus.Show when elapsed > c_showTime:
                if (m_waitTip.Count == 0)
                {
                    Close();
                    return;
                }

                ShowText("");
                SetStatus(TipUIStatus.Cool);
                break;
            case TipUIStatus.Cool when elapsed > c_coolTime:
                SetStatus(TipUIStatus.Init);
                break;
        }
    }

    private void ShowFirst()
    {
        var tip = m_waitTip[0];
        m_waitTip.RemoveAt(0);
        ShowText(tip.Length > c_maxLength && !tip.Contains('\n') && !char.IsAscii(tip[c_breakAt]) ? tip.Insert(c_breakAt, "\n") : tip);
        SetStatus(TipUIStatus.Show);
    }

    private void ShowText(string text)
    {
        m_textTip.Text = text;
        var width = m_textTip.PreferredWidth;
        var lines = MathF.Ceiling(width / c_maxWidth);
        m_textTip.Rect.Width = MathF.Ceiling(lines > 1 ? MathF.Min((width / lines) + c_raggedEdge, c_maxWidth) : width);
        m_textTip.Rect.Height = m_textTip.PreferredHeight;
        m_plate.SceneObject.SetActive(text.Length > 0);
    }

    private void SetStatus(TipUIStatus status)
    {
        m_status = status;
        m_statusTime = GameTime.unscaledTime;
    }

    private enum TipUIStatus
    {
        Init = 0,
        Show = 1,
        Cool = 2,
    }
}
