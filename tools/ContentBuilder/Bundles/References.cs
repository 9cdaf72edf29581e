using System.Xml;
using System.Xml.Linq;
using ZorGame;

namespace ContentBuilder;

/// <summary>
/// Finds the files that a file refers to, as the game opens their bundles together. A word that is a file's name only by chance
/// costs no more than an unneeded open bundle.
/// </summary>
internal sealed class References
{
    private const string c_controls = "UI/Controls/", c_styles = "UI/Styles", c_fonts = "Fonts/", c_template = ".xml";

    private readonly Package m_package;

    /// <summary>Files by the names that others refer to them by.</summary>
    private readonly ILookup<string, string> m_files;

    public References(Package package)
    {
        m_package = package;
        m_files = package.Files.SelectMany(file => GetNames(file).Select(name => (name, file))).ToLookup(f => f.name, f => f.file);
    }

    public IEnumerable<string> FindIn(string file)
    {
        using var stream = File.OpenRead(Path.Combine(m_package.Build.Root, file));
        Span<byte> start = stackalloc byte[4];
        if (!start[..stream.Read(start)].Contains((byte)'<'))
            return [];

        try
        {
            stream.Position = 0;
            string[] styles = file.EndsWith(c_template, StringComparison.Ordinal) ? [c_styles] : [];
            return GetWords(XDocument.Load(stream)).Concat(styles).Distinct().SelectMany(w => m_files[w]).Distinct();
        }
        catch (XmlException)
        {
            return [];
        }
    }

    private static IEnumerable<string> GetWords(XDocument document) => document.Descendants().SelectMany(e =>
        e.Attributes().SelectMany(a => a.Value.Split(' ', ';').Append(a.Value)).Append(c_controls + e.Name.LocalName));

    /// <summary>Names that refer to the file: its path, the sprites of an atlas, and the family of a font.</summary>
    private IEnumerable<string> GetNames(string file)
    {
        string[] alone = file.StartsWith(c_fonts, StringComparison.Ordinal) ? [Path.GetFileNameWithoutExtension(file).Replace("-Bold", "")] : [];
        return (Path.GetExtension(file) == ".atlas" ? GetSpriteNames(file) : alone).Append(BundleFile.RemoveExtension(file));
    }

    public IEnumerable<string> GetSpriteNames(string atlas) =>
        System.Text.Encoding.UTF8.GetString(m_package.Read(atlas)).Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split('\t')[0]);
}
