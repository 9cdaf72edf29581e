using Microsoft.CodeAnalysis;

namespace Generators;

/// <summary>Extensions that read attributes and names from the compiler's symbols.</summary>
internal static class Symbols
{
    public static AttributeData? FindAttribute(this ISymbol symbol, string attribute)
    {
        foreach (var data in symbol.GetAttributes())
        {
            if (data.AttributeClass?.Name == attribute)
                return data;
        }

        return null;
    }

    public static bool HasAttribute(this ISymbol symbol, string attribute) => symbol.FindAttribute(attribute) is not null;

    /// <summary>Returns an argument of an attribute; 0 or "" if it has the wrong type, which the compiler reports itself.</summary>
    public static int GetInt(this AttributeData data, int index) => Argument(data, index) as int? ?? 0;

    /// <inheritdoc cref="GetInt"/>
    public static string GetText(this AttributeData data, int index) => Argument(data, index) as string ?? "";

    /// <summary>The name of the symbol's namespace; "" for none.</summary>
    public static string GetNamespace(this ISymbol symbol) =>
        symbol.ContainingNamespace.IsGlobalNamespace ? "" : symbol.ContainingNamespace.ToDisplayString();

    /// <summary>The type's name with its namespace, valid anywhere in code.</summary>
    public static string GetFullName(this ITypeSymbol type) => type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);

    private static object? Argument(AttributeData data, int index) =>
        index < data.ConstructorArguments.Length ? data.ConstructorArguments[index].Value : null;
}
