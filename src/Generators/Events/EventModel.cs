namespace Generators.Events;

public sealed record EventParameter(string Type, string Name);

public sealed record EventMethod(string Name, EquatableArray<EventParameter> Parameters);

/// <summary>An interface whose methods are events.</summary>
/// <param name="IsLogic">Whether it belongs to the group of logic events, or else to that of the user interface.</param>
public sealed record EventInterface(string Namespace, string Name, bool IsLogic, EquatableArray<EventMethod> Methods);
