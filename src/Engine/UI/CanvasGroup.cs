namespace Engine;

/// <summary>Sets the opacity of everything below it, and whether the pointer reaches it.</summary>
public sealed class CanvasGroup : CanvasScope, ITinted
{
    private float m_alpha = 1;

    /// <summary>Clicks count from the first time on, if their series began no earlier than the second.</summary>
    [Transient] private float m_clicksFrom, m_seriesFrom;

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
    /// <param name="withSeries">Whether a series of clicks that has already begun is ignored until it ends.</param>
    public void IgnoreClicks(float seconds, bool withSeries)
    {
        m_clicksFrom = Clock.UnscaledTime + seconds;
        if (withSeries)
            m_seriesFrom = Clock.UnscaledTime;
    }

    /// <summary>Whether a click on the object counts.</summary>
    /// <param name="time">Time of its press.</param>
    /// <param name="seriesStart">Time of the first press in its series.</param>
    internal static bool TakesClick(Transform hit, float time, float seriesStart)
    {
        for (var at = hit; at is not null; at = at.Parent)
        {
            if (at.SceneObject.Get<CanvasGroup>() is { } group && (time < group.m_clicksFrom || seriesStart < group.m_seriesFrom))
                return false;
        }

        return true;
    }
}
