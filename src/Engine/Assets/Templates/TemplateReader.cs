using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>Reads a template from its file, the style sheet and the files that it includes.</summary>
internal sealed class TemplateReader
{
    /// <summary>Folder of reusable controls: each file defines an element of the file's name.</summary>
    private const string c_controlFolder = "UI/Controls/";

    private readonly List<TemplateProblem> m_problems = [];

    public Template Read(string path, string text)
    {
        var name = path[(path.LastIndexOf('/') + 1)..];
        TemplateNode root;
        try
        {
            root = ReadElement(TemplateFile.Parse(text), new Scope(path, null, null));
        }
        catch (XmlException e)
        {
            m_problems.Add(new TemplateProblem(path, e.LineNumber, e.Message));
            root = MakePlaceholder(name, "");
        }

        root.Name = root.Name.Length == 0 ? name : root.Name;
        var compiler = new TemplateCompiler(root, m_problems);
        return new Template(name, compiler.Compile(), compiler.Count, m_problems);
    }

    private TemplateNode ReadElement(XElement element, Scope scope)
    {
        var node = element.Name.LocalName == "Include" || IsControl(element.Name.LocalName, scope)
            ? ReadIncluded(element, scope)
            : ReadOwn(element, scope);
        node.Name = scope.Value(element.Attribute("name")) ?? node.Name;
        ReadChildren(element, node, scope);
        return node;
    }

    /// <summary>Reads an element that stands for a component or an empty object.</summary>
    private TemplateNode ReadOwn(XElement element, Scope scope)
    {
        var name = element.Name.LocalName;
        var type = Elements.Find(name);
        TemplateNode node;
        if (type is not null || name is "Node" or "Object")
        {
            node = new TemplateNode("", name, type, type is null ? name == "Node" : !Elements.HasPlainTransform(type));
        }
        else
        {
            Report(scope, element, $"there is no element {name}");
            node = MakePlaceholder("", name);
        }

        if (StyleSheet.Current.Has(name))
            StyleSheet.Current.Apply(name, node.Settings);

        ReadSettings(element, node, scope, _ => true);
        return node;
    }

    /// <summary>Reads an element that stands for another template, with its attributes as changes.</summary>
    private TemplateNode ReadIncluded(XElement element, Scope scope)
    {
        var isInclude = element.Name.LocalName == "Include";
        var path = isInclude ? element.Attribute("from")?.Value ?? "" : c_controlFolder + element.Name.LocalName;
        if (scope.IsInside(path) || Assets.Load<TemplateFile>(path) is not { } file)
        {
            Report(scope, element, scope.IsInside(path) ? $"{path} includes itself" : $"there is no template {path}");
            return MakePlaceholder("", element.Name.LocalName);
        }

        var inner = new Scope(path, scope, element);
        var node = ReadElement(file.Root, inner);
        node.Name = node.Name.Length == 0 ? file.Name : node.Name;
        ReadSettings(element, node, scope, a => !inner.UsedAttributes.Contains(a) && !(isInclude && a == "from"));
        return node;
    }

    /// <summary>Reads the attributes of an element, which override those of its styles.</summary>
    private void ReadSettings(XElement element, TemplateNode node, Scope scope, Predicate<string> isMeant)
    {
        if (scope.Value(element.Attribute("style")) is { } styles && StyleSheet.Current.Apply(styles, node.Settings) is { } missing)
            Report(scope, element, $"there is no style {missing}, or it builds on itself");

        foreach (var attribute in element.Attributes())
        {
            var name = attribute.Name.LocalName;
            if (name is not ("name" or "style") && isMeant(name) && scope.Value(attribute) is { } value)
                node.Settings[name] = new TemplateSetting(value, scope.File, TemplateFile.LineOf(attribute));
        }
    }

    private void ReadChildren(XElement element, TemplateNode node, Scope scope)
    {
        foreach (var child in element.Elements())
        {
            if (child.Name.LocalName == "Part")
                ChangePart(child, node, scope);
            else
                Place(ReadElement(child, scope), node, child, scope);
        }
    }

    /// <summary>Applies an element to the part of an included template that it names.</summary>
    private void ChangePart(XElement element, TemplateNode owner, Scope scope)
    {
        var path = element.Attribute("name")?.Value ?? "";
        if (owner.Find(path) is not { } part)
        {
            Report(scope, element, $"{owner.Element} has no part {path}");
            return;
        }

        ReadSettings(element, part, scope, _ => true);
        ReadChildren(element, part, scope);
    }

    /// <summary>Adds a node below its parent. A name with slashes is a path: missing nodes on it are created, and fill their parent.</summary>
    private void Place(TemplateNode node, TemplateNode parent, XElement element, Scope scope)
    {
        var names = node.Name.Split('/');
        foreach (var name in names[..^1])
        {
            var next = parent.Children.Find(c => c.Name == name);
            if (next is null)
                parent.Children.Add(next = new TemplateNode(name, "Node", null, node.IsRect));

            parent = next;
        }

        node.Name = names[^1].Length == 0 ? node.Element : names[^1];
        if (element.Attribute("name") is not null && parent.Children.Exists(c => c.Name == node.Name))
            Report(scope, element, $"there is a {node.Name} before this one, and only the first is ever found");

        parent.Children.Add(node);
    }

    private static TemplateNode MakePlaceholder(string name, string element) => new(name, element, typeof(Image), isRect: true)
    {
        Settings = { ["sprite"] = new TemplateSetting(Sprites.Missing.Name, "", 0) },
    };

    /// <summary>Whether an element's name means the file of a control. Inside that file it means the component of that name.</summary>
    private static bool IsControl(string name, Scope scope) =>
        !scope.IsInside(c_controlFolder + name) && Assets.Load<TemplateFile>(c_controlFolder + name) is not null;

    private void Report(Scope scope, XObject at, string message) =>
        m_problems.Add(new TemplateProblem(scope.File, TemplateFile.LineOf(at), message));

    /// <summary>The file being read, and the element that included it, whose attributes are the values for "$name" in the file.</summary>
    private sealed class Scope(string file, Scope? outer, XElement? includedBy)
    {
        public string File { get; } = file;

        /// <summary>Names of the attributes of the including element that the file has used.</summary>
        public HashSet<string> UsedAttributes { get; } = [];

        public bool IsInside(string path) => File == path || (outer is not null && outer.IsInside(path));

        /// <returns>Null when the attribute is missing, or refers to one that wasn't given.</returns>
        public string? Value(XAttribute? attribute)
        {
            var value = attribute?.Value;
            if (value is not ['$', var first, ..] || !char.IsLetter(first))
                return value;

            var asked = value[1..];
            UsedAttributes.Add(asked);
            return outer?.Value(includedBy!.Attribute(asked));
        }
    }
}
