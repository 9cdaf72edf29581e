/*
 * Finds the declared record types by reflection and puts them through the same checks in parallel.
 * One test fills records with random values and lets the generated code and PlainReader read the
 * same whole, cut and damaged bytes, which must give the same values, error and position. Another
 * goes to the limits that FieldRule reads from the attributes and one step beyond. The last one
 * matches message commands with the members of the package body.
 */
using System.Collections;
using System.Reflection;
using BattleCore;
using net;
using ProtoBase;
using static ProtoBase.PbError;

namespace GameProto.Tests;

/// <summary>Tests every declared record of the game.</summary>
public class EveryRecordTests
{
    /// <summary>
    /// Each of the three types stands for its assembly. A record in a further assembly is tested
    /// only if a type from there is added.
    /// </summary>
    private static readonly Type[] s_records = [.. new[] { typeof(PbError), typeof(CSPkg), typeof(BattleFrameCmd) }
        .SelectMany(type => type.Assembly.GetTypes())
        .Where(type => type.IsDefined(typeof(RecordAttribute)) || type.IsDefined(typeof(MessageAttribute)))];

    [Fact]
    public void Records_are_read_as_declared_from_valid_and_damaged_bytes()
    {
        ForEveryRecord((record, random) =>
        {
            new RecordFiller(random).Fill(record);
            var (code, bytes) = Wire.Pack(record);
            Assert.Equal(ErrorType.PB_NO_ERROR, code);
            Assert.Equal(ErrorType.PB_NO_ERROR, new PlainReader(bytes, bytes.Length).Compare(record));

            // One record is reused for all the reads below, so values left over from an earlier,
            // longer read show up as differences.
            var kept = (BProtoBaseStruct)Activator.CreateInstance(record.GetType())!;
            for (var length = 0; length <= bytes.Length; length++)
                Agree(kept, bytes, length);

            for (var damage = 0; damage < 50; damage++)
            {
                // Copies the valid bytes each time, so that damage doesn't accumulate. The new
                // byte may happen to equal the old one.
                var damaged = bytes.ToArray();
                if (bytes.Length > 0)
                    damaged[random.Next(bytes.Length)] = (byte)random.Next(256);

                Agree(kept, damaged, bytes.Length);
            }
        });
    }

    [Fact]
    public void Counts_and_texts_are_refused_beyond_their_limits()
    {
        ForEveryRecord((record, _) =>
        {
            // Not every record has a create method. Where there is one, it makes the nested
            // records, without which packing can fail with PB_ERR_ARG_IS_NULL.
            record.GetType().GetMethod("create")?.Invoke(record, null);
            foreach (var rule in FieldRule.GetRules(record.GetType()))
            {
                // Texts in counted lists are left out, as there is no entry to put a text into.
                // The Try methods end by resetting their field to empty or zero, so the next rule
                // starts from a record that can be packed.
                if (rule.Limit > 0 && rule.Count is null)
                    TryText(record, rule);

                if (rule.CountType is not null)
                    TryList(record, rule);
                else if (rule.Count is not null)
                    TryControl(record, rule, rule.Slots);

                if (rule.IsOptional)
                    TryControl(record, rule, 1);
            }
        });
    }

    [Fact]
    public void Every_command_has_a_member_in_the_package_body()
    {
        var body = new CSPkgBody();
        var messages = s_records.Where(record => record.IsDefined(typeof(MessageAttribute))).ToArray();
        Assert.NotEmpty(messages);
        foreach (var record in messages)
        {
            var message = record.GetCustomAttribute<MessageAttribute>()!;
            body.create(message.Command);

            var member = typeof(CSPkgBody).GetProperty(message.Member ?? record.Name["CS".Length..])!.GetValue(body);
            Assert.IsType(record, member);
            Assert.Same(member, body.Find(message.Command));
        }
    }

