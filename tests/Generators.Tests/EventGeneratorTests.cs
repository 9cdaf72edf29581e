/*
 * Checks which event interfaces the EventGenerator accepts. The test compiles one interface next
 * to c_frame, a minimal copy of the game types involved, and looks at the errors and warnings that
 * come out.
 */
using Generators.Events;

namespace Generators.Tests;

public class EventGeneratorTests
{
    /// <summary>
    /// Stands in for the game's own assembly, which isn't referenced, so the names and signatures
    /// here must suit the code that the generator writes.
    /// </summary>
    private const string c_frame = """
        namespace Q9Game;
        public enum DEventGroup { GroupUI, GroupLogic }
        public class DEventInterfaceAttribute(DEventGroup group) : System.Attribute { public DEventGroup m_group = group; }
        public class DEventDispatcher { public void Send(int id) { } public void Send<T>(int id, T arg) { } }
        public class DEventMgr { public DEventDispatcher m_dispatcher; public void RegWrapInterface<T>(T sender) { } }
        public static class StringId { public static int StringToHash(string name) => 1; }
        """;

    [Theory]
    [InlineData("void Opened(); void Chosen(int @class);", null)]
    [InlineData("int Count();", "void method")]
    [InlineData("void Opened(); void Opened(int id);", "there twice")]
    [InlineData("void Moved(int a, int b, int c, int d, int e);", "at most 4")]
    public void Only_valid_event_interfaces_compile(string events, string? message)
    {
        var errors = Compiler.Errors(
            new EventGenerator(), c_frame, $"namespace Q9Game;\n[DEventInterface(DEventGroup.GroupUI)] public interface IUI {{ {events} }}");

        if (message is null)
            Assert.Empty(errors);
        else
            Assert.Contains(errors, e => e.StartsWith("2: ") && e.Contains(message));
    }
}
