namespace Q9Game;

/// <summary>A listener that goes with its window.</summary>
public sealed class WindowMsgRecord(int msgType, Delegate handler)
{
    public readonly int m_msgType = msgType;
    public readonly Delegate m_handler = handler;
}
