using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Generators;

/// <summary>An error in a declaration. It holds plain values, so that no compilation stays in memory.</summary>
public sealed record Fault(string Message, string File, TextSpan Span, LinePositionSpan Lines)
{
    private static readonly DiagnosticDescriptor s_rule = new(
        "DECL001", "Wrong declaration", "{0}", "Declarations", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public static Fault At(Location location, string message) =>
        new(message, location.SourceTree?.FilePath ?? "", location.SourceSpan, location.GetLineSpan().Span);

    public Diagnostic ToDiagnostic() => Diagnostic.Create(s_rule, Location.Create(File, Span, Lines), Message);
}
