using Microsoft.CodeAnalysis;

namespace Generators.Records;

/// <summary>Properties of records and their fields' types, as the wire format needs them.</summary>
internal static class RecordTypes
{
    public static bool IsRecordAttribute(INamedTypeSymbol? attribute) => attribute?.Name is "MessageAttribute" or "RecordAttribute" or "UnionAttribute";

    public static bool IsUnion(ITypeSymbol type) => type.HasAttribute("UnionAttribute");

    /// <summary>The fields that are sent: the public ones. Includes those behind public properties, so that the reader can refuse them.</summary>
    public static IEnumerable<IFieldSymbol> Fields(ITypeSymbol type) => type.GetMembers().OfType<IFieldSymbol>()
        .Where(field => field is { IsStatic: false } && (field.AssociatedSymbol ?? field).DeclaredAccessibility == Accessibility.Public);

    public static FieldKind? KindOf(ITypeSymbol type) => type.SpecialType switch
    {
        SpecialType.System_String => FieldKind.Text,
        SpecialType.System_Single => FieldKind.Number,
        _ when IsInteger(type) || IsWrappedNumber(type) => FieldKind.Number,
        _ when type.TypeKind != TypeKind.Class => null,
        _ when IsUnion(type) => FieldKind.Union,
        _ when type.GetAttributes().Any(a => IsRecordAttribute(a.AttributeClass)) => FieldKind.Record,
        _ => null,
    };

    public static bool IsInteger(ITypeSymbol type) => type.SpecialType is SpecialType.System_Byte or SpecialType.System_UInt16
        or SpecialType.System_UInt32 or SpecialType.System_UInt64 || IsSigned(type);

    public static bool IsSigned(ITypeSymbol type) =>
        type.SpecialType is SpecialType.System_Int16 or SpecialType.System_Int32 or SpecialType.System_Int64;

    /// <summary>Whether the type is a struct with a single integer, which is sent as that integer.</summary>
    public static bool IsWrappedNumber(ITypeSymbol type) => type is { TypeKind: TypeKind.Struct, SpecialType: SpecialType.None }
        && type.GetMembers().OfType<IFieldSymbol>().Where(field => !field.IsStatic).ToList() is { Count: 1 } fields
        && IsInteger(fields[0].Type);

    /// <summary>Whether <c>create</c> does anything: the record or one inside it has a default value or a union.</summary>
    public static bool NeedsCreate(ITypeSymbol type) => Any(type, field => field.HasAttribute("DefaultAttribute") || IsUnion(field.Type), 0);

    /// <summary>Whether the type, which is a record or a union, has a <c>CopyTo</c>.</summary>
    public static bool HasCopyTo(ITypeSymbol type) => type.GetAttributes()
        .Any(a => IsRecordAttribute(a.AttributeClass) && a.NamedArguments.Any(n => n is { Key: "Copy", Value.Value: true }));

    public static bool Contains(ITypeSymbol type, ITypeSymbol wanted) =>
        Any(type, field => SymbolEqualityComparer.Default.Equals(GetElementType(field), wanted), 0);

    /// <summary>The interface of an assembly's records that aren't messages.</summary>
    public static string GetPlainInterface(IAssemblySymbol assembly)
    {
        var type = assembly.FindAttribute("RecordInterfaceAttribute")?.ConstructorArguments[0].Value as ITypeSymbol;
        return type?.GetFullName() ?? "global::ProtoBase.BProtoBaseStruct";
    }

    private static bool Any(ITypeSymbol type, Func<IFieldSymbol, bool> test, int depth)
    {
        const int deepest = 16; // Only records that hold themselves go deeper.
        if (depth > deepest || type.SpecialType != SpecialType.None || KindOf(type) != FieldKind.Record)
            return false;

        foreach (var field in Fields(type))
        {
            if (test(field) || Any(GetElementType(field), test, depth + 1))
                return true;
        }

        return false;
    }

    public static bool IsList(ITypeSymbol type) => type is INamedTypeSymbol { Name: "List", TypeArguments.Length: 1 };

    /// <summary>The type of an array's or a list's entries, and of any other field its own.</summary>
    public static ITypeSymbol GetElementType(IFieldSymbol field) =>
        (field.Type as IArrayTypeSymbol)?.ElementType ?? (IsList(field.Type) ? ((INamedTypeSymbol)field.Type).TypeArguments[0] : field.Type);
}
