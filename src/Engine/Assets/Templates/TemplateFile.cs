using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>The XML of a template file, for files that include it.</summary>
internal sealed class TemplateFile(string path, string text) : EngineObject
{
    public string Path { get; } = path;

    public XElement Root { get; } = Parse(text);

    public static XElement Parse(string text) => XDocument.Parse(text, LoadOptions.SetLineInfo).Root!;

    public static int LineOf(XObject o) => ((IXmlLineInfo)o).LineNumber;
}
