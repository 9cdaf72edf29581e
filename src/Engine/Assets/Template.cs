namespace Engine;

/// <summary>A tree of scene objects from an XML file, to be copied into the scene. docs/templates.md describes the language.</summary>
public sealed class Template : EngineObject
{
    private readonly TemplateObject m_root;
    private readonly int m_count;

    internal Template(string name, TemplateObject root, int count, IReadOnlyList<TemplateProblem> problems)
    {
        Name = name;
        m_root = root;
        m_count = count;
        Problems = problems;
    }

    /// <summary>Errors in the file, its styles and the files it includes. The template works all the same, with placeholders.</summary>
    public IReadOnlyList<TemplateProblem> Problems { get; }

    /// <param name="path">Where the text comes from: "UI/ChatUI".</param>
    public static Template Parse(string path, string text) => new TemplateReader().Read(path, text);

    /// <summary>Creates a copy; below a parent it keeps the template's own local placement. Its components wake when the whole tree is built.</summary>
    public SceneObject Make(Transform? parent)
    {
        var made = new SceneObject[m_count];
        var root = m_root.Make(parent, made);
        m_root.Link(made);
        root.Source = this;
        root.SetActive(m_root.IsActive);
        return root;
    }

    internal static Template Read(AssetFile file)
    {
        var template = Parse(file.Path, file.Text);
        foreach (var problem in template.Problems)
            Log.Error(problem.ToString());

        return template;
    }
}

/// <summary>An error in a template file, and its line.</summary>
/// <param name="File">Without the extension.</param>
public readonly record struct TemplateProblem(string File, int Line, string What)
{
    public override string ToString() => $"{File}.xml({Line}): {What}";
}
