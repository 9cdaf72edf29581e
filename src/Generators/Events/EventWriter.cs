/*
 * Builds source text from the models of `EventReader`. `WriteInterface` yields two classes per
 * interface: `_Event` with the ids, and `_Gen`, which implements the interface by sending each
 * call to the dispatcher under its id. `WriteRegistration` then creates the `_Gen` objects by
 * name, so the suffixes in both methods must stay the same.
 */
namespace Generators.Events;

/// <summary>Writes the ids and the sender of an event interface, and the lists that register all senders.</summary>
internal static class EventWriter
{
    private const string c_usings = "using Q9Game;\n";

    public static string WriteInterface(EventInterface events)
    {
        var code = new CodeText(events.Namespace, c_usings);
        code.Open($"public static class {events.Name}_Event");
        foreach (var method in events.Methods)
            code.Line($"public static readonly int {CodeText.EscapeKeyword(method.Name)};");

        // A static constructor sets the ids when the class is first used, not at program start.
        code.Open($"static {events.Name}_Event()");
        // The hashed text has the plain method name; only the identifier is escaped if it is a
        // keyword.
        foreach (var method in events.Methods)
            code.Line($"{CodeText.EscapeKeyword(method.Name)} = StringId.StringToHash(\"{events.Name}.{method.Name}\");");

        code.Close();
        code.Close();

        code.Open($"public sealed class {events.Name}_Gen(DEventDispatcher dispatcher) : {events.Name}");
        code.Line("private readonly DEventDispatcher m_dispatcher = dispatcher;");
        foreach (var method in events.Methods)
            code.Line(WriteSender(events, method));

        return code.Finish();
    }

    public static string WriteRegistration(IEnumerable<EventInterface> all)
    {
        var code = new CodeText("Q9Game", "");
        // Both classes are written even if a group has no interfaces, so calls to either
        // `Register` compile.
        foreach (var isLogic in new[] { true, false })
        {
            code.Open($"public static class RegisterEventInterface_{(isLogic ? "Logic" : "UI")}");
            code.Open("public static void Register(DEventMgr mgr)");
            // Sorting by name keeps the text and the order of registration independent of the
            // order in which interfaces are found.
            foreach (var events in all.Where(e => e.IsLogic == isLogic).OrderBy(e => e.Name, StringComparer.OrdinalIgnoreCase))
            {
                var name = $"global::{events.Namespace}.{events.Name}";
                code.Line($"mgr.RegWrapInterface<{name}>(new {name}_Gen(mgr.m_dispatcher));");
            }

            code.Close();
            code.Close();
        }

        return code.Finish();
    }

    /// <summary>
    /// For `OnHit(int id, int by)` of `IFight` the body is `m_dispatcher.Send&lt;int,
    /// int&gt;(IFight_Event.OnHit, id, by)`. Without parameters the type list is left out, as empty
    /// angle brackets don't compile.
    /// </summary>
    private static string WriteSender(EventInterface events, EventMethod method)
    {
        var declared = string.Join(", ", method.Parameters.Select(p => $"{p.Type} {p.Name}"));
        var types = method.Parameters.Any() ? $"<{string.Join(", ", method.Parameters.Select(p => p.Type))}>" : "";
        var values = string.Concat(method.Parameters.Select(p => ", " + p.Name));
        var name = CodeText.EscapeKeyword(method.Name);
        return $"public void {name}({declared}) => m_dispatcher.Send{types}({events.Name}_Event.{name}{values});";
    }
}
