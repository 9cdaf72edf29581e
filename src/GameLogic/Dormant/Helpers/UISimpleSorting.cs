using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Arranges its children in a row or column, sorted by name, and adjusts its own size.</summary>
public sealed class UISimpleSorting : Component
{
    private readonly List<(RectTransform Item, float Length)> m_items = [];

    public bool m_Horizontal { get; set; }

    private int Axis => m_Horizontal ? 0 : 1;

    /// <summary>Arranges the children again if one has changed its size or was destroyed.</summary>
    public void UpdateSorting()
    {
        if (m_items.Exists(i => i.Item.IsDestroyed || i.Item.Size[Axis] != i.Length))
            ForceSorting();
    }

    public void ForceSorting()
    {
        m_items.Clear();
        var own = (RectTransform)Transform;
        ResetTransState(own);
        var at = 0f;
        var shown = Transform.Children.ToArray().OfType<RectTransform>().Where(static child => child.SceneObject.ActiveSelf);
        foreach (var item in shown.OrderBy(static child => child.SceneObject.Name, StringComparer.Ordinal))
        {
            ResetTransState(item);
            item.AnchoredPosition = m_Horizontal ? new Vector2(at, 0) : new Vector2(0, -at);
            var length = item.Size[Axis];
            m_items.Add((item, length));
            at += length;
        }

        own.Size = m_Horizontal ? own.Size with { X = at } : own.Size with { Y = at };
    }

    private static void ResetTransState(RectTransform rect) => rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.UnitY;
}
