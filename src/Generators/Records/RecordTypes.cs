using Microsoft.CodeAnalysis;

namespace Generators.Records;

/// <summary>What the types of records are on the wire.</summary>
internal static class RecordTypes
{
    public static bool IsMark(INamedTypeSymbol? attribute) => attribute?.Name is "MessageAttribute" or "RecordAttribute" or "UnionAttribute";

    public static bool IsUnion(ITypeSymbol type) => type.Has("UnionAttribute");

    /// <summary>A record's public fields are what goes on the wire; others are its own business.</summary>
    public static IEnumerable<IFieldSymbol> Fields(ITypeSymbol type) => type.GetMembers().OfType<IFieldSymbol>()
        .Where(field => field is { IsStatic: false } && (field.AssociatedSymbol ?? field).DeclaredAccessibility == Accessibility.Public);

    public static FieldKind? KindOf(ITypeSymbol type) => type.SpecialType switch
    {
        SpecialType.System_String => FieldKind.Text,
        SpecialType.System_Single => FieldKind.Number,
        _ when IsInteger(type) || IsWrappedNumber(type) => FieldKind.Number,
        _ when type.TypeKind != TypeKind.Class => null,
        _ when IsUnion(type) => FieldKind.Union,
        _ when type.GetAttributes().Any(a => IsMark(a.AttributeClass)) => FieldKind.Record,
        _ => null,
    };

    public static bool IsInteger(ITypeSymbol type) => type.SpecialType is SpecialType.System_Byte or SpecialType.System_UInt16
        or SpecialType.System_UInt32 or SpecialType.System_UInt64 || IsSigned(type);

    public static bool IsSigned(ITypeSymbol type) =>
        type.SpecialType is SpecialType.System_Int16 or SpecialType.System_Int32 or SpecialType.System_Int64;

    /// <summary>A struct around a single number travels as that number.</summary>
    public static bool IsWrappedNumber(ITypeSymbol type) => type is { TypeKind: TypeKind.Struct, SpecialType: SpecialType.None }
        && type.GetMembers().OfType<IFieldSymbol>().Where(field => !field.IsStatic).ToList() is { Count: 1 } fields
        && IsInteger(fields[0].Type);

    /// <summary>Whether <c>create</c> does anything: a default value to set or a union to fill, here or further inside.</summary>
    public static bool Prepares(ITypeSymbol type) => Any(type, field => field.Has("DefaultAttribute") || IsUnion(field.Type), 0);

    /// <summary>Whether the type, which is a record or a union, has a <c>CopyTo</c>.</summary>
    public static bool Copies(ITypeSymbol type) => type.GetAttributes()
        .Any(a => IsMark(a.AttributeClass) && a.NamedArguments.Any(n => n is { Key: "Copy", Value.Value: true }));

    public static bool Holds(ITypeSymbol type, ITypeSymbol wanted) =>
        Any(type, field => SymbolEqualityComparer.Default.Equals(Inner(field), wanted), 0);

    /// <summary>What an assembly's records implement when they are no messages.</summary>
    public static string PlainInterface(IAssemblySymbol assembly) =>
        (assembly.Find("RecordInterfaceAttribute")?.ConstructorArguments[0].Value as ITypeSymbol)?.Written() ?? "global::ProtoBase.BProtoBaseStruct";

    private static bool Any(ITypeSymbol type, Func<IFieldSymbol, bool> test, int depth)
    {
        const int deepest = 16; // Only records that hold themselves go deeper.
        if (depth > deepest || type.SpecialType != SpecialType.None || KindOf(type) != FieldKind.Record) return false;

        foreach (var field in Fields(type))
        {
            if (test(field) || Any(Inner(field), test, depth + 1)) return true;
        }

        return false;
    }

    public static ITypeSymbol Inner(IFieldSymbol field) => (field.Type as IArrayTypeSymbol)?.ElementType ?? field.Type;
}
