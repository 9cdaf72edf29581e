/*
 * Writes a method that assigns numbers and texts and passes nested records on to their own
 * `CopyTo`, which is why `RecordReader` demands that method of their types.
 */
using static Generators.Records.RecordWriter;

namespace Generators.Records;

/// <summary>Writes <c>CopyTo</c>: copies the sent fields deeply into another record, which is created if it is null.</summary>
internal static class CopyWriter
{
    public static void Write(CodeText code, RecordModel record)
    {
        // Unions are the only records without an interface.
        var isUnion = record.Interface is null;
        code.Open($"public void CopyTo({(isUnion ? "int select, " : "")}ref {record.Name} other)");
        code.Line("other ??= new();");
        foreach (var field in record.Fields)
            code.Line((isUnion ? $"if (select == {field.Case}) " : "") + CopyField(field));

        code.Close();
    }

    private static string CopyField(FieldModel field)
    {
        // With a count of 12 and a size of 10, ten entries are copied. Entries from the count on
        // aren't touched, so a reused target keeps its old ones there.
        var count = field.Shape == FieldShape.Counted ? $"Math.Min((int){Member(field.Control)}, {field.Size})" : field.Size.ToString();
        return field.Size == 0 ? CopyItem(field, "") : $"for (int i = 0; i < {count}; i++) {CopyItem(field, "[i]")}";
    }

    private static string CopyItem(FieldModel field, string index)
    {
        var from = Member(field.Name) + index;
        // Swaps the leading `this` for `other`: `this.X` becomes `other.X`.
        var to = "other" + Member(field.Name).Substring("this".Length) + index;
        if (field.Kind is FieldKind.Number or FieldKind.Text)
            return $"{to} = {from};";

        // A union's `CopyTo` needs the selector to know which alternative to copy.
        var select = field.Kind == FieldKind.Union ? $"(int){Member(field.Control)}, " : "";
        return $"if ({from} == null) {to} = null; else {from}.CopyTo({select}ref {to});";
    }
}
