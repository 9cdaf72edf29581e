using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.RegularExpressions;
using ProtoBase;

namespace PracticeServer;

/// <summary>
/// Sanitizes each request before it is handled: rejects NaN and infinity, and strips rich-text tags and control characters from texts, so that
/// players can't format what others see.
/// </summary>
public static partial class RequestSanitizer
{
    /// <summary>For each record type, the fields that hold floating-point numbers, texts, or records with such fields.</summary>
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> s_fields = [];

    /// <summary>Rejects the request when a number is NaN or infinite, and strips the markup from its texts.</summary>
    public static void Clean(object record)
    {
        var fields = s_fields.GetOrAdd(record.GetType(), static type => Array.FindAll(type.GetFields(), static field => NeedsSanitizing(field.FieldType, [])));
        foreach (var field in fields)
        {
            if (field.GetValue(record) is not { } value)
                continue;

            if (value is string text)
                field.SetValue(record, StripMarkup(text));
            else if (value is IList list)
                CleanAll(list);
            else
                Check(value);
        }
    }

    /// <summary>Removes tags until none is left, because removing one can join its surroundings to another.</summary>
    public static string StripMarkup(string text)
    {
        while (Marks().IsMatch(text))
            text = Marks().Replace(text, "");

        return text;
    }

    private static void CleanAll(IList list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i] is string text)
                list[i] = StripMarkup(text);
            else if (list[i] is { } value)
                Check(value);
        }
    }

    private static void Check(object value)
    {
        if (value is float number)
            Refusal.Unless(float.IsFinite(number), RefusalReason.NoSuchThing);
        else
            Clean(value);
    }

    /// <param name="outer">The enclosing record types, so that recursive ones end.</param>
    private static bool NeedsSanitizing(Type type, Type[] outer)
    {
        if (type.IsAssignableTo(typeof(IList)))
            return NeedsSanitizing(type.GetElementType() ?? type.GenericTypeArguments[0], outer);

        if (type == typeof(float) || type == typeof(string))
            return true;

        return type.IsAssignableTo(typeof(BProtoBaseStruct)) && !outer.Contains(type)
            && type.GetFields().Any(field => NeedsSanitizing(field.FieldType, [.. outer, type]));
    }

    /// <summary>Matches rich-text tags, and control characters other than line breaks.</summary>
    [GeneratedRegex(@"</?(b|i|size|color)(=[^<>]*)?>|[\p{Cc}-[\n]]", RegexOptions.IgnoreCase)]
    private static partial Regex Marks();
}
