namespace Engine;

/// <summary>Unused rows of a list, by the name of their template.</summary>
internal sealed class LoopListPools(ScrollView scroll)
{
    private readonly Dictionary<string, Pool> m_pools = [];
    private readonly List<LoopListItem> m_recycled = [];

    /// <summary>Returns an unused row of a template, or a new one.</summary>
    /// <returns>Null when there is no such template.</returns>
    public LoopListItem? GetItem(string templateName)
    {
        if (!m_pools.TryGetValue(templateName, out var pool))
        {
            if (templateName.Length == 0 || LoopListView.MakeTemplate(templateName) is not { } template)
                return null;

            template.SetActive(false);
            template.Name = templateName;
            template.Transform.SetParent(scroll.Transform, keepWorld: false);

            // The template may be on another layer, which the list's camera doesn't draw.
            template.SetLayerDeep(scroll.SceneObject.Layer);
            m_pools[templateName] = pool = new Pool(template);
        }

        return GetItem(pool);
    }

    public LoopListItem GetItem(SceneObject template)
    {
        if (!m_pools.TryGetValue(template.Name, out var pool))
            m_pools[template.Name] = pool = new Pool(template);

        return GetItem(pool);
    }

    /// <summary>Returns a row to its pool. It stays visible until <see cref="HideUnused"/>, because most rows are used again at once.</summary>
    public void Recycle(LoopListItem item)
    {
        item.IsInUse = false;
        m_pools[item.TemplateName].Free.Push(item);
        m_recycled.Add(item);
    }

    /// <summary>Switches off the recycled rows that weren't used again.</summary>
    public void HideUnused()
    {
        foreach (var item in m_recycled)
        {
            if (!item.IsInUse)
                item.SceneObject.SetActive(false);
        }

        m_recycled.Clear();
    }

    private LoopListItem GetItem(Pool pool)
    {
        if (!pool.Free.TryPop(out var item))
        {
            item = pool.Template.Copy(scroll.Content).GetOrAdd<LoopListItem>();
            item.TemplateName = pool.Template.Name;
        }

        item.IsInUse = true;
        item.SceneObject.SetActive(true);
        return item;
    }

    private sealed record Pool(SceneObject Template)
    {
        public Stack<LoopListItem> Free { get; } = new();
    }
}
