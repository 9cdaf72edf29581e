/*
 * Feeds the xml examples of the manuals to the engine's own parser and loaders, and gathers
 * template problems and log lines in m_problems, which must stay empty. The constructor adds two
 * sources and a listener to the global Assets.Library and Log, and Dispose removes them, because
 * other tests in the process share both. The content must have been built before.
 */
using Engine;

namespace ContentBuilder.Tests;

/// <summary>Checks that the examples in the manuals are valid, so that they can be copied.</summary>
public sealed class ManualTests : IDisposable
{
    private readonly FolderSource m_content = new(Path.Combine(NamesInCodeTests.Root, "tools/ContentBuilder/bin/content"));
    private readonly MemorySource m_examples = new();
    private readonly List<string> m_problems = [];

    public ManualTests()
    {
        Q9Game.SceneLayers.Define();
        Elements.Add(typeof(Q9Game.UIWindow).Assembly);
        Assets.Library.AddSource(m_content, isFirst: true);
        Assets.Library.AddSource(m_examples, isFirst: true);
        Log.Written += Note;
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Assets.Library.RemoveSource(m_content);
        Assets.Library.RemoveSource(m_examples);
        Assets.Library.Clear();
    }

    [Theory]
    [InlineData("templates")]
    [InlineData("motion")]
    public void Every_example_in_the_manuals_is_valid(string manual)
    {
        var page = File.ReadAllText(Path.Combine(NamesInCodeTests.Root, $"docs/{manual}.md"));
        // The piece before the first fence is prose and is skipped; the others end at their
        // closing fence.
        var examples = page.Split("```xml").Skip(1).Select(static e => e[..e.IndexOf("```", StringComparison.Ordinal)].Trim());
        // False sorts before true, so examples of styles come last, and no other kind is parsed
        // after one has been loaded as UI/Styles.
        foreach (var example in examples.OrderBy(static e => e.StartsWith("<Styles", StringComparison.Ordinal)))
            Try(example);

        Assert.Empty(m_problems);
    }

    private void Try(string example)
    {
        switch (example[1..example.IndexOfAny([' ', '>'])])
        {
            case "Skeleton":
                Load<Skeleton>("Figures/Example", ".skeleton", example);
                break;
            case "Animator":
                Load<AnimatorController>("Figures/Example", ".animator", example);
                break;
            case "Styles":
                Load<DataAsset>("UI/Styles", ".xml", example);
                // Using redTitle checks that the style can be found, beyond the file being
                // readable.
                Parse("""<Text style="redTitle"/>""");
                break;
            default:
                Parse(example);
                break;
        }
    }

    private void Parse(string template) => m_problems.AddRange(Template.Parse("UI/Example", template).Problems.Select(static problem => problem.ToString()));

    /// <summary>
    /// Examples of a kind share one path, so the asset of the previous one is released before
    /// loading; otherwise it could be returned again. Problems arrive through the log, so the
    /// result isn't needed.
    /// </summary>
    private void Load<T>(string path, string extension, string text) where T : EngineObject
    {
        m_examples[path + extension] = System.Text.Encoding.UTF8.GetBytes(text);
        Assets.Library.MarkChanged();
        Assets.Library.Release(path);
        Assets.Load<T>(path);
    }

    /// <summary>
    /// Lines of every level count, even mere information.
    /// </summary>
    private void Note(LogLevel level, string line) => m_problems.Add(line);
}
