namespace Q9Game;

/// <summary>A cooldown in server time, with a message for an attempt before its end.</summary>
public sealed class Cooldown(TextDefine tooEarly)
{
    /// <summary>Server time of its last second; 0 if it was never started.</summary>
    private int m_end;

    public int SecondsLeft => Math.Max(0, m_end - TimeUtil.GetServerSeconds());

    public void Start(int seconds) => m_end = TimeUtil.GetServerSeconds() + seconds;

    public void Reset() => m_end = 0;

    /// <summary>Whether an attempt is possible again. If not, the player can be told so.</summary>
    public bool IsOver(bool showTip = false)
    {
        var isOver = m_end == 0 || m_end < TimeUtil.GetServerSeconds();
        if (!isOver && showTip)
            UISys.Mgr.ShowTipMsg(tooEarly);

        return isOver;
    }
}
