/*
 * Checks one marked class and turns it into the `RecordModel` from which the writers work. The
 * static `Read` picks the one part of a partial class that counts and creates a reader for it,
 * whose fields hold the state of this single run. Fields are read in the order they are declared,
 * by `ReadAlternative` in a union and by `ReadField` otherwise, because a control field must come
 * before the field it controls. A faulty field is reported and dropped, and reading goes on, so
 * that one run shows the faults of all fields.
 */
using Microsoft.CodeAnalysis;

namespace Generators.Records;

/// <summary>Reads the declaration of a record or union and reports its errors.</summary>
internal sealed class RecordReader
{
    private readonly INamedTypeSymbol m_type;
    private readonly List<Fault> m_faults = [];
    /// <summary>
    /// Fields already passed, by name. A field is entered only after it has been read, so it can't
    /// be its own control.
    /// </summary>
    private readonly Dictionary<string, IFieldSymbol> m_earlier = [];
    /// <summary>
    /// Names that `[Count]` marks have taken, whether of control fields or of the properties
    /// generated for lists.
    /// </summary>
    private readonly HashSet<string> m_usedCounts = [];

    private RecordReader(INamedTypeSymbol type) => m_type = type;

    public static Declaration Read(GeneratorAttributeSyntaxContext context, CancellationToken cancel)
    {
        var type = (INamedTypeSymbol)context.TargetSymbol;
        // Several parts of a partial class can carry a mark, and each leads here with the same
        // symbol. Only the part with the first mark yields the record; the others yield a fault.
        var first = type.GetAttributes().First(a => RecordTypes.IsRecordAttribute(a.AttributeClass)).ApplicationSyntaxReference!;
        // The file alone doesn't decide, because two parts can be in the same file; the span tells
        // them apart.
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
        if (RecordTypes.Contains(m_type, m_type))
            AddFault(m_type, $"{m_type.Name} holds itself and would have no end");

        var fields = new List<FieldModel>();
        foreach (var field in RecordTypes.Fields(m_type))
        {
            // An auto-property appears here as its backing field. The fault names the property, as
            // the field's own name isn't in the source.
            var model = field.AssociatedSymbol is { } property
                ? AddFault(property, $"{property.Name} must be a field, because properties aren't sent")
                : isUnion ? ReadAlternative(field) : ReadField(field);
            // Faulty fields are entered too, so that a later field which names one as its control
            // doesn't get a second, misleading fault.
            m_earlier[field.Name] = field;
            if (model is null)
                continue;

            fields.Add(model);
            if (RecordTypes.HasCopyTo(m_type))
                CheckCopy(field, model);
        }

        var isMessage = m_type.HasAttribute("MessageAttribute");
        // A null interface is how `CopyWriter` recognises a union, so no other record may get null
        // here.
        var record = new RecordModel(
            m_type.GetNamespace(),
            m_type.Name,
            isUnion ? null : isMessage ? "global::ProtoBase.ProtoBaseMessage" : RecordTypes.GetPlainInterface(m_type.ContainingAssembly),
            isUnion || isMessage || RecordTypes.NeedsCreate(m_type),
            RecordTypes.HasCopyTo(m_type),
            new(fields));
        // The model is returned even if there are faults, so that code which uses the generated
        // members doesn't fail as well.
        return new(record, new(m_faults));
    }

    private FieldModel? ReadAlternative(IFieldSymbol field)
    {
        if (field.FindAttribute("CaseAttribute") is not { } mark)
            return AddFault(field, $"{field.Name} needs [Case]: the selector value that chooses it");

        // The compiler already reports an unknown type, so a fault here would only repeat that.
        if (field.Type.TypeKind == TypeKind.Error)
            return null;

        if (RecordTypes.KindOf(field.Type) != FieldKind.Record)
            return AddFault(field, $"{field.Name} must be a record");

        var select = mark.GetInt(0);
        // If two alternatives have `[Case(3)]`, only the second is reported, as it alone finds the
        // other among the earlier ones.
        if (m_earlier.Values.Any(other => other.FindAttribute("CaseAttribute")?.GetInt(0) == select))
            return AddFault(field, $"{field.Name} has the same [Case] as an earlier one");

        return new(field.Name, FieldKind.Record, FieldShape.Single, field.Type.GetFullName())
        {
            Case = select,
            NeedsCreate = RecordTypes.NeedsCreate(field.Type),
        };
    }

    private FieldModel? ReadField(IFieldSymbol field)
    {
        // For `int[]` this is `int`, and `hasEntries` is true; kind and type in the model are then
        // those of one entry.
        var type = RecordTypes.GetElementType(field);
        var hasEntries = field.Type is IArrayTypeSymbol || RecordTypes.IsList(field.Type);
        if (type.TypeKind == TypeKind.Error)
            return null;

        if (RecordTypes.KindOf(type) is not { } kind)
            return AddFault(field, $"{field.Name}: {type.ToDisplayString()} can't go on the wire");

        // Starts as a single value; the steps below refine it by copying. The default stays null
        // unless the attribute holds a `long`.
        var model = new FieldModel(field.Name, kind, FieldShape.Single, type.GetFullName())
        {
            NeedsCreate = RecordTypes.NeedsCreate(type),
            Default = field.FindAttribute("DefaultAttribute")?.ConstructorArguments[0].Value as long?,
        };

        // Misplaced marks are refused before any mark sets a shape, or the code below would
        // silently ignore them: `[Count]` on a single number, for example, is never looked at
        // again.
        if (field.GetAttributes().FirstOrDefault(mark => !Fits(mark, kind, hasEntries)) is { } odd)
            return AddFault(field, $"{field.Name}: [{NameOf(odd)}] means nothing here");

        if (kind == FieldKind.Text)
        {
            if (field.FindAttribute("TextAttribute") is not { } text)
                return AddFault(field, $"{field.Name} needs [Text] with its limit");

            model = model with { MaxBytes = text.GetInt(0) };
        }

        if (hasEntries)
            return ReadEntries(field, model);

        if (kind == FieldKind.Union)
            return ReadControl(field, "SelectAttribute", model);

        // A record without `[Present]` stays `Single` and has no control field.
        return field.HasAttribute("PresentAttribute") ? ReadControl(field, "PresentAttribute", model with { Shape = FieldShape.Optional }) : model;
    }

