/*
 * Puts random values into the writable public fields of a protocol record by reflection, going
 * down into inner records and lists. CollectNumbers is the other half: it takes numbers out of
 * received messages and keeps them by field name, so that a later Fill can send back what the
 * server has sent. A second pool, read from the table files, is shared by the whole process, while
 * received numbers belong to one filler. Both pools meet in CreateNumber.
 */
using System.Collections;
using System.Reflection;
using ProtoBase;

namespace PracticeServer.Tests.Requests;

/// <summary>
/// Fills requests with random values. Most are plausible: small numbers, and numbers that a table or a reply had under the same field name. Some are
/// invalid.
/// </summary>
internal sealed class RequestFiller(Random dice)
{
    private const int c_kept = 200, c_looksAt = 8;

    /// <summary>
    /// Truncate cuts these to the width of the field, so one entry has several effects:
    /// uint.MaxValue becomes -1 in an int field, and int.MinValue becomes 0 in a byte field.
    /// </summary>
    private static readonly long[] s_invalidNumbers = [-1, int.MinValue, int.MaxValue, uint.MaxValue, long.MinValue, 255, 65535, 1 << 30];
    private static readonly float[] s_invalidFloats = [float.NaN, float.PositiveInfinity, float.NegativeInfinity, float.MaxValue, -1];
    private static readonly string[] s_texts =
        ["", "a", "1", "少侠", "<size=900>big", "<b<b>>", "</color>", "[icon_x]", "[1|a|2|3|4|5]", "{0}{9}", "../../save.json", "a\0b", "\n\n\n", "%s'\"\\", "😀"];

    private static readonly Dictionary<string, List<long>> s_tableNumbers = ReadTables();

    private readonly Dictionary<string, List<long>> m_received = [];

    /// <summary>Share of invalid values, from 0 to 1.</summary>
    public double InvalidShare { get; init; }

    /// <summary>Stores the numbers in a reply or push, to use them in later requests.</summary>
    public void CollectNumbers(object? record, int depth = 0)
    {
        // The outermost record has depth 0, so nested records are read down to the fifth level.
        // The limit also ends the walk through a record that contains itself.
        if (record is null || depth > 5)
            return;

        foreach (var field in record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            if (field.GetValue(record) is not { } value)
                continue;

            if (NumberOf(value) is { } number)
            {
                AddNumber(m_received, field.Name, number);
            }
            else if (value is IList { Count: > 0 } list && list[0] is not ValueType)
            {
                for (var i = 0; i < Math.Min(list.Count, c_looksAt); i++)
                    CollectNumbers(list[i], depth + 1);
            }
            else if (value is BProtoBaseStruct)
            {
                CollectNumbers(value, depth + 1);
            }
        }
    }

