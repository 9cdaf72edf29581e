namespace Engine;

/// <summary>Fits the parent of a scroll view to the height of its content. The parent's authored height is the maximum.</summary>
public sealed class FitParent : Component
{
    private static readonly List<FitParent> s_live = [];
    [Transient] private float m_maxHeight;

    /// <summary>Fits the parents after the layout groups, which set the heights of the contents.</summary>
    static FitParent() => EngineLoop.AddSystem(Phase.Layout, FitAll, order: 10);

    /// <summary>Minimum height of the parent.</summary>
    public float Least { get; set; }

    private protected override void OnLiveChanged()
    {
        if (IsLive)
            s_live.Add(this);
        else
            s_live.Remove(this);
    }

    private static void FitAll()
    {
        foreach (var fit in s_live)
            fit.Fit();
    }

    private void Fit()
    {
        if (Get<ScrollView>() is not { Content: { } content } view || view.Rect.ParentRect is not { } parent)
            return;

        m_maxHeight = m_maxHeight == 0 ? parent.Height : m_maxHeight;
        var edges = parent.Height - view.View.Height;
        var height = Math.Clamp(edges + content.Height, Math.Min(Least, m_maxHeight), m_maxHeight);
        if (MathF.Abs(height - parent.Height) > 0.5f)
            parent.Height = height;
    }
}
