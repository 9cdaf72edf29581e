/*
 * Turns the symbol of an event interface into a plain model plus the faults found on the way.
 * `Read` goes through the members once, and `FindFault` names the first rule that a member breaks.
 * A fault doesn't remove a method from the model, so the sender still gets a member for it.
 */
using Microsoft.CodeAnalysis;

namespace Generators.Events;

/// <summary>Reads an event interface: every method is an event, and its parameters are the event's data.</summary>
internal static class EventReader
{
    /// <summary>The most parameters that the event dispatcher can send.</summary>
    private const int c_mostParameters = 4;

    public static (EventInterface Interface, EquatableArray<Fault> Faults) Read(GeneratorAttributeSyntaxContext context, CancellationToken cancel)
    {
        var type = (INamedTypeSymbol)context.TargetSymbol;
        var events = new List<EventMethod>();
        var faults = new List<Fault>();
        foreach (var member in type.GetMembers())
        {
            if (FindFault(type, member) is { } message)
                faults.Add(Fault.At(member.Locations[0], message));

            if (member is IMethodSymbol method)
                events.Add(Read(method));
        }

        // 0 puts the interface into the group of the user interface, any other value into that of
        // logic.
        var isLogic = context.Attributes[0].GetInt(0) != 0;
        return (new(type.GetNamespace(), type.Name, isLogic, new(events)), new(faults));
    }

    private static EventMethod Read(IMethodSymbol method) =>
        new(method.Name, new(method.Parameters.Select(p => new EventParameter(p.Type.GetFullName(), CodeText.EscapeKeyword(p.Name)))));

    private static string? FindFault(INamedTypeSymbol type, ISymbol member)
    {
        var name = $"{type.Name}.{member.Name}";
        if (member is not IMethodSymbol { ReturnsVoid: true, IsGenericMethod: false } method)
            return $"{name} is no event: an event is a void method";

        // Ids are hashed from interface and method name without parameter types, so overloads
        // would share one id and one field.
        if (type.GetMembers(method.Name).Length > 1)
            return $"{name} is there twice, and an event is known by its name alone";

        if (method.Parameters.Length > c_mostParameters)
            return $"{name}: an event carries at most {c_mostParameters} values";

        // The model keeps only type and name, so `ref`, `out` or `in` would get lost in the
        // sender.
        return method.Parameters.Any(p => p.RefKind != RefKind.None) ? $"{name}: an event's values are plain parameters" : null;
    }
}