    /// <summary>
    /// Marks with other names pass, so unrelated attributes are allowed. `Case` never fits, because
    /// alternatives of unions don't come through here.
    /// </summary>
    private static bool Fits(AttributeData mark, FieldKind kind, bool hasEntries) => NameOf(mark) switch
    {
        "Text" => kind == FieldKind.Text,
        "Count" or "Fixed" => hasEntries,
        "Select" => kind == FieldKind.Union,
        "Present" => kind == FieldKind.Record && !hasEntries,
        "Default" => kind == FieldKind.Number && !hasEntries,
        "Case" => false,
        _ => true,
    };

    private static string NameOf(AttributeData mark) => mark.AttributeClass!.Name.Replace("Attribute", "");

    /// <summary>Reads how many entries an array or a list has.</summary>
    private FieldModel? ReadEntries(IFieldSymbol field, FieldModel model)
    {
        // The model has room for one `Control`. Counted entries need it for their count, which
        // leaves none for a selector.
        if (model.Kind == FieldKind.Union)
            return AddFault(field, $"{field.Name}: neither an array nor a list can hold unions");

        var isList = RecordTypes.IsList(field.Type);
        var count = field.FindAttribute("CountAttribute");
        var fixedSize = field.FindAttribute("FixedAttribute");
        // Null for the plain `[Count]` of an array; only the generic form names a type.
        var countType = count?.AttributeClass!.TypeArguments.FirstOrDefault();
        if (isList && (fixedSize is not null || countType is null || !RecordTypes.IsInteger(countType)))
            return AddFault(field, $"{field.Name}: a list needs [Count<int>], or with another type for its count");

        // The comparison is true if both marks are there or neither is.
        if (!isList && (countType is not null || (count is null) == (fixedSize is null)))
            return AddFault(field, $"{field.Name}: an array needs either [Count] or [Fixed]");

        // The checks above leave exactly one of the two marks. `[Fixed(2)]` has its size at
        // position 0, while `[Count]` has a name there and the size at position 1.
        model = model with { Size = (count ?? fixedSize)!.GetInt(count is null ? 0 : 1) };
        if (model.Size < 1)
            return AddFault(field, $"{field.Name} needs at least one slot");

        if (count is null)
            return model with { Shape = FieldShape.Fixed };

        // Two arrays with one count couldn't differ in length, and two lists would have the same
        // property generated twice.
        if (!m_usedCounts.Add(count.GetText(0)))
            return AddFault(field, $"{field.Name}: {count.GetText(0)} counts another array already");

        // An array's count is a declared field that must be looked up. A list's count is a
        // generated property, so its name is taken as it stands.
        if (countType is null)
            return ReadControl(field, "CountAttribute", model with { Shape = FieldShape.Counted });

        return model with
        {
            Shape = FieldShape.List,
            Control = count.GetText(0),
            ControlSigned = RecordTypes.IsSigned(countType),
            CountType = countType.GetFullName(),
        };
    }

    private FieldModel? ReadControl(IFieldSymbol field, string attribute, FieldModel model)
    {
        if (field.FindAttribute(attribute) is not { } mark)
            return AddFault(field, $"{field.Name} needs [{attribute.Replace("Attribute", "")}]");

        var name = mark.GetText(0);
        // Values are read in order, so a count of 3 must be known before the three entries arrive.
        if (!m_earlier.TryGetValue(name, out var control))
            return AddFault(field, $"{field.Name}: {name} must be a field declared before it");

        // A flag must be a `byte`, while counts and selectors can be any integer type.
        var fits = model.Shape == FieldShape.Optional ? control.Type.SpecialType == SpecialType.System_Byte : RecordTypes.IsInteger(control.Type);
        if (!fits)
            return AddFault(field, $"{field.Name}: {name} is a {control.Type.ToDisplayString()}, which can't say this");

        return model with { Control = name, ControlSigned = RecordTypes.IsSigned(control.Type) };
    }

    private void CheckCopy(IFieldSymbol field, FieldModel model)
    {
        // `CopyWriter` would run to a list's `Size`, which is its maximum and not its present
        // length, and so index past the end.
        if (model.Shape == FieldShape.List)
            AddFault(field, $"{field.Name}: a record with Copy = true can't hold lists");
        else if (model.Kind is FieldKind.Record or FieldKind.Union && !RecordTypes.HasCopyTo(RecordTypes.GetElementType(field)))
            AddFault(field, $"{field.Name} is copied, so its type needs Copy = true");
    }

    /// <summary>
    /// The result is null in each case, so that callers can report a fault and drop the field in
    /// one statement. `CheckCopy` ignores it, and its field stays in the model.
    /// </summary>
    private FieldModel? AddFault(ISymbol at, string message)
    {
        m_faults.Add(Fault.At(at.Locations[0], message));
        return null;
    }
}
