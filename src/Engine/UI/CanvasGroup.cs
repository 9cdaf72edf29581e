namespace Engine;

/// <summary>Sets the opacity of everything below it, and whether the pointer reaches it.</summary>
public sealed class CanvasGroup : CanvasScope, ITinted
{
    private float m_alpha = 1;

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
}
