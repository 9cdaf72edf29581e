using System.Xml;
using System.Xml.Linq;
using ZorGame;

namespace ContentBuilder;

/// <summary>
/// Finds the files that a file names: a bundle is opened together with those of what it refers to. A word that only happens to
/// be the name of a file costs no more than an open bundle.
/// </summary>
internal sealed class References
{
    private const string Controls = "UI/Controls/", Styles = "UI/Styles", Fonts = "Fonts/", Template = ".xml";

    private readonly Package m_package;

    /// <summary>Files by what they are called in others.</summary>
    private readonly ILookup<string, string> m_files;

    public References(Package package)
    {
        m_package = package;
        m_files = package.Files.SelectMany(file => NamesOf(file).Select(name => (name, file))).ToLookup(f => f.name, f => f.file);
    }

    public IEnumerable<string> Of(string file)
    {
        using var stream = File.OpenRead(Path.Combine(m_package.Build.Root, file));
        Span<byte> start = stackalloc byte[4];
        if (!start[..stream.Read(start)].Contains((byte)'<'))
        {
            return [];
        }

        try
        {
            stream.Position = 0;
            string[] styles = file.EndsWith(Template, StringComparison.Ordinal) ? [Styles] : [];
            return WordsIn(XDocument.Load(stream)).Concat(styles).Distinct().SelectMany(w => m_files[w]).Distinct();
        }
        catch (XmlException)
        {
            return [];
        }
    }

    private static IEnumerable<string> WordsIn(XDocument document) => document.Descendants().SelectMany(e =>
        e.Attributes().SelectMany(a => a.Value.Split(' ', ';').Append(a.Value)).Append(Controls + e.Name.LocalName));

    /// <summary>Sprites are found by their own names, whatever atlas they lie on, and fonts by their family's.</summary>
    private IEnumerable<string> NamesOf(string file)
    {
        string[] alone = file.StartsWith(Fonts, StringComparison.Ordinal) ? [Path.GetFileNameWithoutExtension(file).Replace("-Bold", "")] : [];
        return (Path.GetExtension(file) == ".atlas" ? SpritesOn(file) : alone).Append(BundleFile.StemOf(file));
    }

    public IEnumerable<string> SpritesOn(string atlas) =>
        System.Text.Encoding.UTF8.GetString(m_package.Read(atlas)).Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split('\t')[0]);
}
