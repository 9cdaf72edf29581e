/*
 * Collect maps the path of each template to its source file, from src and from content, and Check
 * then parses them. Only templates from src are written here, under UI/.
 */
using Engine;

namespace ContentBuilder;

/// <summary>Copies the templates that stand beside their window classes, and checks all templates.</summary>
internal static class WindowTemplates
{
    /// <summary>Not a template. Its errors show in the templates that use its styles.</summary>
    private const string c_styles = "UI/Styles";

    public static void Collect(Build build)
    {
        var sources = new Dictionary<string, string>();
        foreach (var file in build.Find("src", "*.xml").Where(f => File.Exists(Path.ChangeExtension(f, ".cs"))))
        {
            var path = "UI/" + Path.GetFileNameWithoutExtension(file);
            // Folders below src don't count in the path, so two classes of the same name collide.
            // The file found first stays in the map and is the one checked.
            if (!sources.TryAdd(path, file))
                build.Report(file, 1, $"{sources[path]} has the same name");

            build.Write(path + ".xml", File.ReadAllBytes(file));
        }

        foreach (var file in build.Find("content", "*.xml"))
        {
            var path = Path.ChangeExtension(build.PathBelow("content", file), null);
            if (!sources.TryAdd(path, file))
                build.Report(file, 1, $"{sources[path]} has the same name");
        }

        Check(build, sources);
    }

    private static void Check(Build build, Dictionary<string, string> sources)
    {
        Q9Game.SceneLayers.Define();
        foreach (var assembly in Code.Assemblies)
            Elements.Add(assembly);

        using var built = new BuiltAssets(build);
        foreach (var (path, source) in sources.Where(s => s.Key != c_styles))
        {
            // Parsing one template can bring up problems in another file. Those are reported there
            // if its path is known, otherwise at the template being parsed.
            foreach (var problem in Template.Parse(path, File.ReadAllText(source)).Problems)
                build.Report(sources.GetValueOrDefault(problem.File, source), problem.Line, problem.What);
        }
    }
}
