using Engine;

namespace Q9Game;

public interface IZorUIPrefabItem<in TData>
{
    void Refresh(TData data);
}

/// <summary>Widgets for a short list, all made from one template. Those that aren't needed are hidden and used again.</summary>
public sealed class ZorUIPrefabList<T, TData>(UIWindowBase window, Transform parent, SceneObject template) : List<T>
    where T : UIWindowWidget, IZorUIPrefabItem<TData>, new()
{
    /// <summary>So many are shown, from the first.</summary>
    private int m_validCount;

    public T CreateT() => window.CreateWidgetByPrefab<T>(template, parent);

    /// <param name="vs">What the widgets show; without it they keep what they had.</param>
    /// <param name="reverse">The first widget shows the last entry.</param>
    public void AdjustNum(int num, IReadOnlyList<TData>? vs = null, bool reverse = false)
    {
        while (m_validCount < num)
        {
            if (m_validCount < Count) this[m_validCount].Show(true);
            else Add(CreateT());
            m_validCount++;
        }

        while (m_validCount > num) this[--m_validCount].Show(false);
        for (var i = 0; vs is not null && i < num; i++) this[i].Refresh(vs[reverse ? num - 1 - i : i]);
    }
}
