using System.Text.RegularExpressions;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The texts that players see, by id.</summary>
public sealed partial class TextConfigMgr : Singleton<TextConfigMgr>
{
    private readonly ResDictionary<int, TextConfig> m_rows = new(row => (int)row.ID);
    private readonly Dictionary<int, Text> m_allText;

    /// <summary>Registers the picture that texts show in place of the sign for silver notes.</summary>
    static TextConfigMgr() => TextSigns.Add("💴", "icon_note");

    public TextConfigMgr() =>
        m_allText = m_rows.Data.ToDictionary(row => row.Key, row => new Text(row.Value.ArgNum, row.Value.Content, RemoveColor(row.Value.Content)));

    /// <summary>The text without its colour tags; "id:" and the id if it is missing.</summary>
    public string GetText(int id) => m_allText.TryGetValue(id, out var text) ? text.Plain : $"id:{id}";

    /// <summary>Formats the text with the values, if it expects that many.</summary>
    public string GetText(int id, params object?[] args) =>
        m_allText.TryGetValue(id, out var text) && text.ArgNum == args.Length ? FormatText(text.Plain, args) : GetText(id);

    /// <inheritdoc cref="GetText(int)"/>
    public string GetText(TextDefine id) => GetText((int)id);

    /// <inheritdoc cref="GetText(int, object[])"/>
    public string GetText(TextDefine id, params object?[] args) => GetText((int)id, args);

    /// <summary>The error message for a reply of the server, with its colour tags; empty if there was no error.</summary>
    public string GetText(ProtoResult result)
    {
        if (result.Ret == 0)
            return "";

        if (!m_allText.TryGetValue(result.Ret, out var text))
            return $"Error msg not in textConf, id:{result.Ret}";

        return result.ParamCnt > 0 && result.ParamCnt == text.ArgNum ? FormatText(text.Marked, [.. result.Params]) : text.Marked;
    }

    /// <summary>Formats the text with the values. If its placeholders don't match them, it is returned as it is.</summary>
    internal static string FormatText(string text, params object?[] args)
    {
        try
        {
            return string.Format(text, args);
        }
        catch (FormatException)
        {
            return text;
        }
    }

    private static string RemoveColor(string text) => text.Contains("<cid=", StringComparison.Ordinal) ? ColorMark().Replace(text, "$2") : text;

    [GeneratedRegex("<cid=([0-9]*)>(.*?)</cid>")]
    private static partial Regex ColorMark();

    private readonly record struct Text(short ArgNum, string Marked, string Plain);
}
