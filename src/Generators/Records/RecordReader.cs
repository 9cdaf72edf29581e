using Microsoft.CodeAnalysis;

namespace Generators.Records;

/// <summary>Reads a declared record or union, and finds what is wrong with it.</summary>
internal sealed class RecordReader
{
    private readonly INamedTypeSymbol m_type;
    private readonly List<Fault> m_faults = [];
    private readonly Dictionary<string, IFieldSymbol> m_earlier = [];
    private readonly HashSet<string> m_usedCounts = [];

    private RecordReader(INamedTypeSymbol type) => m_type = type;

    public static Declaration Read(GeneratorAttributeSyntaxContext context, CancellationToken cancel)
    {
        var type = (INamedTypeSymbol)context.TargetSymbol;
        var first = type.GetAttributes().First(a => RecordTypes.IsMark(a.AttributeClass)).ApplicationSyntaxReference!;
        if (first.SyntaxTree != context.TargetNode.SyntaxTree || !context.TargetNode.Span.Contains(first.Span))
        {
            var place = context.TargetSymbol.Locations.First(l => l.SourceTree == context.TargetNode.SyntaxTree);
            return new(null, new([Fault.At(place, $"{type.Name} is declared twice, also in {Path.GetFileName(first.SyntaxTree.FilePath)}")]));
        }

        return new RecordReader(type).Read();
    }

    private Declaration Read()
    {
        var isUnion = RecordTypes.IsUnion(m_type);
        if (RecordTypes.Holds(m_type, m_type)) Complain(m_type, $"{m_type.Name} holds itself and would have no end");

        var fields = new List<FieldModel>();
        foreach (var field in RecordTypes.Fields(m_type))
        {
            var model = isUnion ? ReadAlternative(field) : ReadField(field);
            if (model != null) fields.Add(model);
            m_earlier[field.Name] = field;
            if (model is { Kind: FieldKind.Record or FieldKind.Union }) CheckCopy(field);
        }

        var isMessage = m_type.Has("MessageAttribute");
        var record = new RecordModel(
            m_type.Namespace(),
            m_type.Name,
            isUnion ? null : isMessage ? "global::ProtoBase.ProtoBaseMessage" : RecordTypes.PlainInterface(m_type.ContainingAssembly),
            isUnion || isMessage || RecordTypes.Prepares(m_type),
            RecordTypes.Copies(m_type),
            new(fields));
        return new(record, new(m_faults));
    }

    private FieldModel? ReadAlternative(IFieldSymbol field)
    {
        if (field.Find("CaseAttribute") is not { } mark) return Complain(field, $"{field.Name} needs [Case]: the selector value that chooses it");
        if (field.Type.TypeKind == TypeKind.Error) return null;
        if (RecordTypes.KindOf(field.Type) != FieldKind.Record) return Complain(field, $"{field.Name} must be a record");

        var select = mark.Int(0);
        if (m_earlier.Values.Any(other => other.Find("CaseAttribute")?.Int(0) == select))
        {
            return Complain(field, $"{field.Name} has the same [Case] as an earlier one");
        }

        return new(field.Name, FieldKind.Record, FieldShape.Single, field.Type.Written())
        {
            Case = select,
            Prepared = RecordTypes.Prepares(field.Type),
        };
    }

    private FieldModel? ReadField(IFieldSymbol field)
    {
        var array = field.Type as IArrayTypeSymbol;
        var type = array?.ElementType ?? field.Type;
        if (type.TypeKind == TypeKind.Error) return null;
        if (RecordTypes.KindOf(type) is not { } kind) return Complain(field, $"{field.Name}: {type.ToDisplayString()} can't go on the wire");

        var model = new FieldModel((field.AssociatedSymbol ?? field).Name, kind, FieldShape.Single, type.Written())
        {
            IsProperty = field.AssociatedSymbol != null,
            Prepared = RecordTypes.Prepares(type),
            Default = field.Find("DefaultAttribute")?.ConstructorArguments[0].Value as long?,
        };

        if (field.GetAttributes().FirstOrDefault(mark => !Fits(mark, kind, array != null)) is { } odd)
        {
            return Complain(field, $"{field.Name}: [{NameOf(odd)}] means nothing here");
        }

        if (kind == FieldKind.Text)
        {
            if (field.Find("TextAttribute") is not { } text) return Complain(field, $"{field.Name} needs [Text] with its limit");
            model = model with { Limit = text.Int(0) };
        }

        if (array != null) return ReadArray(field, model);
        if (kind == FieldKind.Union) return ReadControl(field, "SelectAttribute", model);
        return field.Has("PresentAttribute") ? ReadControl(field, "PresentAttribute", model with { Shape = FieldShape.Optional }) : model;
    }

    private static bool Fits(AttributeData mark, FieldKind kind, bool isArray) => NameOf(mark) switch
    {
        "Text" => kind == FieldKind.Text,
        "Count" or "Fixed" => isArray,
        "Select" => kind == FieldKind.Union,
        "Present" => kind == FieldKind.Record && !isArray,
        "Default" => kind == FieldKind.Number && !isArray,
        "Case" => false,
        _ => true,
    };

    private static string NameOf(AttributeData mark) => mark.AttributeClass!.Name.Replace("Attribute", "");

    private FieldModel? ReadArray(IFieldSymbol field, FieldModel model)
    {
        if (model.Kind == FieldKind.Union) return Complain(field, $"{field.Name}: an array can't hold unions");

        var count = field.Find("CountAttribute");
        var all = field.Find("FixedAttribute");
        if (count == null == (all == null)) return Complain(field, $"{field.Name}: an array needs either [Count] or [Fixed]");

        model = model with { Size = count?.Int(1) ?? all!.Int(0) };
        if (model.Size < 1) return Complain(field, $"{field.Name} needs at least one slot");
        if (count == null) return model with { Shape = FieldShape.Fixed };
        if (!m_usedCounts.Add(count.Text(0))) return Complain(field, $"{field.Name}: {count.Text(0)} counts another array already");
        return ReadControl(field, "CountAttribute", model with { Shape = FieldShape.Counted });
    }

    private FieldModel? ReadControl(IFieldSymbol field, string attribute, FieldModel model)
    {
        if (field.Find(attribute) is not { } mark) return Complain(field, $"{field.Name} needs [{attribute.Replace("Attribute", "")}]");

        var name = mark.Text(0);
        if (!m_earlier.TryGetValue(name, out var control)) return Complain(field, $"{field.Name}: {name} must be a field declared before it");

        var fits = model.Shape == FieldShape.Optional ? control.Type.SpecialType == SpecialType.System_Byte : RecordTypes.IsInteger(control.Type);
        if (!fits) return Complain(field, $"{field.Name}: {name} is a {control.Type.ToDisplayString()}, which can't say this");
        return model with { Control = name, ControlSigned = RecordTypes.IsSigned(control.Type) };
    }

    private void CheckCopy(IFieldSymbol field)
    {
        if (!RecordTypes.Copies(m_type) || RecordTypes.Copies(RecordTypes.Inner(field))) return;
        Complain(field, $"{field.Name} is copied, so its type needs Copy = true");
    }

    private FieldModel? Complain(ISymbol at, string message)
    {
        m_faults.Add(Fault.At(at.Locations[0], message));
        return null;
    }
}
