using Engine;
using net;

namespace Q9Game;

/// <summary>Scrolls the server's announcements across the screen, each one twice.</summary>
public sealed class GameWorldTip : NoticeUI
{
    /// <summary>Speed of the text in units a second.</summary>
    private const float c_speed = 150;

    /// <summary>Width within which the text moves, and the distance over which the strip fades in and out.</summary>
    private const float c_stripWidth = 420, c_fadeDistance = 80;

    private const int c_loopCount = 2;

    /// <summary>Type of the messages whose second parameter is an amount of money.</summary>
    private const byte c_moneyType = 15;

    private readonly Queue<string> m_msgQueue = new();
    private ZorText m_textTip;
    [Child("m_tfTipPanel")] private CanvasGroup m_strip;

    /// <summary>How often the current text has started to scroll; 0 if there is none.</summary>
    private int m_playCount;

    private float m_duration, m_moveTime;

    public override bool IsFixedUI() => true;

    public override bool IsCanClear() => false;

    public void AddMessage(CSBroadcastNotifyRes msg)
    {
        m_msgQueue.Enqueue(GetText(msg));
        if (m_playCount == 0)
            PlayNext();
    }

    protected override void BindMemberProperty() => m_strip.Alpha = 0;

    protected override void OnUpdate()
    {
        if (m_playCount == 0)
        {
            Close();
            return;
        }

        var progress = (GameTime.realtimeSinceStartup - m_moveTime) / m_duration;
        if (progress > 1)
            PlayNext();
        else
            PlaceText(progress);
    }

    public static string GetText(CSBroadcastNotifyRes msg)
    {
        var text = msg.BroadID > 0 ? TextConfigMgr.Instance.GetText((int)msg.BroadID) : msg.Msg;
        object[] values = [.. msg.FormatMsg.Params];
        if (msg.Type == c_moneyType && values.Length > 1 && ulong.TryParse((string)values[1], out var amount) && amount > 0)
            values[1] = TextConfigMgr.Instance.GetMillionFormatStr(amount);

        return G.R(text, values);
    }

    private void PlayNext()
    {
        if (m_playCount is 0 or c_loopCount)
        {
            m_playCount = 0;
            if (!m_msgQueue.TryDequeue(out var text))
                return;

            m_textTip.Text = text;
        }

        m_playCount++;
        m_duration = (m_textTip.PreferredWidth + c_stripWidth) / c_speed;
        m_moveTime = GameTime.realtimeSinceStartup;
        PlaceText(0);
    }

    /// <summary>Moves the text, and fades the strip in and out with it.</summary>
    /// <param name="progress">Progress of the movement: at 0 the text is right of the strip, at 1 left of it.</param>
    private void PlaceText(float progress)
    {
        var distance = m_duration * c_speed;
        m_strip.Alpha = Math.Min(1, Math.Min(progress, 1 - progress) * distance / c_fadeDistance);
        m_textTip.Transform.LocalPosition = m_textTip.Transform.LocalPosition with { X = distance * (0.5f - progress) };
    }
}
