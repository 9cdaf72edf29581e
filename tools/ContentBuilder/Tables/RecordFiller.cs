/*
 * Converts the text of a cell to the type of the field it is meant for, by reflection. Set follows
 * the dotted path to its target, and Read then decides by the value already there whether to fill
 * an array, a nested record or a single value. Arrays and nested records are filled in place, so
 * the new record must already contain them, and an array's length limits how many entries fit.
 * Unknown names and unreadable texts throw FormatException and numbers too large for their field
 * OverflowException, which ConfigTables.FillRecord reports with the row.
 */
using System.Globalization;
using System.Reflection;
using System.Text;
using BattleCore;
using ProtoBase;

namespace ContentBuilder;

/// <summary>
/// Sets the fields of a record from cells. A column is the name of a field, "Func.FuncValue" a field of a nested record and "Desc.2"
/// the second entry of an array. A cell may also hold a whole array, with ";" between its entries, and a whole record,
/// with ":" between its fields.
/// </summary>
internal static class RecordFiller
{
    /// <summary>
    /// For "Desc.2" this looks for Desc only.
    /// </summary>
    public static bool HasField(Type record, string column) => Field(record, column.Split('.')[0]) is not null;

    public static void Set(object record, string column, string text)
    {
        var path = column.Split('.');
        var field = FieldOf(record, path[0]);
        for (var i = 1; i < path.Length; i++)
        {
            var value = field.GetValue(record)!;
            if (value is Array entries)
            {
                // Entries count from 1 in a column name. "Desc.2" gives entry 1, and as no part
                // follows, the text is set there. If a field name follows the number, the entry
                // becomes the record to go on from, and i moves past the number to that name.
                var entry = int.Parse(path[i], CultureInfo.InvariantCulture) - 1;
                if (entry < 0 || entry >= entries.Length)
                    throw new FormatException($"{field.Name} has {entries.Length} entries");

                if (i == path.Length - 1)
                {
                    entries.SetValue(Read(entries.GetValue(entry), entries.GetType().GetElementType()!, field, text), entry);
                    return;
                }

                (value, i) = (entries.GetValue(entry)!, i + 1);
            }

            (record, field) = (value, FieldOf(value, path[i]));
        }

        field.SetValue(record, Read(field.GetValue(record), field.FieldType, field, text));
    }

    /// <summary>
    /// A null value, as a string field may have, matches neither of the first two cases and is read
    /// as a single value.
    /// </summary>
    private static object Read(object? now, Type type, FieldInfo field, string text) => now switch
    {
        Array entries => ReadArray(entries, field, text),
        BProtoBaseStruct record => ReadRecord(record, new Queue<string>(text.Split(':'))),
        _ => ReadValue(type, field, text),
    };

    private static Array ReadArray(Array entries, FieldInfo field, string text)
    {
        var texts = text.Split(';');
        if (texts.Length > entries.Length)
            throw new FormatException($"{field.Name} has room for {entries.Length}, not {texts.Length}");

        // Entries beyond the given texts keep their values: "5;6" in an array of four sets the
        // first two.
        for (var i = 0; i < texts.Length; i++)
            entries.SetValue(Read(entries.GetValue(i), entries.GetType().GetElementType()!, field, texts[i]), i);

        return entries;
    }

    /// <summary>Sets all fields in their order, nested ones included, from one text each. Texts at the end may be missing.</summary>
    private static object ReadRecord(object record, Queue<string> texts, bool isWhole = true)
    {
        // Reflection promises no order of fields, so they are sorted by metadata token, which
        // follows their declaration. Moving a field in a record class therefore changes what
        // existing cells mean.
        foreach (var field in record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(f => f.MetadataToken))
        {
            var value = field.GetValue(record);
            if (value is BProtoBaseStruct inner)
            {
                // The nested record takes its texts from the same queue and may leave some for the
                // fields after it. Only the outermost call can tell that texts are left over. With
                // a number followed by a nested record of two numbers, "1:2:3" gives 1 to the
                // first and 2 and 3 to the nested one.
                ReadRecord(inner, texts, isWhole: false);
            }
            else if (value is Array entries)
            {
                for (var i = 0; i < entries.Length && texts.Count > 0; i++)
                    entries.SetValue(Read(entries.GetValue(i), entries.GetType().GetElementType()!, field, texts.Dequeue()), i);
            }
            else if (texts.TryDequeue(out var text))
            {
                field.SetValue(record, ReadValue(field.FieldType, field, text));
            }
        }

        return isWhole && texts.Count > 0 ? throw new FormatException($"{record.GetType().Name} has no fields for the last {texts.Count} values") : record;
    }

    private static object ReadValue(Type type, FieldInfo field, string text)
    {
        if (type == typeof(string))
        {
            // The limit counts UTF-8 bytes, and the text must stay below it. With a limit of 32,
            // 31 bytes fit, which is ten Chinese characters of three bytes each.
            var limit = field.GetCustomAttribute<TextAttribute>()!.Limit;
            return Encoding.UTF8.GetByteCount(text) < limit ? text : throw new FormatException($"{field.Name} is longer than {limit - 1} bytes");
        }

        text = text.Trim();
        // A blank text, such as the middle one of "5;;7", gives the type's default, which is 0 for
        // numbers.
        if (text.Length == 0)
            return Activator.CreateInstance(type)!;

        if (type == typeof(float))
            return float.Parse(text, CultureInfo.InvariantCulture);

        if (type == typeof(FP))
            return (FP)decimal.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

        // A leading letter means an enumeration's name. Other texts must be whole numbers, as the
        // style allows a sign but no decimal point.
        var number = char.IsAsciiLetter(text[0])
            ? EnumNames.GetValue(text)
            : (object)decimal.Parse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);
        // ChangeType checks the range: 300 for a byte throws OverflowException instead of being
        // cut off.
        return Convert.ChangeType(number, type, CultureInfo.InvariantCulture);
    }

    private static FieldInfo FieldOf(object record, string name) =>
        Field(record.GetType(), name) ?? throw new FormatException($"{record.GetType().Name} has no {name}");

    private static FieldInfo? Field(Type type, string name) => type.GetField(name, BindingFlags.Public | BindingFlags.Instance);
}
