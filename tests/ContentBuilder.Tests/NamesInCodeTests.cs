/*
 * Parses the game's source into syntax trees and compares the names and numbers in it with the
 * built content, which must exist before the tests run. Nothing is compiled, so types, methods and
 * constants are matched by their written names alone. Members and NumbersPassedAs collect the
 * uses, the tests look them up in the tables, and AssertNone reports the misses together, with the
 * places that Place gives them.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Q9Game;

namespace ContentBuilder.Tests;

/// <summary>
/// Checks that all texts, sounds, effects and tables that the code names exist in the content. Names that are computed at run time are logged
/// there if they are missing, which fails a tour.
/// </summary>
public sealed partial class NamesInCodeTests
{
    /// <summary>
    /// These take a text's ID as their first argument and the values to fill in after it.
    /// </summary>
    private static readonly string[] s_textReaders = [nameof(G.R), nameof(TextConfigMgr.GetText), nameof(UIManager.ShowTipMsg)];
    private static readonly string[] s_tableReaders = ["ResDictionary", "ResDictionaryList", "ResList", "ParamTable", "ReadResBin", "ReadOneConfig"];
    /// <summary>
    /// Static fields are set in the order they are written: Content and s_client need Root, so it
    /// must stay above them.
    /// </summary>
    internal static readonly string Root = Path.GetFullPath(Path.Combine(FolderOfThis(), "../.."));
    internal static readonly string Content = Path.Combine(Root, "tools/ContentBuilder/bin/content");
    private static readonly SyntaxNode[] s_client = Parse("src/GameLogic");

    [Fact]
    public void Every_text_exists_and_takes_the_arguments_it_gets()
    {
        // ToDictionary throws on a repeated key, so two rows with one ID fail the test as well.
        var texts = Rows<ResDef.TextConfig>().ToDictionary(static text => (TextDefine)text.ID);
        // A use without a problem gives null, which AssertNone drops. The number of values is
        // compared only where ValuesFor can tell it.
        AssertNone(Members<TextDefine>().Where(static use => use.Value != TextDefine.ID_LABEL_NONE).Select(use =>
            !texts.TryGetValue(use.Value, out var text) ? $"{Place(use.Node)} isn't written"
            : ValuesFor(use.Node) is { } count && count != text.ArgNum ? $"{Place(use.Node)} takes {text.ArgNum} values, not {count}" : null));
    }

    [Fact]
    public void Every_sound_has_a_table_row()
    {
        var sounds = Rows<ResDef.SoundBaseConfig>().Select(static sound => (long)sound.SoundID).ToHashSet();
        // Sounds are named in two ways, by enum member and by plain number. Both become long, to
        // be compared with the table's IDs; 0 is let through.
        var named = Members<SysEffectSoundID>().Select(static use => (use.Node, Id: (long)use.Value)).Concat(NumbersPassedAs("soundResId"));
        AssertNone(named.Where(use => use.Id != 0 && !sounds.Contains(use.Id)).Select(static use => $"{Place(use.Node)}: no sound {use.Id}"));
    }

    [Fact]
    public void Every_effect_has_a_table_row_or_a_template()
    {
        var effects = Rows<ResDef.CommonEffectConfig>().Select(static effect => (long)effect.ID).ToHashSet();
        var unknown = NumbersPassedAs("effectId").Where(use => use.Id != 0 && !effects.Contains(use.Id));
        AssertNone(unknown.Select(static use => $"{Place(use.Node)}: no effect {use.Id}"));
        // The pattern wants a word character at the end, so a beginning such as "Effect/Fire/", to
        // which code adds a name, isn't looked up.
        var paths = All<LiteralExpressionSyntax>(s_client).Where(static text => Regex.IsMatch(text.Token.ValueText, @"^Effect/.*\w$"));
        var assets = new Engine.AssetLibrary(new Engine.FolderSource(Content));
        AssertNone(paths.Where(path => assets.Load(path.Token.ValueText, typeof(Engine.Template)) is null).Select(static path => $"{Place(path)} isn't there"));
    }

    /// <summary>An intentionally empty table has a file with only its header.</summary>
    [Theory]
    [InlineData("src/GameLogic", "ResBin")]
    [InlineData("src/BattleCore", "ResBin_fp")]
    public void Every_table_exists(string code, string folder)
    {
        var readers = All<GenericNameSyntax>(Parse(code)).Where(static name => s_tableReaders.Contains(name.Identifier.Text));
        // The row type is the last type argument, after a key type if there is one. A plain T is
        // the type parameter of a generic helper and names no table.
        var tables = readers.Select(static reader => reader.TypeArgumentList.Arguments[^1]).Where(static type => type.ToString() != "T");
        var missing = tables.Where(type => !File.Exists($"{Content}/Config/{folder}/{LastName(type)}.bytes"));
        AssertNone(missing.Select(static type => $"{Place(type)} has no table"));
    }

    /// <summary>Finds all uses of the enum's members, including those with <c>using static</c>.</summary>
    private static IEnumerable<(ExpressionSyntax Node, T Value)> Members<T>() where T : struct, Enum
    {
        var (type, values) = (typeof(T).Name, Enum.GetNames<T>().ToDictionary(static name => name, Enum.Parse<T>));
        // A bare member name counts only in files with a using line that ends in the enum's name.
        // Elsewhere the same word may mean something else.
        var files = s_client.Where(file => All<UsingDirectiveSyntax>(file).Any(line => LastName(line.NamespaceOrType) == type)).ToArray();
        var uses = All<MemberAccessExpressionSyntax>(s_client).Where(member => member.Expression.ToString() == type)
            .Concat<ExpressionSyntax>(All<IdentifierNameSyntax>(files).Where(static name => name.Parent is not MemberAccessExpressionSyntax));
        return uses.Where(use => values.ContainsKey(LastName(use))).Select(use => (use, values[LastName(use)]));
    }

    /// <returns>The number of arguments, or null when the text isn't read here or is formatted later.</returns>
    private static int? ValuesFor(ExpressionSyntax text)
    {
        // A text that is stored, compared or passed to another method gives null, so its number of
        // values isn't checked.
        if (CallWithFirst(text) is not { } call || !s_textReaders.Contains(LastName(call.Expression)))
            return null;

        // The text itself isn't a value: G.R(text, a, b) gives 2. A lone G.R(text) gives 0, unless
        // it is the first argument of a Format call, which supplies the values itself.
        var count = call.ArgumentList.Arguments.Count - 1;
        return count == 0 && CallWithFirst(call) is { } outer && LastName(outer.Expression) == nameof(string.Format) ? null : count;
    }

    /// <summary>
    /// Returns the call whose first argument is this value or can result in it. In F(ok ? A : B)
    /// both A and B lead to F, but in F(A + 1) A doesn't, because the sum is a different value.
    /// </summary>
    private static InvocationExpressionSyntax? CallWithFirst(ExpressionSyntax value) =>
        value.FirstAncestorOrSelf<ArgumentSyntax>() is { Parent: ArgumentListSyntax { Parent: InvocationExpressionSyntax call } list }
        && Outcomes(list.Arguments[0].Expression).Contains(value) ? call : null;

    /// <summary>Finds numbers and constants that are passed to a parameter of this name.</summary>
    private static IEnumerable<(ExpressionSyntax Node, long Id)> NumbersPassedAs(string parameter)
    {
        // Maps a method's name to its parameters with the wanted name; several methods may share a
        // name. Parameters of constructors and lambdas are left out.
        var takers = All<ParameterSyntax>(s_client).Where(taker => taker.Identifier.Text == parameter && taker.Parent?.Parent is MethodDeclarationSyntax)
            .ToLookup(static taker => MethodOf(taker).Identifier.Text);
        // Constants are found by class and name, as different classes may use the same name.
        var constants = All<VariableDeclaratorSyntax>(s_client).Where(static field => field.Identifier.Text.StartsWith("c_", StringComparison.Ordinal))
            .ToLookup(static field => (ClassOf(field), field.Identifier.Text), static field => field.Initializer?.Value);
        // Pairs calls with methods by name; a private method counts only for calls in a class of
        // the same name. The this parameter is left out of the index, so in x.Play(5) the 5
        // belongs to the first parameter after it. Take(1) yields nothing if an optional argument
        // is omitted. A constant is replaced by its initial value and a literal stands for itself,
        // while other expressions drop out. Distinct removes repeats that arise when several
        // methods of one name match the same argument.
        return (from call in All<InvocationExpressionSyntax>(s_client)
                from taker in takers[LastName(call.Expression)]
                where !MethodOf(taker).Modifiers.Any(SyntaxKind.PrivateKeyword) || ClassOf(taker) == ClassOf(call)
                let index = MethodOf(taker).ParameterList.Parameters.Where(static other => !other.Modifiers.Any(SyntaxKind.ThisKeyword)).ToList().IndexOf(taker)
                from argument in call.ArgumentList.Arguments.Skip(index).Take(1)
                from outcome in Outcomes(argument.Expression)
                from number in constants[(ClassOf(call), outcome.ToString())].Append(outcome).OfType<LiteralExpressionSyntax>()
                where number.Token.Value is int or uint
                select (outcome, Convert.ToInt64(number.Token.Value))).Distinct();

        static MethodDeclarationSyntax MethodOf(ParameterSyntax taker) => (MethodDeclarationSyntax)taker.Parent!.Parent!;
        static string? ClassOf(SyntaxNode node) => node.FirstAncestorOrSelf<TypeDeclarationSyntax>()?.Identifier.Text;
    }

    /// <summary>Returns the possible results of a conditional expression.</summary>
    private static IEnumerable<ExpressionSyntax> Outcomes(ExpressionSyntax value) => value switch
    {
        ConditionalExpressionSyntax choice => Outcomes(choice.WhenTrue).Concat(Outcomes(choice.WhenFalse)),
        SwitchExpressionSyntax choice => choice.Arms.SelectMany(static arm => Outcomes(arm.Expression)),
        ParenthesizedExpressionSyntax inner => Outcomes(inner.Expression),
        CastExpressionSyntax cast => Outcomes(cast.Expression),
        _ => [value],
    };

    /// <summary>
    /// Paths are kept relative to Root, which keeps messages short; PathOf relies on it when it
    /// cuts off the leading src/GameLogic/.
    /// </summary>
    private static SyntaxNode[] Parse(string folder) => [.. Directory.EnumerateFiles(Path.Combine(Root, folder), "*.cs", SearchOption.AllDirectories)
        .Select(static file => CSharpSyntaxTree.ParseText(File.ReadAllText(file), path: Path.GetRelativePath(Root, file)).GetRoot())];

    private static IEnumerable<T> All<T>(params SyntaxNode[] files) => files.SelectMany(static file => file.DescendantNodes().OfType<T>());

    /// <summary>
    /// Works only for tables that are named like their row type.
    /// </summary>
    internal static List<T> Rows<T>() where T : ProtoBase.BProtoBaseStruct, new() => BuiltContentTests.Read<T>(Content, "ResBin/" + typeof(T).Name);

    /// <summary>
    /// The last token of a dotted name is its last part: G.R gives R.
    /// </summary>
    private static string LastName(SyntaxNode name) => name.GetLastToken().Text;

    /// <summary>
    /// Roslyn counts lines from 0 and editors from 1.
    /// </summary>
    private static string Place(SyntaxNode node) => $"{node.SyntaxTree.FilePath}({node.GetLocation().GetLineSpan().StartLinePosition.Line + 1}): {node}";

    /// <summary>
    /// Takes null for "no problem". The rest is sorted and shown at once, so one run reveals every
    /// miss in a stable order.
    /// </summary>
    internal static void AssertNone(IEnumerable<string?> problems)
    {
        var found = string.Join('\n', problems.OfType<string>().Order());
        Assert.True(found.Length == 0, found);
    }

    /// <summary>
    /// The compiler fills in the path of this source file, from which Root is two folders up. The
    /// file must therefore stay at that depth, and the sources must still lie where they were
    /// compiled.
    /// </summary>
    private static string FolderOfThis([CallerFilePath] string path = "") => Path.GetDirectoryName(path)!;
}
