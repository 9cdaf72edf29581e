/*
 * Walks a record's fields in the order of their FieldRules, descends into nested records, and
 * moves Position along the bytes. Bad counts and lengths end the walk with an error code, which
 * the caller compares with the generated reader's, whereas a differing value throws. Position only
 * moves forward, so each comparison from the start needs a new instance.
 */
using System.Collections;
using System.Numerics;
using System.Text;
using BattleCore;
using static ProtoBase.PbError;

namespace GameProto.Tests;

/// <summary>
/// Reference implementation of the reader. Reads bytes by a record's declaration and compares the values with the record's fields, which the
/// generated code has read from the same bytes.
/// </summary>
internal sealed class PlainReader(byte[] bytes, int length)
{
    public int Position { get; private set; }

    public ErrorType Compare(object record)
    {
        foreach (var rule in FieldRule.GetRules(record.GetType()))
        {
            var code = Compare(record, rule);
            if (code != 0)
                return code;
        }

        return ErrorType.PB_NO_ERROR;
    }

    private ErrorType Compare(object record, FieldRule rule)
    {
        var value = rule.Field.GetValue(record);
        // The selector is taken from the record, not from the bytes. If no member belongs to it,
        // nothing is read.
        if (rule.IsUnion)
            return rule.GetSelectedMember(record) is { } member ? Compare(member.Field.GetValue(value)!) : 0;

        if (rule.IsOptional)
            return rule.GetControl(record) switch { 0 => 0, 1 => Compare(value!), _ => ErrorType.PB_ERR_REF_LEN_TOO_BIG };

        if (rule.Slots == 0)
            return CompareItem(rule, value, rule.Field.FieldType);

        // A list's count comes from the bytes, a fixed array always has all its slots, and a
        // counted array has its count in another field of the record.
        var count = rule.CountType is { } type ? ReadCount(type) : rule.Count is null ? rule.Slots : rule.GetControl(record);
        if (count < 0)
            return ErrorType.PB_ERR_REF_LEN_TOO_SMALL;

        if (count > rule.Slots)
            return ErrorType.PB_ERR_REF_LEN_TOO_BIG;

        for (var i = 0; i < count; i++)
        {
            var code = CompareItem(rule, ((IList)value!)[i], rule.EntryType);
            if (code != 0)
                return code;
        }

        return 0;
    }

    private ErrorType CompareItem(FieldRule rule, object? value, Type type)
    {
        if (type == typeof(string))
            return CompareText(rule, (string?)value);

        if (type.IsClass)
            return Compare(value!);

        // The value's own type decides the width, and what matches no other case is read as a
        // float. The cast to object keeps each number boxed in its own type, as Equals is false
        // between, say, an int and a long. Equals also accepts two NaNs, which damaged bytes can
        // produce.
        var read = value switch
        {
            byte => Number<byte>(1),
            short => Number<short>(2),
            ushort => Number<ushort>(2),
            int => Number<int>(4),
            uint => Number<uint>(4),
            long => Number<long>(8),
            ulong => Number<ulong>(8),
            FP => new FP(Number<long>(8)),
            _ => (object)BitConverter.Int32BitsToSingle(Number<int>(4)),
        };
        if (!value!.Equals(read))
            throw new InvalidDataException($"{rule.Field.DeclaringType}.{rule.Field.Name} is {value}, not {read}");

        return 0;
    }

    private long ReadCount(Type type) => Type.GetTypeCode(type) switch
    {
        TypeCode.Byte => Number<byte>(1),
        TypeCode.Int16 => Number<short>(2),
        TypeCode.UInt16 => Number<ushort>(2),
        TypeCode.UInt32 => Number<uint>(4),
        _ => Number<int>(4),
    };

    private ErrorType CompareText(FieldRule rule, string? value)
    {
        // The size includes the terminating zero: 00000003 616200 is "ab", and an empty text has
        // size 1. If fewer than 4 bytes are left, the size reads as 0 and is refused as too small.
        var size = Number<int>(4);
        if (size <= 0)
            return ErrorType.PB_ERR_STR_LEN_TOO_SMALL;

        if (size > rule.Limit || size > length - Position)
            return ErrorType.PB_ERR_STR_LEN_TOO_BIG;

        var read = Encoding.UTF8.GetString(bytes, Position, size - 1);
        Position += size;
        // The record may hold null where the bytes have an empty text.
        if ((value ?? "") != read)
            throw new InvalidDataException($"{rule.Field.DeclaringType}.{rule.Field.Name} is '{value}', not '{read}'");

        return 0;
    }

    private T Number<T>(int width) where T : IBinaryInteger<T>, IMinMaxValue<T>
    {
        // A number that doesn't fit gives zero and leaves Position alone. With 3 bytes left an int
        // is 0, but a byte after it still reads the first of the three.
        if (length - Position < width)
            return T.Zero;

        Position += width;
        return T.ReadBigEndian(bytes.AsSpan(Position - width, width), isUnsigned: T.MinValue == T.Zero);
    }
}
