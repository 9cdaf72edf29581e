using Microsoft.CodeAnalysis;

namespace Generators;

internal static class Symbols
{
    public static AttributeData? Find(this ISymbol symbol, string attribute)
    {
        foreach (var data in symbol.GetAttributes())
        {
            if (data.AttributeClass?.Name == attribute) return data;
        }

        return null;
    }

    public static bool Has(this ISymbol symbol, string attribute) => symbol.Find(attribute) != null;

    /// <summary>An argument of an attribute; 0 or "" where it is wrong, which the compiler reports itself.</summary>
    public static int Int(this AttributeData data, int index) => Argument(data, index) as int? ?? 0;

    /// <inheritdoc cref="Int"/>
    public static string Text(this AttributeData data, int index) => Argument(data, index) as string ?? "";

    /// <summary>The name of the symbol's namespace; "" for none.</summary>
    public static string Namespace(this ISymbol symbol) =>
        symbol.ContainingNamespace.IsGlobalNamespace ? "" : symbol.ContainingNamespace.ToDisplayString();

    /// <summary>The type's name as it can stand anywhere in code.</summary>
    public static string Written(this ITypeSymbol type) => type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);

    private static object? Argument(AttributeData data, int index) =>
        index < data.ConstructorArguments.Length ? data.ConstructorArguments[index].Value : null;
}
