namespace Engine;

/// <summary>
/// The cached mesh of one canvas. It is rebuilt only when something below the canvas has changed; otherwise a frame only compares version numbers.
/// </summary>
internal sealed class CanvasContent(Canvas canvas)
{
    private readonly List<Entry> m_entries = [];
    private readonly Batches m_batches = new();

    /// <summary>Versions of the tree for which the entries were collected.</summary>
    private (int Tree, int Parents) m_collectedFor = (-1, -1);

    /// <summary>Sum of all versions from which the mesh was built.</summary>
    private long m_builtFor = -1;

    /// <summary>The masks around the canvas.</summary>
    private MaskScope? m_outer;

    public void DrawTo(Batches target)
    {
        Refresh();
        if (m_outer is not { Depth: > 0 } outer)
        {
            target.Append(m_batches);
            return;
        }

        outer.Open(target);
        target.Append(m_batches);
        outer.Close(target);
    }

    /// <summary>Collects the graphics and rebuilds the mesh, each only if something has changed.</summary>
    private void Refresh()
    {
        var tree = (canvas.Transform.TreeVersion, canvas.Transform.ParentsVersion);
        if (tree != m_collectedFor)
        {
            m_collectedFor = tree;
            m_builtFor = -1;
            m_entries.Clear();
            m_outer = MaskScope.Around(canvas.Transform.Parent);
            Collect(canvas.Transform, m_outer);
        }

        // All counters only grow, so an equal sum means that none has changed.
        var sum = (long)canvas.Transform.Version;
        foreach (var entry in m_entries)
            sum += entry.Graphic.Refresh() + entry.Graphic.Transform.Version;

        if (sum != m_builtFor)
        {
            m_builtFor = sum;
            Build();
        }
    }

    /// <summary>Lists the graphics of an object and of all below it, in the order in which they are drawn.</summary>
    private void Collect(Transform at, MaskScope? scope)
    {
        var item = at.SceneObject;
        if (!item.ActiveInHierarchy || (item.Get<Canvas>() is { IsLive: true, SortsItself: true } nested && nested != canvas))
            return;

        var own = MaskScope.At(item, scope);
        var shape = MaskScope.ShapeOf(item);
        var below = shape is null ? own : MaskScope.Below(shape, own);
        foreach (var component in item.Components)
        {
            if (component is Graphic { IsLive: true } graphic && (graphic != shape || item.Get<ShapeMask>()!.ShowShape))
                m_entries.Add(new Entry(graphic, own, MaskStep.None));
        }

        if (shape is not null)
            m_entries.Add(new Entry(shape, own, MaskStep.Open));

        foreach (var child in at.Children)
            Collect(child, below);

        if (shape is not null)
            m_entries.Add(new Entry(shape, own, MaskStep.Close));
    }

    /// <summary>Draws the listed graphics into the batches.</summary>
    private void Build()
    {
        m_batches.Clear();
        MaskScope? last = null;
        m_outer?.Refresh();
        foreach (var entry in m_entries)
        {
            if (!ReferenceEquals(entry.Scope, last))
            {
                last = entry.Scope;
                last?.Refresh();
            }

            MaskScope.Draw(m_batches, entry.Graphic, entry.Scope, entry.Step);
        }

        m_batches.End();
    }

    /// <summary>A graphic to draw, with the masks around it.</summary>
    private readonly record struct Entry(Graphic Graphic, MaskScope? Scope, MaskStep Step);
}
