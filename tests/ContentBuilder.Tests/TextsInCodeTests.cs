/*
 * Parses the game's source files and compares their uses of TextDefine with the built text table.
 * ProblemsIn looks at one file, finds the call that a text is passed to and compares the number of
 * values with the text's ArgNum. Only syntax is examined, without types, so methods and the enum
 * are recognised by their spelling.
 */
using System.Runtime.CompilerServices;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Q9Game;

namespace ContentBuilder.Tests;

/// <summary>Players would see "id:20010001", or "{0}", where the code and the texts don't go together.</summary>
public sealed class TextsInCodeTests
{
    private static readonly string[] s_readers = [nameof(G.R), nameof(TextConfigMgr.GetText), nameof(UIManager.ShowTipMsg)];
    /// <summary>
    /// Goes two folders up from this source file as it was at compile time, so moving the file to
    /// another depth changes the root.
    /// </summary>
    private static readonly string s_root = Path.GetFullPath(Path.Combine(FolderOfThis(), "../.."));

    [Fact]
    public void Every_text_that_the_code_shows_is_written_and_takes_the_values_it_gets()
    {
        var texts = BuiltContentTests.Read<ResDef.TextConfig>(Path.Combine(s_root, "tools/ContentBuilder/bin/content"), "ResBin/TextConfig").ToDictionary(t => (int)t.ID);
        // Files are parsed in parallel, and sorting afterwards keeps the message the same from run
        // to run.
        var problems = Directory.EnumerateFiles(Path.Combine(s_root, "src/GameLogic"), "*.cs", SearchOption.AllDirectories)
            .Where(f => Path.GetFileName(f) != "TextDefine.cs")
            .AsParallel()
            .SelectMany(f => ProblemsIn(f, texts))
            .Order()
            .ToArray();
        Assert.True(problems.Length == 0, string.Join('\n', problems));
    }

    private static IEnumerable<string> ProblemsIn(string file, Dictionary<int, ResDef.TextConfig> texts)
    {
        var tree = CSharpSyntaxTree.ParseText(File.ReadAllText(file));
        foreach (var use in tree.GetRoot().DescendantNodes().OfType<MemberAccessExpressionSyntax>().Where(m => m.Expression.ToString() == nameof(TextDefine)))
        {
            var place = $"{Path.GetRelativePath(s_root, file)}({tree.GetLineSpan(use.Span).StartLinePosition.Line + 1}): {use.Name}";
            // Skips what is no member of the enum, and the member that stands for no text.
            if (!Enum.TryParse<TextDefine>(use.Name.ToString(), out var id) || id == TextDefine.ID_LABEL_NONE)
            {
                continue;
            }

            // The first argument is the text itself, so G.R(TextDefine.X, a, b) passes 2 values. A
            // call without values is let through directly inside string.Format, which fills the
            // text in later; the values given to Format aren't counted.
            if (!texts.TryGetValue((int)id, out var text))
            {
                yield return $"{place} isn't written";
            }
            else if (CallWithFirst(use) is { } call && s_readers.Contains(NameOf(call)) && call.ArgumentList.Arguments.Count - 1 is var count && count != text.ArgNum
                && !(count == 0 && CallWithFirst(call) is { } outer && NameOf(outer) == nameof(string.Format)))
            {
                yield return $"{place} takes {text.ArgNum} values, not {count}";
            }
        }
    }

    /// <summary>
    /// Returns the call that has this expression as its first argument, or null for any other
    /// position or use.
    /// </summary>
    private static InvocationExpressionSyntax? CallWithFirst(ExpressionSyntax value) =>
        value.Parent is ArgumentSyntax { Parent: ArgumentListSyntax { Parent: InvocationExpressionSyntax call } list } argument && list.Arguments[0] == argument ? call : null;

    /// <summary>
    /// Keeps what follows the last dot, so "G.R" becomes "R", to match the bare names in s_readers.
    /// </summary>
    private static string NameOf(InvocationExpressionSyntax call) => call.Expression.ToString().Split('.')[^1];

    private static string FolderOfThis([CallerFilePath] string path = "") => Path.GetDirectoryName(path)!;
}
