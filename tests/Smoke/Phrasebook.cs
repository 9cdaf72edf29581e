/*
 * Builds a lookup from the displayed language to English by walking the tables of "ResBin" and
 * "ResBin_en" in step, and adds the launcher's texts and the server's bilingual literals.
 * Translate tries a text as a whole phrase, as a phrase with filled placeholders, and as a chain
 * of phrases, then keeps the result in s_translations. The lookup and its patterns are built on
 * first use, which has to wait for the game's tables; until then only the launcher's texts are
 * searched.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.RegularExpressions;
using PracticeServer;
using ProtoBase;
using Q9Game;
using ZorGame;

namespace Smoke;

/// <summary>Translates the game's texts back to English, so that tours, which use English texts, work in each language.</summary>
internal static partial class Phrasebook
{
    private const string c_english = "ResBin_en";

    /// <summary>
    /// Filled only once the tables are loaded, so that the short answers from the launcher's time
    /// don't stick.
    /// </summary>
    private static readonly ConcurrentDictionary<string, string[]> s_translations = [];
    /// <summary>
    /// One text may have several English originals, hence a lookup; an unknown key gives an empty
    /// sequence.
    /// </summary>
    private static readonly Lazy<ILookup<string, string>> s_phrases = new(() =>
        Read().Distinct().ToLookup(static pair => pair.Own, static pair => pair.English));

    /// <summary>Phrases with placeholders.</summary>
    private static readonly Lazy<(Regex Own, string English)[]> s_patterns = new(() =>
    [
        .. s_phrases.Value.Where(static phrase => Placeholder().IsMatch(phrase.Key) && Placeholder().Replace(phrase.Key, "").Any(char.IsLetter))
            .SelectMany(static phrase => phrase.Select(english => (PatternOf(phrase.Key), english))),
    ]);

    public static bool IsNeeded => LocalizationManager.Instance.CurrentLanguageSign != "en";

    /// <summary>False during the launcher, which runs before the game's tables are loaded.</summary>
    private static bool HasTables => s_phrases.IsValueCreated || ResBinUtil.LoadTable(c_english, nameof(ResDef.TextConfig)) is not null;

    /// <summary>Returns all possible English originals of a text.</summary>
    public static string[] Translate(string text)
    {
        if (!IsNeeded)
            return [];

        return HasTables ? s_translations.GetOrAdd(text, LookUp) : [.. LauncherWords().Where(pair => pair.Own == text).Select(static pair => pair.English)];
    }

    /// <summary>
    /// The keys carry no colour tags, so the text loses its own first. The result has at least one
    /// element, because TranslateParts returns the text unchanged if it contains no known phrase.
    /// </summary>
    private static string[] LookUp(string text)
    {
        var plain = UICommonCfg.RemoveColorFormat(text);
        var filled = s_patterns.Value.Select(pattern => (pattern.English, Match: pattern.Own.Match(plain))).Where(static found => found.Match.Success);
        return [.. s_phrases.Value[plain], .. filled.Select(static found => Fill(found.English, found.Match)), TranslateParts(plain)];
    }

    /// <summary>
    /// For the phrase "{0}级" with the English "Level {0}", the text "12级" gives a0 = "12" and so
    /// "Level 12". The filling is translated in turn, as it may be a phrase itself. This recursion
    /// ends because a pattern needs a letter outside its placeholders, which makes the filling
    /// shorter than the text.
    /// </summary>
    private static string Fill(string english, Match match) => Placeholder().Replace(english, blank =>
    {
        var filling = match.Groups["a" + blank.Groups[1].Value].Value;
        return Translate(filling).FirstOrDefault(filling);
    });

    /// <summary>Translates a text that the game has composed of several phrases.</summary>
    private static string TranslateParts(string text) => s_phrases.Value.Where(phrase => text.Contains(phrase.Key, StringComparison.Ordinal))
        .OrderByDescending(static phrase => phrase.Key.Length).Aggregate(text, static (left, phrase) => left.Replace(phrase.Key, phrase.First()));

    /// <summary>Creates a pattern from a phrase. Adjacent placeholders don't split a number.</summary>
    private static Regex PatternOf(string phrase) =>
        new($"^{Placeholder().Replace(Regex.Escape(phrase).Replace("\\{", "{"), @"(?<a$1>[\d./:%+]+|.*?\D)")}$", RegexOptions.Singleline);

    private static IEnumerable<(string Own, string English)> Read()
    {
        // The record types are known only at run time, so the generic ReadTable is bound to them
        // by reflection. Types without an English table are left out, as there is nothing to pair
        // them with.
        var read = typeof(Phrasebook).GetMethod(nameof(ReadTable), BindingFlags.NonPublic | BindingFlags.Static)!;
        return typeof(ResDef.TextConfig).Assembly.GetTypes()
            .Where(static type => typeof(BProtoBaseStruct).IsAssignableFrom(type) && ResBinUtil.LoadTable(c_english, type.Name) is not null)
            .SelectMany(type => (IEnumerable<(string, string)>)read.MakeGenericMethod(type).Invoke(null, null)!)
            .Concat(LauncherWords())
            .Concat(ServerWords());
    }

    /// <summary>Reads the practice server's texts, which have the form "中文|English", from the string literals of its assembly.</summary>
    private static IEnumerable<(string Own, string English)> ServerWords()
    {
        using var program = new PEReader(File.OpenRead(typeof(BilingualText).Assembly.Location));
        var words = program.GetMetadataReader();
        for (var at = words.GetNextHandle(default(UserStringHandle)); !at.IsNil; at = words.GetNextHandle(at))
        {
            var text = words.GetUserString(at);
            // A literal counts as bilingual if selecting its Chinese half changes it and leaves at
            // least two characters.
            if (BilingualText.Select(text, isChinese: true) is { Length: > 1 } own && own != text)
                yield return (own, BilingualText.Select(text, isChinese: false));
        }
    }

    /// <summary>
    /// Doesn't go through ResBinUtil.LoadTable, so it also works before the game's tables are
    /// loaded.
    /// </summary>
    private static IEnumerable<(string Own, string English)> LauncherWords()
    {
        return Pair(RowsOf("ResBin"), RowsOf(c_english));

        static IEnumerable<object> RowsOf(string folder) =>
            BResBinUtil.ReadResBinFromInternelResource<ResDef.TarvTextConfig>($"Config/{folder}/StartupTextConfig")!;
    }

    private static IEnumerable<(string Own, string English)> ReadTable<T>() where T : class, BProtoBaseStruct, new() =>
        Pair(RowsOf<T>("ResBin"), RowsOf<T>(c_english));

    private static IEnumerable<object> RowsOf<T>(string folder) where T : class, BProtoBaseStruct, new()
    {
        var bytes = ResBinUtil.LoadTable(folder, typeof(T).Name)!;
        var (buffer, rows) = (new PbReadBuf(bytes, bytes.Length), new List<T>());
        ResFileHead.Read(buffer)!.ReadRows(buffer, rows, new PbStack());
        return rows;
    }

    /// <summary>
    /// Matches texts by position alone, so both sides must have the same rows in the same order; an
    /// extra text on one side would shift all later pairs of that table. Empty and untranslated
    /// texts are dropped only after the pairing: "确定", "", "OK" against "Confirm", "", "OK" leaves
    /// just the first pair.
    /// </summary>
    private static IEnumerable<(string Own, string English)> Pair(IEnumerable<object> own, IEnumerable<object> english) =>
        own.SelectMany(TextsIn).Zip(english.SelectMany(TextsIn)).Where(static pair => pair.First != pair.Second && pair.First.Length > 0);

    /// <summary>
    /// Walks lists and nested records down to their strings. An empty string still yields an item,
    /// which keeps the two languages in step, while null yields nothing.
    /// </summary>
    private static IEnumerable<string> TextsIn(object? value) => value switch
    {
        string text => [Mark().Replace(UICommonCfg.RemoveColorFormat(text), "")],
        IList { Count: > 0 } list => list.Cast<object?>().SelectMany(TextsIn),
        BProtoBaseStruct record => record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).SelectMany(field => TextsIn(field.GetValue(record))),
        _ => [],
    };

    [GeneratedRegex(@"\{(\d)(:[^}]*)?\}")]
    private static partial Regex Placeholder();

    /// <summary>Matches colour tags, and an emoji at the end.</summary>
    [GeneratedRegex(@"</?cid[^>]*>|\[\w+\]$")]
    private static partial Regex Mark();
}
