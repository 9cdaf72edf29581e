using ResDef;

namespace Q9Game;

/// <summary>Speech bubble that advertises modes, one after another.</summary>
public sealed class MainPlayActPopTips : UIWindowWidget
{
    private readonly Queue<ChallengeActivityCfg> m_waiting = [];
    private ZorText m_texttips;
    private GameTimer? m_popPlayTips;

    public void ShowPopPlayTips(IEnumerable<ChallengeActivityCfg> modes)
    {
        foreach (var mode in modes)
            m_waiting.Enqueue(mode);

        if (m_popPlayTips is null)
            ShowNext();
    }

    public void Close()
    {
        m_waiting.Clear();
        GameTimerMgr.Instance.DestroyTimer(ref m_popPlayTips);
        Show(false);
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_popPlayTips);

    /// <summary>Hides the bubble if it is visible, otherwise shows the next one. Called again after each show time and each pause.</summary>
    private void ShowNext()
    {
        m_popPlayTips = null;
        var showsBubble = !Visible && m_waiting.Count > 0;
        Show(showsBubble);
        if (showsBubble)
            m_texttips.Text = m_waiting.Dequeue().TextID;
        else if (m_waiting.Count == 0)
            return;

        var wait = ParamConfigMgr.Instance.GetIntParam(showsBubble ? FuncIdDef.PopUpTime : FuncIdDef.PopUpTipsInterval);
        m_popPlayTips = GameTimerMgr.Instance.CreateOnceTimer("PopPlayTips", wait, ShowNext);
    }
}
