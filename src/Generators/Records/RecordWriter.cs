/*
 * Turns a RecordModel into the source text of a partial class. Write opens the class and branches
 * on Interface: a model without one goes to UnionWriter, the others to WriteRecord. There,
 * WriteCodec runs twice over the same fields with a different Direction, so pack and unpack share
 * one field order and the same limits. The generated methods stop at the first code that isn't 0.
 * Steps follow the model's order, so a separate count, flag or selector has to precede the field
 * that it controls.
 */
namespace Generators.Records;

/// <summary>Writes a record's constructor, <c>create</c>, <c>pack</c> and <c>unpack</c>.</summary>
internal static class RecordWriter
{
    private const string c_usings = """
        using System;
        using System.Runtime.InteropServices;
        using ProtoBase;
        using PbCode = ProtoBase.PbError.ErrorType;

        """;

    /// <summary>
    /// Compared as text with the model's Interface and Type, so they need exactly the same
    /// spelling, "global::" included.
    /// </summary>
    private const string c_message = "global::ProtoBase.ProtoBaseMessage", c_result = "global::net.ProtoResult", c_reply = "global::net.IReply";
    private const string c_rewards = "global::net.CSBootyAwardList", c_rewardReply = "global::net.IRewardReply";

    public static string Write(RecordModel record)
    {
        var code = new CodeText(record.Namespace, c_usings);
        var isReply = record.Interface == c_message && record.Fields.Any(field => field is { Name: "Result", Type: c_result });
        // Searched only in a reply, because its interface then replaces c_reply in the base list.
        // The explicit c_reply.Result is still written, which compiles only if the rewards
        // interface derives from c_reply.
        var rewards = isReply ? record.Fields.FirstOrDefault(static field => field is { Type: c_rewards, Shape: FieldShape.Single }) : null;
        var reply = rewards != null ? ", " + c_rewardReply : isReply ? ", " + c_reply : "";
        code.Open($"partial class {record.Name}{(record.Interface is null ? "" : " : " + record.Interface)}{reply}");
        if (isReply)
            code.Line($"{c_result} {c_reply}.Result => Result;");

        if (rewards != null)
            code.Line($"{c_rewards} {c_rewardReply}.Rewards => {rewards.Name};");

        // A union has no interface.
        if (record.Interface is null)
            UnionWriter.Write(code, record);
        else
            WriteRecord(code, record);

        if (record.HasCopy)
            CopyWriter.Write(code, record);

        return code.Finish();
    }

    /// <summary>
    /// The "this." keeps a field apart from the generated method's own names, such as code, stack,
    /// item or the local that holds a received list count.
    /// </summary>
    public static string Member(string field) => "this." + CodeText.EscapeKeyword(field);

    private static void WriteRecord(CodeText code, RecordModel record)
    {
        // The count is computed from the list, so the two can't disagree. It has no setter, which
        // is why unpack reads the count into a local.
        foreach (var list in record.Fields.Where(static field => field.Shape == FieldShape.List))
        {
            code.Line($"public static int {list.Name}Max => {list.Size};");
            code.Line($"public {list.CountType} {list.Control} => ({list.CountType}){Member(list.Name)}.Count;");
        }

        code.Open($"public {record.Name}()");
        foreach (var field in record.Fields)
            WriteConstruction(code, field);

        code.Close();

        if (record.HasCreate)
        {
            code.Open("public void create()");
            foreach (var field in record.Fields)
                WriteCreateStep(code, field);

            code.Close();
        }

        WriteCodec(code, record, new("pack", "destBuf", "PbWriteBuf"));
        WriteCodec(code, record, new("unpack", "srcBuf", "PbReadBuf"));
    }

    private static void WriteConstruction(CodeText code, FieldModel field)
    {
        var name = Member(field.Name);
        // Lists are tested first because their Size is a maximum, which would otherwise make them
        // arrays. Numbers and texts of size 0 get no line and keep their default.
        if (field.Shape == FieldShape.List || field is { Size: 0, Kind: FieldKind.Record or FieldKind.Union })
            code.Line($"{name} = new();");
        else if (field.Size > 0)
            code.Line($"{name} = new {field.Type}[{field.Size}];");

        if (field is { Shape: FieldShape.Fixed or FieldShape.Counted, Kind: FieldKind.Record })
            code.Line($"for (int i = 0; i < {field.Size}; i++) {name}[i] = new();");
    }

    /// <summary>
    /// Writes at most one line for a field, and a default value wins over the rest. A union's
    /// create reads its selector, so a default for that has to be assigned by an earlier step.
    /// </summary>
    private static void WriteCreateStep(CodeText code, FieldModel field)
    {
        var name = Member(field.Name);
        if (field.Default is not null)
            code.Line($"{name} = {field.Default};");
        else if (field.Kind == FieldKind.Union)
            code.Line($"{name}.create((int){Member(field.Control)});");
        else if (field.NeedsCreate)
            code.Line(field.Size > 0 ? $"foreach (var entry in {name}) entry.create();" : $"{name}.create();");
    }

