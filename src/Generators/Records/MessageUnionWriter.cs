namespace Generators.Records;

/// <summary>
/// Writes a property for each message, and methods that create a record by its command. Each method has a hundred commands,
/// because the runtime loads all record types of a method at its first call.
/// </summary>
internal static class MessageUnionWriter
{
    private const int c_block = 100;

    public static string Write(string ns, string name, IEnumerable<MessageModel> messages)
    {
        var code = new CodeText(ns, "using ProtoBase;\n");
        var sorted = messages.OrderBy(m => m.Command).ToList();
        code.Open($"partial class {name}");
        foreach (var message in sorted)
        {
            var (command, member, type) = message;
            code.Line($"public {type} {member} {{ get => Get<{type}>({command}); set => Set({command}, value); }}");
        }

        var blocks = sorted.GroupBy(m => m.Command / c_block).ToList();
        code.Line($"private static ProtoBaseMessage Make(int select) => (select / {c_block}) switch");
        WriteCases(code, blocks.Select(block => $"{block.Key} => Make{block.Key}(select)"));
        foreach (var block in blocks)
        {
            code.Line($"private static ProtoBaseMessage Make{block.Key}(int select) => select switch");
            WriteCases(code, block.Select(m => $"{m.Command} => new {m.Type}()"));
        }

        return code.Finish();
    }

    private static void WriteCases(CodeText code, IEnumerable<string> cases)
    {
        code.Line("{");
        foreach (var line in cases)
            code.Line($"    {line},");

        code.Line("    _ => null,");
        code.Line("};");
    }
}
