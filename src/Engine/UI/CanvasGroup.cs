namespace Engine;

/// <summary>Sets the opacity of everything below it, and whether the pointer reaches it.</summary>
public sealed class CanvasGroup : CanvasScope, ITinted
{
    /// <summary>Seconds for which a running series of clicks is ignored. Who still clicks on then has seen what is new.</summary>
    private const float c_longestSeries = 10;

    /// <summary>Seconds of clicking in vain after which the player must wonder why.</summary>
    private const float c_patience = 0.8f;

    private float m_alpha = 1;

    /// <summary>Time from which clicks count.</summary>
    [Transient] private float m_clicksFrom;

    /// <summary>Clicks of a series that has begun before the first time don't count until the second.</summary>
    [Transient] private readonly List<(float Start, float End)> m_ignored = [];

    public float Alpha
    {
        get => m_alpha;
        set
        {
            if (m_alpha != value)
            {
                m_alpha = value;
                Transform.MarkChanged();
            }
        }
    }

    /// <summary>White with the opacity of the group. Setting it changes only the opacity, because a group has no colour.</summary>
    Color ITinted.Color
    {
        get => Color.White with { A = m_alpha };
        set => Alpha = value.A;
    }

    /// <summary>Called when the player clicks on and on, and <see cref="IgnoreRunningClicks"/> still ignores it.</summary>
    public Action? ClickedInVain { get; set; }

    /// <summary>Whether controls below it react to the player.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether graphics below it catch the pointer; otherwise it reaches what is behind them.</summary>
    public bool CatchesPointer { get; set; } = true;

    public static bool IsInteractable(Transform transform)
    {
        for (var at = transform; at is not null; at = at.Parent)
        {
            if (at.SceneObject.Get<CanvasGroup>() is { IsLive: true, Interactable: false })
                return false;
        }

        return true;
    }

    /// <summary>Ignores the clicks of the next seconds.</summary>
    public void IgnoreClicks(float seconds) => m_clicksFrom = Clock.UnscaledTime + seconds;

    /// <summary>Ignores the clicks of a series that has already begun: who clicks on at the same place means what was there before.</summary>
    /// <param name="longest">Seconds after which they count all the same.</param>
    public void IgnoreRunningClicks(float longest = c_longestSeries)
    {
        m_ignored.RemoveAll(static wait => wait.End <= Clock.UnscaledTime);
        m_ignored.Add((Clock.UnscaledTime, Clock.UnscaledTime + longest));
    }

    /// <summary>Whether a click on the object counts. Raises <see cref="ClickedInVain"/> if it doesn't.</summary>
    /// <param name="seriesStart">Time of the first click of its series.</param>
    internal static bool TakesClick(Transform hit, float seriesStart)
    {
        for (var at = hit; at is not null; at = at.Parent)
        {
            if (at.SceneObject.Get<CanvasGroup>()?.Ignores(seriesStart) == true)
                return false;
        }

        return true;
    }

    private bool Ignores(float seriesStart)
    {
        var now = Clock.UnscaledTime;
        var waits = m_ignored.FindAll(wait => seriesStart <= wait.Start && now < wait.End);
        if (waits.Exists(wait => now - wait.Start > c_patience))
            ClickedInVain?.Invoke();

        return now < m_clicksFrom || waits.Count > 0;
    }
}