    /// <summary>Writes one of the two methods. Their parameter <c>cutVer</c> is the version of the encoding, of which there has only been 1.</summary>
    private static void WriteCodec(CodeText code, RecordModel record, Direction way)
    {
        code.Open($"public PbCode {way.Name}({way.BufferType} {way.Buffer}, uint cutVer, PbStack stack)");
        code.Line("PbCode code = 0;");
        foreach (var field in record.Fields)
        {
            // The check precedes the step because the step slices the array by this count: with a
            // Size of 8, a count of 9 returns an error where AsSpan would throw.
            if (field.Shape == FieldShape.List)
                WriteListCount(code, field, way);
            else if (field.Shape is FieldShape.Counted or FieldShape.Optional)
                WriteRangeCheck(code, field, Member(field.Control));

            WriteStep(code, field, way);
        }

        code.Line("return code;");
        code.Close();
    }

    /// <summary>Writes the count that is sent before a list. A received list gets that length; the records that it has are reused.</summary>
    private static void WriteListCount(CodeText code, FieldModel list, Direction way)
    {
        var name = Member(list.Name);
        var count = new FieldModel(list.Control, FieldKind.Number, FieldShape.Single, list.CountType);
        if (way.Packs)
        {
            code.Line(Attempt(way.Item(count, Member(count.Name))));
            // Tests the list's own Count, not the cast one: 256 entries cast to a byte would give
            // 0 and pass.
            code.Line($"if ({name}.Count > {list.Size}) return PbCode.PB_ERR_REF_LEN_TOO_BIG;");
            return;
        }

        var received = CodeText.EscapeKeyword(count.Name);
        code.Line(Attempt(way.Item(count, $"{count.Type} {received}")));
        WriteRangeCheck(code, list, received);
        // Comes after the range check, so a received count can't make the list longer than Size.
        // Entries gained here may be null until WriteStep's "item ??= new()" fills them.
        code.Line($"CollectionsMarshal.SetCount({name}, (int){received});");
    }

    /// <summary>Writes the range check of a count or flag, so that a received record can't have an invalid one.</summary>
    private static void WriteRangeCheck(CodeText code, FieldModel field, string control)
    {
        if (field.ControlSigned)
            code.Line($"if ({control} < 0) return PbCode.PB_ERR_REF_LEN_TOO_SMALL;");

        code.Line($"if ({control} > {(field.Shape == FieldShape.Optional ? 1 : field.Size)}) return PbCode.PB_ERR_REF_LEN_TOO_BIG;");
    }

    private static void WriteStep(CodeText code, FieldModel field, Direction way)
    {
        var name = Member(field.Name);
        var control = Member(field.Control);
        var count = field.Shape == FieldShape.Counted ? "(int)" + control : field.Size.ToString();
        var items = field.Shape == FieldShape.List ? $"CollectionsMarshal.AsSpan({name})" : $"{name}.AsSpan(0, {count})";
        var item = field.Kind == FieldKind.Record && !way.Packs ? "(item ??= new())" : "item";
        // The first matching arm wins. An optional field whose flag is 0 is neither sent nor
        // changed. Numbers go in one call for the whole span, other kinds entry by entry, by ref
        // so that unpack can store a new record in its place. A counted field with a Size of 8 and
        // a count of 3 handles entries 0 to 2 and leaves the other five alone.
        code.Line(field switch
        {
            { Shape: FieldShape.Optional } => $"if ({control} == 1) {Attempt(way.Item(field, name))}",
            { Size: 0 } => Attempt(way.Item(field, name)),
            { Kind: FieldKind.Number } => Attempt(way.Numbers(field, items)),
            _ => $"foreach (ref var item in {items}) {Attempt(way.Item(field, item))}",
        });
    }

    /// <summary>Returns the statement that runs a step and ends the method at an error.</summary>
    // The cast saves compile time: without it, the compiler searches for operators in thousands of such lines.
    private static string Attempt(string step) => $"if ((int)(code = {step}) != 0) return code;";

    private sealed record Direction(string Name, string Buffer, string BufferType)
    {
        public bool Packs => Name == "pack";

        private string Operation => Packs ? "write" : "read";

        private string OutKeyword => Packs ? "" : "out ";

        /// <summary>
        /// A number that WireName doesn't know, such as a wrapped one, passes as a span of one
        /// entry over the variable itself. Nested records and unions get the literal version 1, not
        /// the caller's cutVer.
        /// </summary>
        public string Item(FieldModel field, string item) => field.Kind switch
        {
            FieldKind.Number when WireName(field.Type) is { } number => $"{Buffer}.{Operation}{number}({OutKeyword}{item})",
            FieldKind.Number => $"{Buffer}.{Operation}Array(new {(Packs ? "ReadOnlySpan" : "Span")}<{field.Type}>(ref {item}))",
            FieldKind.Text => $"{Buffer}.{Operation}String({OutKeyword}{item}, {field.MaxBytes})",
            FieldKind.Union => $"{item}.{Name}((int){Member(field.Control)}, {Buffer}, 1, stack)",
            _ => $"{item}.{Name}({Buffer}, 1, stack)",
        };

        public string Numbers(FieldModel field, string span) => $"{Buffer}.{Operation}Array<{field.Type}>({span})";

        private static string? WireName(string type) => type switch
        {
            "byte" => "UInt8",
            "short" => "Int16",
            "ushort" => "UInt16",
            "int" => "Int32",
            "uint" => "UInt32",
            "long" => "Int64",
            "ulong" => "UInt64",
            "float" => "Float",
            _ => null,
        };
    }
}
