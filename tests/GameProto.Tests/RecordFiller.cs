/*
 * Walks the rules that FieldRule gives for a record's type and puts random values into the fields,
 * keeping counts and union cases in step with the data they describe. Fill hands a field to
 * FillUnion, FillArray or Next, and these come back to Fill for nested records. What is written
 * depends on the Random passed in and on the order of the draws, so an additional draw changes
 * what a seed yields.
 */
using System.Collections;
using System.Text;
using BattleCore;

namespace GameProto.Tests;

/// <summary>Fills records with random valid values.</summary>
internal sealed class RecordFiller(Random random, int mostEntries = 2)
{
    private static readonly string[] s_letters = ["a", "é", "剑", "🗡"];

    public void Fill(object record)
    {
        foreach (var rule in FieldRule.GetRules(record.GetType()))
        {
            if (rule.IsUnion)
                FillUnion(record, rule);
            else if (rule.Slots > 0)
                FillArray(record, rule);
            else
                rule.Field.SetValue(record, Next(rule, rule.Field.FieldType, rule.Field.GetValue(record)));

            // Next(2) gives 0 or 1. The value is filled in either case, so a record can hold data
            // whose control says that it is absent.
            if (rule.IsOptional)
                rule.SetControl(record, random.Next(2));
        }
    }

    public string Text(int bytes)
    {
        var text = new StringBuilder();
        // The drawn length is below the given bytes, so one stays free. A letter that overshoots
        // is dropped and ends the loop: with 4 left, "剑" takes 3, and a following "é" needs 2,
        // gives -1 and isn't appended.
        for (var left = random.Next(bytes); left > 0;)
        {
            var letter = s_letters[random.Next(s_letters.Length)];
            left -= Encoding.UTF8.GetByteCount(letter);
            if (left >= 0)
                text.Append(letter);
        }

        return text.ToString();
    }

    private void FillArray(object record, FieldRule rule)
    {
        // Without a count all slots are in use; otherwise 0 up to the smaller of Slots and
        // mostEntries.
        var count = rule.Count is null ? rule.Slots : random.Next(Math.Min(rule.Slots, mostEntries) + 1);
        var list = (IList)rule.Field.GetValue(record)!;
        if (rule.CountType is not null)
        {
            list.Clear();
            for (var i = 0; i < count; i++)
                list.Add(Next(rule, rule.EntryType, rule.CreateEntry()));

            return;
        }

        if (rule.Count is not null)
            rule.SetControl(record, count);

        for (var i = 0; i < count; i++)
            list[i] = Next(rule, rule.EntryType, list[i]);
    }

    private void FillUnion(object record, FieldRule rule)
    {
        var members = FieldRule.GetRules(rule.Field.FieldType);
        var member = members[random.Next(members.Length)];
        rule.SetControl(record, member.Case);

        var value = Activator.CreateInstance(member.Field.FieldType)!;
        Fill(value);
        member.Field.SetValue(rule.Field.GetValue(record), value);
    }

    private object? Next(FieldRule rule, Type type, object? old)
    {
        if (type == typeof(string))
            return Text(Math.Min(rule.Limit, 20));

        if (type == typeof(float))
            return random.NextSingle();

        if (type == typeof(FP))
            return new FP(random.NextInt64());

        // The values 0 to 126 fit even an sbyte.
        if (type.IsPrimitive)
            return Convert.ChangeType(random.Next(sbyte.MaxValue), type);

        // A nested record is filled in place, so the field must already hold an instance.
        Fill(old!);
        return old;
    }
}
