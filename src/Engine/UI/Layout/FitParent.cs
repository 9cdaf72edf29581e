namespace Engine;

/// <summary>
/// Stands on a scroll view that fills its parent but for the edges. The parent is then only as high as the content asks
/// for, and at most as high as it was made.
/// </summary>
public sealed class FitParent : Component
{
    private static readonly List<FitParent> s_live = [];
    [Transient] private float m_most;

    static FitParent() => EngineLoop.AddSystem(Phase.Layout, FitAll, 10);

    /// <summary>The parent never gets lower than this.</summary>
    public float Least { get; set; }

    private protected override void OnLiveChanged()
    {
        if (IsLive)
        {
            s_live.Add(this);
        }
        else
        {
            s_live.Remove(this);
        }
    }

    private static void FitAll()
    {
        foreach (var fit in s_live)
        {
            fit.Fit();
        }
    }

    private void Fit()
    {
        if (Get<ScrollView>() is not { Content: { } content } view || view.Rect.ParentRect is not { } parent)
        {
            return;
        }

        m_most = m_most == 0 ? parent.Height : m_most;
        var edges = parent.Height - view.View.Height;
        var height = Math.Clamp(edges + content.Height, Math.Min(Least, m_most), m_most);
        if (MathF.Abs(height - parent.Height) > 0.5f)
        {
            parent.Height = height;
        }
    }
}
