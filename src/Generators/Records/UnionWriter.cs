/*
 * Writes the body of a union's class, which RecordWriter.Write has already opened. The constructor
 * leaves the alternatives null; create and unpack make the selected one on demand and keep one
 * that exists. WriteCases builds the switch expression for both pack and unpack, which differ in
 * the call that they pass in for a case.
 */
using static Generators.Records.RecordWriter;

namespace Generators.Records;

/// <summary>Writes the methods of a union. Their first parameter is the selector; they do nothing if it selects no alternative.</summary>
internal static class UnionWriter
{
    public static void Write(CodeText code, RecordModel union)
    {
        code.Open($"public {union.Name}()");
        code.Close();

        code.Open("public void create(int select)");
        code.Open("switch (select)");
        foreach (var field in union.Fields)
        {
            var made = $"{Member(field.Name)} ??= new()";
            code.Line($"case {field.Case}: {(field.NeedsCreate ? $"({made}).create()" : made)}; break;");
        }

        code.Close();
        code.Close();

        code.Line("public PbCode pack(int select, PbWriteBuf destBuf, uint cutVer, PbStack stack) => select switch");
        // Unlike unpack, pack doesn't make a missing alternative: a selected one that is null
        // gives PB_ERR_ARG_IS_NULL, while a selector without a case writes nothing and gives
        // PB_NO_ERROR.
        WriteCases(code, union, member => $"{member}?.pack(destBuf, cutVer, stack) ?? PbCode.PB_ERR_ARG_IS_NULL");

        code.Line("public PbCode unpack(int select, PbReadBuf srcBuf, uint cutVer, PbStack stack) => select switch");
        WriteCases(code, union, member => $"({member} ??= new()).unpack(srcBuf, cutVer, stack)");
    }

    private static void WriteCases(CodeText code, RecordModel union, Func<string, string> result)
    {
        code.Line("{");
        foreach (var field in union.Fields)
            code.Line($"    {field.Case} => {result(Member(field.Name))},");

        code.Line("    _ => PbCode.PB_NO_ERROR,");
        code.Line("};");
    }
}
