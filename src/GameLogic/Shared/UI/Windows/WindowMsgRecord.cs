namespace Q9Game;

/// <summary>An event listener that is removed when its window closes.</summary>
public sealed class WindowMsgRecord(int msgType, Delegate handler)
{
    public readonly int m_msgType = msgType;
    public readonly Delegate m_handler = handler;
}
