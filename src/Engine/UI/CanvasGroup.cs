namespace Engine;

/// <summary>Sets the opacity of everything below it, and whether the pointer reaches it.</summary>
public sealed class CanvasGroup : CanvasScope, ITinted
{
    private float m_alpha = 1;

    /// <summary>Time since which this can be seen, if it has opened by itself.</summary>
    [Transient] private float m_seenSince = float.NegativeInfinity;

    /// <summary>Whether the player has opened it, so that only a hand that stays at its place may mean something else.</summary>
    [Transient] private bool m_isAnswer;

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

    /// <summary>Whether no click below it can lose anything. Then each counts once this was seen, whatever came before, but for quick ones that pay.</summary>
    public bool HearsAll { get; set; }

    public static bool IsInteractable(Transform transform)
    {
        for (var at = transform; at is not null; at = at.Parent)
        {
            if (at.SceneObject.Get<CanvasGroup>() is { IsLive: true, Interactable: false })
                return false;
        }

        return true;
    }

    /// <summary>
    /// Ignores clicks that are still meant for what was here before, because this opens now by itself: any for 0.3 s, and those of a
    /// busy hand on buttons that pay for 0.8 s. Who goes on clicking at one place is ignored until he has paused so long.
    /// </summary>
    /// <param name="isAnswer">It opens as the answer to a click. Then a hand that has moved on is no busy one.</param>
    public void IgnoreFirstClicks(bool isAnswer = false)
    {
        m_isAnswer = isAnswer;

        // It is drawn at the end of this frame, which may be a long one.
        m_seenSince = float.PositiveInfinity;
        EngineLoop.Post(() => m_seenSince = Clock.UnscaledTime);
    }

    /// <summary>Whether a click on the object counts; null if that depends on the clicks before it.</summary>
    /// <param name="press">Time of its press.</param>
    /// <param name="lastPress">Time of the press before it, wherever that was.</param>
    /// <param name="seriesStart">Time since when the hand goes on clicking at the same place.</param>
    internal static bool? TakesClick(SceneObject clickable, float press, float lastPress, float seriesStart)
    {
        var pays = clickable.Get<Button>()?.IsSingle is not null;
        var hearsAll = false;
        for (var at = clickable.Transform; at is not null; at = at.Parent)
        {
            if (at.SceneObject.Get<CanvasGroup>() is not { } group)
                continue;

            // A hand that was busy when this opened must have read what pays, not only seen it.
            var seen = press - group.m_seenSince;
            var wasBusy = !group.m_isAnswer && lastPress > group.m_seenSince - Pointer.SeriesPause;
            var isHasty = seriesStart < group.m_seenSince || (pays && wasBusy && seen < Pointer.SeriesPause);
            if (seen < Pointer.SightTime || (isHasty && !group.HearsAll))
                return false;

            hearsAll |= group.HearsAll;
        }

        return hearsAll ? true : null;
    }
}
