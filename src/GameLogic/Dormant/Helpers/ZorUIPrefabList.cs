using Engine;

namespace Q9Game;

public interface IZorUIPrefabItem<in TData>
{
    void Refresh(TData data);
}

/// <summary>A list of widgets that are created from one template. Widgets that aren't needed are hidden and reused.</summary>
public sealed class ZorUIPrefabList<T, TData>(UIWindowBase window, Transform parent, SceneObject template) : List<T>
    where T : UIWindowWidget, IZorUIPrefabItem<TData>, new()
{
    /// <summary>Number of visible widgets, counted from the first.</summary>
    private int m_validCount;

    public T CreateT() => window.CreateWidgetByPrefab<T>(template, parent);

    /// <param name="vs">The data to show; null leaves the widgets unchanged.</param>
    /// <param name="reverse">Whether the first widget shows the last entry.</param>
    public void AdjustNum(int num, IReadOnlyList<TData>? vs = null, bool reverse = false)
    {
        while (m_validCount < num)
        {
            if (m_validCount < Count)
                this[m_validCount].Show(true);
            else
                Add(CreateT());

            m_validCount++;
        }

        while (m_validCount > num)
            this[--m_validCount].Show(false);

        for (var i = 0; vs is not null && i < num; i++)
            this[i].Refresh(vs[reverse ? num - 1 - i : i]);
    }
}
