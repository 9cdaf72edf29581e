using System.Xml.Linq;

namespace Engine;

/// <summary>Named sets of attributes, each of which may build on others. A style named like an element holds for all of its kind.</summary>
internal sealed class StyleSheet
{
    public const string Path = "UI/Styles";

    private const int c_maxDepth = 16;

    private static StyleSheet s_current = new(null);
    private readonly TemplateFile? m_file;
    private readonly Dictionary<string, XElement> m_styles = [];

    private StyleSheet(TemplateFile? file)
    {
        m_file = file;
        foreach (var style in file?.Root.Elements() ?? [])
            m_styles[style.Attribute("name")?.Value ?? ""] = style;
    }

    /// <summary>The styles of the game; read again after their file was released from the cache.</summary>
    public static StyleSheet Current
    {
        get
        {
            var file = Assets.Load<TemplateFile>(Path);
            return ReferenceEquals(file, s_current.m_file) ? s_current : s_current = new StyleSheet(file);
        }
    }

    public bool Has(string name) => m_styles.ContainsKey(name);

    /// <summary>Sets the attributes of styles, those of their base styles first, and replaces earlier values.</summary>
    /// <returns>The name of a style that is missing or builds on itself, or null.</returns>
    public string? Apply(string names, Dictionary<string, TemplateSetting> settings, int depth = 0)
    {
        string? wrong = null;
        foreach (var name in names.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (!m_styles.TryGetValue(name, out var style) || depth > c_maxDepth)
                return name;

            wrong ??= Apply(style.Attribute("base")?.Value ?? "", settings, depth + 1);
            foreach (var attribute in style.Attributes().Where(a => a.Name.LocalName is not ("name" or "base")))
                settings[attribute.Name.LocalName] = new TemplateSetting(attribute.Value, Path, TemplateFile.LineOf(attribute));
        }

        return wrong;
    }
}