    public void Fill(object record)
    {
        // A field that counts a list gets a random number here like any other. FillList overwrites
        // it with the real length if the list comes after its counter in the order of GetFields;
        // in the other order the random number stays.
        foreach (var field in record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).Where(static field => !field.IsInitOnly))
        {
            var type = field.FieldType;
            if (type.IsArray || type.IsGenericType)
                FillList(record, field);
            else if (type == typeof(string))
                field.SetValue(record, CreateText(field.GetCustomAttribute<TextAttribute>()?.Limit ?? 1));
            else if (type.IsPrimitive)
                field.SetValue(record, CreateNumber(field.Name, type));
            else
                Fill(GetOrCreateInner(record, field));
        }
    }

    /// <summary>Sets all fields to the same number. Lists stay as they are.</summary>
    public static void FillWith(object record, int number)
    {
        // Convert.ChangeType checks the range, unlike Truncate: 300 for a byte field throws an
        // OverflowException. Texts, booleans and inner records stay as they are.
        foreach (var field in record.GetType().GetFields().Where(static field => field.FieldType.IsPrimitive && field.FieldType != typeof(bool)))
            field.SetValue(record, Convert.ChangeType(number, field.FieldType));
    }

    private static Dictionary<string, List<long>> ReadTables()
    {
        var numbers = new Dictionary<string, List<long>>();
        foreach (var file in Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "tables"), "*.bytes"))
        {
            if (typeof(ResDef.ActivityType).Assembly.GetType($"ResDef.{Path.GetFileNameWithoutExtension(file)}") is not { } type)
                continue;

            var rows = (System.Collections.IEnumerable)typeof(Tables<>).MakeGenericType(type).GetProperty("Rows")!.GetValue(null)!;
            foreach (var row in rows)
            {
                foreach (var field in type.GetFields())
                {
                    if (NumberOf(field.GetValue(row)) is { } number)
                        AddNumber(numbers, field.Name, number);
                }
            }
        }

        return numbers;
    }

    /// <summary>
    /// Gives null for what can't serve as a whole number. Texts need their own case, since string
    /// is IConvertible and ToInt64 would try to parse them. A ulong above long.MaxValue wraps to a
    /// negative number instead of throwing, and Truncate turns it back into the same ulong.
    /// </summary>
    private static long? NumberOf(object? value) => value switch
    {
        ulong large => unchecked((long)large),
        float or string or null => null,
        IConvertible number => number.ToInt64(null),
        _ => null,
    };

    /// <summary>
    /// A list is created only together with its first number, so none is empty when CreateNumber
    /// draws an index from it. The 201st distinct number pushes out the oldest; meeting a known
    /// number again doesn't make it younger.
    /// </summary>
    private static void AddNumber(Dictionary<string, List<long>> numbers, string name, long number)
    {
        if (!numbers.TryGetValue(name, out var known))
            numbers.Add(name, known = []);

        if (known.Contains(number))
            return;

        known.Add(number);
        if (known.Count > c_kept)
            known.RemoveAt(0);
    }

    /// <summary>Also creates the parts that only some kinds of a record have.</summary>
    private static object GetOrCreateInner(object record, FieldInfo field)
    {
        if (field.GetValue(record) is { } inner)
            return inner;

        field.SetValue(record, inner = Activator.CreateInstance(field.FieldType)!);
        return inner;
    }

    /// <summary>
    /// The attributes decide the length. With Count it is 0 to 3, or in a quarter of the invalid
    /// share the maximum, capped at 2000: a Max of 50 gives 0 to 3 entries, or 50. With Fixed alone
    /// it is exactly Size, and with neither it is 0.
    /// </summary>
    private void FillList(object record, FieldInfo field)
    {
        var (kind, count) = (field.FieldType.GetElementType() ?? field.FieldType.GenericTypeArguments[0], field.GetCustomAttribute<CountAttribute>());
        var most = count?.Max ?? field.GetCustomAttribute<FixedAttribute>()?.Size ?? 0;
        var length = count is null ? most : dice.NextDouble() < InvalidShare / 4 ? Math.Min(most, 2000) : dice.Next(Math.Min(most, 3) + 1);
        // An array that was longer keeps its length: with 10 old places and a length of 2, two
        // entries are filled, eight have default values, and the counter says 2.
        var list = Array.CreateInstance(kind, Math.Max(length, (field.GetValue(record) as Array)?.Length ?? 0));
        for (var i = 0; i < length; i++)
        {
            if (kind == typeof(string))
                list.SetValue(CreateText(field.GetCustomAttribute<TextAttribute>()?.Limit ?? 1), i);
            else if (kind.IsPrimitive)
                list.SetValue(CreateNumber(field.Name, kind), i);
            else
                Fill(list.GetValue(i) ?? (Set(Activator.CreateInstance(kind)!, i)));
        }

        field.SetValue(record, field.FieldType.IsArray ? list : Activator.CreateInstance(field.FieldType, list));
        if (count is null || record.GetType().GetField(count.Count) is not { } counter)
            return;

        counter.SetValue(record, Convert.ChangeType(length, counter.FieldType));

        object Set(object entry, int i)
        {
            list.SetValue(entry, i);
            return entry;
        }
    }

    private string CreateText(int limit)
    {
        var text = dice.NextDouble() < InvalidShare ? new string('啊', dice.Next(limit / 3 + 1)) : s_texts[dice.Next(s_texts.Length)];
        // Leaves at most limit - 1 bytes, so the limit must be at least 1: with 0 even an empty
        // text would count as too long, and the slice would throw. It cuts UTF-16 units, which can
        // leave half of the emoji.
        while (System.Text.Encoding.UTF8.GetByteCount(text) >= limit)
            text = text[..^1];

        return text;
    }

    private object CreateNumber(string name, Type type)
    {
        if (type == typeof(float))
            return dice.NextDouble() < InvalidShare ? s_invalidFloats[dice.Next(s_invalidFloats.Length)] : dice.Next(10);

        if (type == typeof(bool))
            return dice.Next(2) == 0;

        // Roll 0 gives 0 to 3. Roll 1 takes a table number if the field name has any, and
        // otherwise falls through to the received numbers, which rolls 2 and 3 use too. A name in
        // neither pool gets 0 to 11.
        var number = dice.NextDouble() < InvalidShare ? s_invalidNumbers[dice.Next(s_invalidNumbers.Length)] : dice.Next(4) switch
        {
            0 => dice.Next(4),
            1 when s_tableNumbers.GetValueOrDefault(name) is { } known => known[dice.Next(known.Count)],
            > 0 when m_received.GetValueOrDefault(name) is { } told => told[dice.Next(told.Count)],
            _ => dice.Next(12),
        };
        return Truncate(number, type);
    }

    /// <summary>Converts the number to the field's type, cutting off higher bytes.</summary>
    private static object Truncate(long number, Type type) => unchecked(Type.GetTypeCode(type) switch
    {
        TypeCode.Byte => (byte)number,
        TypeCode.SByte => (sbyte)number,
        TypeCode.Int16 => (short)number,
        TypeCode.UInt16 => (ushort)number,
        TypeCode.Int32 => (int)number,
        TypeCode.UInt32 => (uint)number,
        TypeCode.UInt64 => (object)(ulong)number,
        _ => number,
    });
}
