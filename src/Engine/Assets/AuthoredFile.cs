using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>An XML asset. Invalid parts are logged with their line, and the rest is used.</summary>
internal sealed class AuthoredFile
{
    private readonly string m_name;

    public AuthoredFile(AssetFile file, string extension)
    {
        Source = file;
        m_name = file.Path + extension;
        try
        {
            Root = TemplateFile.Parse(file.Text);
        }
        catch (XmlException e)
        {
            Report(e.LineNumber, e.Message);
        }
    }

    public AssetFile Source { get; }

    /// <summary>The outermost element; null when the file is no XML.</summary>
    public XElement? Root { get; }

    public void Report(XObject at, string message) => Report(TemplateFile.LineOf(at), message);

    /// <summary>Sets the target's public properties to the element's attributes.</summary>
    /// <param name="others">Attributes that the caller reads.</param>
    public void Fill(object target, XElement element, params string[] others)
    {
        foreach (var attribute in element.Attributes())
        {
            var name = attribute.Name.LocalName;
            if (others.Contains(name))
                continue;

            if (TemplateMember.Find(target.GetType(), name) is not { } member)
                Report(attribute, $"{element.Name.LocalName} has no {name}");
            else if (Read(attribute, member.Type) is { } value)
                member.Set(target, value);
        }
    }

    /// <returns>When the attribute is no such value, the type's placeholder, or null if it has none. The log then has a line.</returns>
    public object? Read(XAttribute attribute, Type type)
    {
        if (TemplateValue.Read(attribute.Value, type) is { } value)
            return value;

        Report(attribute, TemplateValue.DescribeError(attribute.Value, type));
        return TemplateValue.MissingOf(type);
    }

    public T Read<T>(XElement element, string name, T otherwise) =>
        element.Attribute(name) is { } attribute && Read(attribute, typeof(T)) is T value ? value : otherwise;

    private void Report(int line, string message) => Log.Error($"{m_name}({line}): {message}");
}
