namespace Engine;

/// <summary>Unused rows of a list, by the name of their template.</summary>
internal sealed class LoopListPools(ScrollView scroll)
{
    private readonly Dictionary<string, Pool> m_pools = [];
    private readonly List<LoopListItem> m_putAway = [];

    /// <returns>Null when there is no such template.</returns>
    public LoopListItem? Take(string templateName)
    {
        if (!m_pools.TryGetValue(templateName, out var pool))
        {
            if (templateName.Length == 0 || LoopListView.MakeTemplate(templateName) is not { } template)
            {
                return null;
            }

            template.SetActive(false);
            template.Name = templateName;
            template.Transform.SetParent(scroll.Transform, false);

            // It was made elsewhere; canvases and effects in it must be seen by the list's camera.
            template.SetLayerDeep(scroll.SceneObject.Layer);
            m_pools[templateName] = pool = new Pool(template);
        }

        return Take(pool);
    }

    public LoopListItem Take(SceneObject template)
    {
        if (!m_pools.TryGetValue(template.Name, out var pool))
        {
            m_pools[template.Name] = pool = new Pool(template);
        }

        return Take(pool);
    }

    /// <summary>The row stays visible until <see cref="HideUnused"/>, because most rows are used again at once.</summary>
    public void PutAway(LoopListItem item)
    {
        item.IsInUse = false;
        m_pools[item.TemplateName].Free.Push(item);
        m_putAway.Add(item);
    }

    public void HideUnused()
    {
        foreach (var item in m_putAway)
        {
            if (!item.IsInUse)
            {
                item.SceneObject.SetActive(false);
            }
        }

        m_putAway.Clear();
    }

    private LoopListItem Take(Pool pool)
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
