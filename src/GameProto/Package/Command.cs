using System.Reflection;

namespace net;

/// <summary>The command of a message record.</summary>
public static class Command<T> where T : ProtoBaseMessage
{
    public static readonly int Id = typeof(T).GetCustomAttribute<MessageAttribute>()!.Command;
}
