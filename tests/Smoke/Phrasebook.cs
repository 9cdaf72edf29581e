using System.Collections.Concurrent;
using System.Reflection;
using System.Text.RegularExpressions;
using PracticeServer.Rules;
using PracticeServer.World;
using ProtoBase;
using Q9Game;

namespace Smoke;

/// <summary>Tours name things in English. Where the game speaks another language, this tells what its texts would be.</summary>
internal static partial class Phrasebook
{
    private const string c_english = "ResBin_en";

    private static readonly ConcurrentDictionary<string, string[]> s_told = [];
    private static readonly Lazy<ILookup<string, string>> s_phrases = new(() =>
        Read().Distinct().ToLookup(static pair => pair.Own, static pair => pair.English));

    /// <summary>Those with room for something else.</summary>
    private static readonly Lazy<(Regex Own, string English)[]> s_patterns = new(() =>
    [
        .. s_phrases.Value.Where(static phrase => Blank().IsMatch(phrase.Key) && Blank().Replace(phrase.Key, "").Any(char.IsLetter))
            .SelectMany(static phrase => phrase.Select(english => (PatternOf(phrase.Key), english))),
    ]);

    public static bool IsNeeded => LocalizationManager.Instance.CurrentLanguageSign != "en";

    /// <summary>All that it may be called in English.</summary>
    public static string[] Translate(string text) => !IsNeeded ? [] : s_told.GetOrAdd(text, static text =>
    {
        var plain = UICommonCfg.RemoveColorFormat(text);
        var filled = s_patterns.Value.Select(pattern => (pattern.English, Match: pattern.Own.Match(plain))).Where(static found => found.Match.Success);
        return [.. s_phrases.Value[plain], .. filled.Select(static found => Fill(found.English, found.Match)), InPieces(plain)];
    });

    private static string Fill(string english, Match match) => Blank().Replace(english, blank =>
    {
        var filling = match.Groups["a" + blank.Groups[1].Value].Value;
        return Translate(filling).FirstOrDefault(filling);
    });

    /// <summary>For what the game has put together from several texts.</summary>
    private static string InPieces(string text) => s_phrases.Value.Where(phrase => text.Contains(phrase.Key, StringComparison.Ordinal))
        .OrderByDescending(static phrase => phrase.Key.Length).Aggregate(text, static (left, phrase) => left.Replace(phrase.Key, phrase.First()));

    /// <summary>Where two blanks follow each other, a number isn't torn apart.</summary>
    private static Regex PatternOf(string phrase) =>
        new($"^{Blank().Replace(Regex.Escape(phrase).Replace("\\{", "{"), @"(?<a$1>[\d./:%+]+|.*?\D)")}$", RegexOptions.Singleline);

    private static IEnumerable<(string Own, string English)> Read()
    {
        var read = typeof(Phrasebook).GetMethod(nameof(ReadTable), BindingFlags.NonPublic | BindingFlags.Static)!;
        return typeof(ResDef.TextConfig).Assembly.GetTypes()
            .Where(static type => typeof(BProtoBaseStruct).IsAssignableFrom(type) && ResBinUtil.LoadTable(c_english, type.Name) is not null)
            .SelectMany(type => (IEnumerable<(string, string)>)read.MakeGenericMethod(type).Invoke(null, null)!)
            .Concat(Townsfolk.Names.Select(static name => (Wording.Half(name, isChinese: true), Wording.Half(name, isChinese: false))));
    }

    private static IEnumerable<(string Own, string English)> ReadTable<T>() where T : BProtoBaseStruct, new() =>
        TextsOf<T>("ResBin").Zip(TextsOf<T>(c_english)).Where(static pair => pair.First != pair.Second && pair.First.Length > 0);

    private static IEnumerable<string> TextsOf<T>(string folder) where T : BProtoBaseStruct, new()
    {
        var bytes = ResBinUtil.LoadTable(folder, typeof(T).Name)!;
        var (buffer, rows) = (new PbReadBuf(bytes, bytes.Length), new List<T>());
        ResFileHead.Read(buffer)!.ReadRows(buffer, rows, new PbStack());
        return rows.SelectMany(static row => TextsIn(row));
    }

    private static IEnumerable<string> TextsIn(object? value) => value switch
    {
        string text => [UICommonCfg.RemoveColorFormat(text)],
        Array { Length: > 0 } list => list.Cast<object?>().SelectMany(TextsIn),
        BProtoBaseStruct record => record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).SelectMany(field => TextsIn(field.GetValue(record))),
        _ => [],
    };

    [GeneratedRegex(@"\{(\d)(:[^}]*)?\}")]
    private static partial Regex Blank();
}
