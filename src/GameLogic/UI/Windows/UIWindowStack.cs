using Engine;

namespace Q9Game;

/// <summary>Windows that lie one upon the other.</summary>
public sealed class UIWindowStack(WindowStackIndex stackIndex, int baseOrder, Transform? parentTrans)
{
    /// <summary>Sorting orders from one window to the next: what a window sorts by itself keeps between them.</summary>
    public const int OrderStep = 50;

    public readonly WindowStackIndex m_stackIndex = stackIndex;
    public readonly int m_baseOrder = baseOrder;

    /// <summary>The lowest first.</summary>
    public readonly List<uint> m_windowList = [];

    public readonly Transform? m_parentTrans = parentTrans;

    /// <returns>-1 for a window that isn't here.</returns>
    public int FindIndex(uint windowId) => m_windowList.IndexOf(windowId);
}
