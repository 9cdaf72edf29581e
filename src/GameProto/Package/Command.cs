using System.Reflection;

namespace net;

/// <summary>The command number of a message type.</summary>
public static class Command<T> where T : ProtoBaseMessage
{
    public static readonly int Id = typeof(T).GetCustomAttribute<MessageAttribute>()!.Command;
}
