namespace Generators.Records;

/// <summary>Writes a record's constructor, <c>create</c>, <c>pack</c> and <c>unpack</c>.</summary>
internal static class RecordWriter
{
    private const string c_usings = """
        using System;
        using ProtoBase;
        using PbCode = ProtoBase.PbError.ErrorType;

        """;

    private const string c_message = "global::ProtoBase.ProtoBaseMessage", c_result = "global::net.ProtoResult", c_reply = "global::net.IReply";
    private const string c_rewards = "global::net.CSBootyAwardList", c_rewardReply = "global::net.IRewardReply";

    public static string Write(RecordModel record)
    {
        var code = new CodeText(record.Namespace, c_usings);
        var isReply = record.Interface == c_message && record.Fields.Any(field => field is { Name: "Result", Type: c_result });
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

    public static string Member(string field) => "this." + CodeText.EscapeKeyword(field);

    private static void WriteRecord(CodeText code, RecordModel record)
    {
        code.Open($"public {record.Name}()");
        foreach (var field in record.Fields.Where(static field => !field.IsProperty))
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
        if (field.Size > 0)
            code.Line($"{name} = new {field.Type}[{field.Size}];");

        if (field.Kind is not (FieldKind.Record or FieldKind.Union))
            return;

        code.Line(field.Size > 0 ? $"for (int i = 0; i < {field.Size}; i++) {name}[i] = new();" : $"{name} = new();");
    }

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
            WriteControlCheck(code, field);
            WriteStep(code, field, way);
        }

        code.Line("return code;");
        code.Close();
    }

    /// <summary>Writes the range check of a count or flag, so that a received record can't have an invalid one.</summary>
    private static void WriteControlCheck(CodeText code, FieldModel field)
    {
        if (field.Shape is not (FieldShape.Counted or FieldShape.Optional))
            return;

        var control = Member(field.Control);
        if (field.ControlSigned)
            code.Line($"if ({control} < 0) return PbCode.PB_ERR_REF_LEN_TOO_SMALL;");

        code.Line($"if ({control} > {(field.Shape == FieldShape.Counted ? field.Size : 1)}) return PbCode.PB_ERR_REF_LEN_TOO_BIG;");
    }

    private static void WriteStep(CodeText code, FieldModel field, Direction way)
    {
        var name = Member(field.Name);
        var control = Member(field.Control);
        var count = field.Shape == FieldShape.Counted ? "(int)" + control : field.Size.ToString();
        var (when, step) = field switch
        {
            { Shape: FieldShape.Optional } => ($"if ({control} == 1) ", way.Item(field, name)),
            { Size: 0 } => ("", way.Item(field, name)),
            { Kind: FieldKind.Number } => ("", way.Numbers(field, name, count)),
            _ => ($"for (int i = 0; i < {count}; i++) ", way.Item(field, name + "[i]")),
        };

        // The cast saves compile time: without it, the compiler searches for operators in thousands of such lines.
        code.Line($"{when}if ((int)(code = {step}) != 0) return code;");
    }

    private sealed record Direction(string Name, string Buffer, string BufferType)
    {
        private bool Packs => Name == "pack";

        private string Operation => Packs ? "write" : "read";

        private string OutKeyword => Packs ? "" : "out ";

        public string Item(FieldModel field, string item) => field.Kind switch
        {
            FieldKind.Number when WireName(field.Type) is { } number => $"{Buffer}.{Operation}{number}({OutKeyword}{item})",
            FieldKind.Number => $"{Buffer}.{Operation}Array(new {(Packs ? "ReadOnlySpan" : "Span")}<{field.Type}>(ref {item}))",
            FieldKind.Text => $"{Buffer}.{Operation}String({OutKeyword}{item}, {field.MaxBytes})",
            FieldKind.Union => $"{item}.{Name}((int){Member(field.Control)}, {Buffer}, 1, stack)",
            _ => $"{item}.{Name}({Buffer}, 1, stack)",
        };

        public string Numbers(FieldModel field, string array, string count) =>
            $"{Buffer}.{Operation}Array<{field.Type}>({array}.AsSpan(0, {count}))";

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
