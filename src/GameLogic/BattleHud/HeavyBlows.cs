namespace Q9Game;

/// <summary>Words below the hero that name a hit which has just cost him much health, or which would have killed him.</summary>
public sealed class HeavyBlows
{
    /// <summary>What the hero loses within this many seconds counts as one loss.</summary>
    private const float c_moment = 1;

    /// <summary>Share of the hero's health from which on a loss is named.</summary>
    private const float c_heavyShare = 0.25f;

    /// <summary>Seconds for which the words about a hit stay, and those about the cicada's shell.</summary>
    private const float c_showTime = 2, c_shellShowTime = 4;

    private readonly List<(float Time, float Share, string Name)> m_recent = [];
    private string m_words = "";
    private float m_endTime;

    /// <summary>The words to show now; empty for none.</summary>
    public string Words => GameTime.time < m_endTime ? m_words : "";

    /// <summary>Records a loss of health. The words appear when the losses of one moment add up to a heavy one.</summary>
    /// <param name="name">What has hit him, as <see cref="BlowNames"/> describes it.</param>
    /// <param name="share">Part of his whole health that the hero has lost.</param>
    public void Add(string name, float share)
    {
        m_recent.RemoveAll(static blow => blow.Time < GameTime.time - c_moment);
        m_recent.Add((GameTime.time, share, name));
        var lost = m_recent.Sum(static blow => blow.Share);
        if (lost < c_heavyShare)
            return;

        var blows = m_recent.GroupBy(static blow => blow.Name).OrderByDescending(static blows => blows.Sum(static blow => blow.Share)).ToList();
        var text = blows.Count == 1 ? TextDefine.ID_LABEL_HEAVY_BLOW : TextDefine.ID_LABEL_HEAVY_BLOWS;
        if (blows[0].Key is { Length: > 0 } worst)
            Show(G.R(text, worst, MathF.Round(lost * 100)), c_showTime);
    }

    /// <summary>Shows that the cicada's shell, which prevents one death, has saved the hero and is used up.</summary>
    public void AddPreventedDeath(string name)
    {
        m_recent.Clear();
        Show(G.R(TextDefine.ID_LABEL_SHELL_USED, name), c_shellShowTime);
    }

    public void Clear()
    {
        m_recent.Clear();
        m_endTime = 0;
    }

    private void Show(string words, float seconds)
    {
        m_words = words;
        m_endTime = GameTime.time + seconds;
    }
}
