using Engine;

namespace Q9Game;

/// <summary>A stack of windows with its own range of sorting orders.</summary>
public sealed class UIWindowStack(WindowStackIndex stackIndex, int baseOrder, Transform? parentTrans)
{
    /// <summary>Distance between the sorting orders of two windows. Canvases inside a window use the values between.</summary>
    public const int OrderStep = 50;

    public readonly WindowStackIndex m_stackIndex = stackIndex;
    public readonly int m_baseOrder = baseOrder;

    /// <summary>Window ids, the lowest window first.</summary>
    public readonly List<uint> m_windowList = [];

    public readonly Transform? m_parentTrans = parentTrans;

    /// <returns>-1 if the window isn't in this stack.</returns>
    public int FindIndex(uint windowId) => m_windowList.IndexOf(windowId);
}