    private static void TryText(BProtoBaseStruct record, FieldRule rule)
    {
        // The limit includes a terminating zero byte: with a limit of 32, a text of 32 letters is
        // refused and one of 31 travels.
        Set(new('a', rule.Limit));
        Assert.Equal(ErrorType.PB_ERR_STR_LEN_TOO_BIG, Wire.Pack(record).Code);
        Set(new('a', rule.Limit - 1));
        AssertTravels(record);
        Set("");

        void Set(string text)
        {
            if (rule.Field.GetValue(record) is string[] texts)
                texts[^1] = text;
            else
                rule.Field.SetValue(record, text);
        }
    }

    private static void TryList(BProtoBaseStruct record, FieldRule rule)
    {
        var list = (IList)rule.Field.GetValue(record)!;
        // Fills the list to one entry too many, then removes one to have exactly the maximum.
        // Unpacking goes into the same list, so the count checked afterwards also shows that
        // reading replaces entries and doesn't append them.
        while (list.Count <= rule.Slots)
            list.Add(rule.CreateEntry());

        Assert.Equal(ErrorType.PB_ERR_REF_LEN_TOO_BIG, Wire.Pack(record).Code);
        list.RemoveAt(0);
        AssertTravels(record);
        Assert.Equal(rule.Slots, list.Count);
        list.Clear();
    }

    private static void TryControl(BProtoBaseStruct record, FieldRule rule, int most)
    {
        var size = Convert.ToInt64(rule.Control!.FieldType.GetField("MaxValue")!.GetValue(null));
        var isSigned = Convert.ToInt64(rule.Control.FieldType.GetField("MinValue")!.GetValue(null)) < 0;
        // A count above the maximum can be tried only if the field's type can hold it. With 255
        // slots and a byte, 256 would make the conversion in SetControl throw.
        if (most < size)
            AssertRefused(most + 1, ErrorType.PB_ERR_REF_LEN_TOO_BIG);

        if (isSigned)
            AssertRefused(-1, ErrorType.PB_ERR_REF_LEN_TOO_SMALL);

        // The type may also hold less than the array: 300 slots counted by a byte are tried with
        // 255.
        rule.SetControl(record, Math.Min(most, size));
        AssertTravels(record);
        rule.SetControl(record, 0);

        void AssertRefused(long count, ErrorType expected)
        {
            rule.SetControl(record, count);
            var (code, bytes) = Wire.Pack(record);
            // Packing stops at the bad count but has already written it, so unpacking these bytes
            // must fail with the same error.
            Assert.Equal((expected, expected), (code, Wire.Unpack(record, bytes)));
        }
    }

    private static void AssertTravels(BProtoBaseStruct record)
    {
        var (code, bytes) = Wire.Pack(record);
        Assert.Equal((ErrorType.PB_NO_ERROR, ErrorType.PB_NO_ERROR), (code, Wire.Unpack(record, bytes)));
    }

    private static void Agree(BProtoBaseStruct kept, byte[] bytes, int length)
    {
        var buffer = new PbReadBuf(bytes, length);
        // Unpacking must come first, since the plain reader compares the bytes with the fields
        // filled here.
        var code = kept.unpack(buffer, 0, new PbStack());
        var plain = new PlainReader(bytes, length);
        Assert.Equal(plain.Compare(kept), code);
        Assert.Equal(plain.Position, buffer.getUsedSize());
    }

    private static void ForEveryRecord(Action<BProtoBaseStruct, Random> test)
    {
        // The seed is the type's index, so a record gets the same random values however the
        // threads are scheduled.
        var failures = s_records.AsParallel().Select((type, i) =>
        {
            try
            {
                test((BProtoBaseStruct)Activator.CreateInstance(type)!, new Random(i));
                return null;
            }
            catch (Exception e)
            {
                // Turns an exception into text, so that one failing record doesn't hide the
                // others.
                return $"{type}: {e.Message}";
            }
        }).Where(failure => failure is not null).ToArray();
        Assert.True(failures.Length == 0, string.Join('\n', failures.Take(20)));
    }
}
