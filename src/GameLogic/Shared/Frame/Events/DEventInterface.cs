namespace Q9Game;

/// <summary>Whether an event interface is for windows or for the logic.</summary>
public enum DEventGroup
{
    GroupUI = 0,
    GroupLogic = 1,
}

/// <summary>
/// Marks an interface whose methods are events. The generator writes its ids (<c>ICommUI_Event.ShowWaitUI</c>),
/// its sender and its registration; raise an event with <see cref="GameEvent.Get{T}"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class DEventInterfaceAttribute(DEventGroup group) : Attribute
{
    public readonly DEventGroup m_group = group;
}
