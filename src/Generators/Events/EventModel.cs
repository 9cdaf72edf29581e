namespace Generators.Events;

public sealed record EventParameter(string Type, string Name);

public sealed record EventMethod(string Name, EquatableArray<EventParameter> Parameters);

public sealed record EventInterface(string Namespace, string Name, bool IsLogic, EquatableArray<EventMethod> Methods);
