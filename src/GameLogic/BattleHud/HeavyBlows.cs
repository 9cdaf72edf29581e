namespace Q9Game;

/// <summary>
/// Remembers what has lately hit the hero. Words below him name a hit which has just cost him much health, or which would have killed him. Once he has
/// fallen, windows name what took most of his last seconds.
/// </summary>
public sealed class HeavyBlows
{
    /// <summary>What the hero loses within this many seconds counts as one loss, and as one defeat.</summary>
    private const float c_moment = 1, c_lastSeconds = 5;

    /// <summary>Share of the hero's health from which on a loss is named.</summary>
    private const float c_heavyShare = 0.25f;

    /// <summary>How much the deadly hit counts. It takes only what was left, however strong it is.</summary>
    private const float c_deadlyWeight = 1.5f;

    /// <summary>Seconds for which the words about a hit stay, and those about the cicada's shell.</summary>
    private const float c_showTime = 2, c_shellShowTime = 4;

    private readonly List<(float Time, float Share, string Name, string Description)> m_recent = [];
    private string m_words = "";
    private float m_endTime;

    /// <summary>The words to show now; empty for none.</summary>
    public string Words => GameTime.time < m_endTime ? m_words : "";

    /// <summary>Records a loss of health. The words appear when the losses of one moment add up to a heavy one.</summary>
    /// <param name="name">What has hit him, as <see cref="BlowNames"/> describes it.</param>
    /// <param name="description">Tells how to dodge it; may be empty.</param>
    /// <param name="share">Part of his whole health that the hero has lost.</param>
    public void Add(string name, string description, float share)
    {
        m_recent.RemoveAll(static blow => blow.Time < GameTime.time - c_lastSeconds);
        m_recent.Add((GameTime.time, share, name, description));
        var moment = m_recent.FindAll(static blow => blow.Time >= GameTime.time - c_moment);
        var lost = moment.Sum(static blow => blow.Share);
        if (lost < c_heavyShare)
            return;

        var text = moment.TrueForAll(blow => blow.Name == name) ? TextDefine.ID_LABEL_HEAVY_BLOW : TextDefine.ID_LABEL_HEAVY_BLOWS;
        if (GetWorst(moment).Name is { Length: > 0 } worst)
            Show(G.R(text, worst, MathF.Round(lost * 100)), c_showTime);
    }

    /// <summary>Records the loss of the hero's last health, which is often the smallest.</summary>
    /// <returns>What took most of his health during his last seconds.</returns>
    public (string Name, string Description) AddDeadly(string name, string description, float share)
    {
        Add(name, description, share * c_deadlyWeight);
        var worst = GetWorst(m_recent);
        Clear();
        return worst;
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

    private static (string Name, string Description) GetWorst(List<(float Time, float Share, string Name, string Description)> blows) =>
        blows.GroupBy(static blow => (blow.Name, blow.Description)).MaxBy(static blows => blows.Sum(static blow => blow.Share))!.Key;

    private void Show(string words, float seconds)
    {
        m_words = words;
        m_endTime = GameTime.time + seconds;
    }
}
