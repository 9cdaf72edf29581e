/*
 * Silences CS8618 and CS0649 in classes that are named UIBase or inherit from one. The compiler
 * passes in the diagnostics with the supported ids, and ReportSuppressions answers those that
 * IsInWindow accepts.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Generators.Windows;

/// <summary>
/// Suppresses warnings about unassigned fields in windows and widgets. Their hooks set the fields before they are read, which the
/// compiler can't see.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class BoundFieldSuppressor : DiagnosticSuppressor
{
    private const string c_owner = "UIBase", c_why = "The hooks fill it before it is read.";

    private static readonly SuppressionDescriptor s_notNull = new("WINDOW01", "CS8618", c_why), s_assigned = new("WINDOW02", "CS0649", c_why);

    public override ImmutableArray<SuppressionDescriptor> SupportedSuppressions { get; } = ImmutableArray.Create(s_notNull, s_assigned);

    public override void ReportSuppressions(SuppressionAnalysisContext context)
    {
        foreach (var diagnostic in context.ReportedDiagnostics)
        {
            if (!IsInWindow(context, diagnostic))
                continue;

            // The last branch stands for CS0649 without a test, so a third descriptor would need
            // its own case here.
            context.ReportSuppression(Suppression.Create(diagnostic.Id == s_notNull.SuppressedDiagnosticId ? s_notNull : s_assigned, diagnostic));
        }
    }

    private static bool IsInWindow(SuppressionAnalysisContext context, Diagnostic diagnostic)
    {
        if (diagnostic.Location.SourceTree is not { } tree)
            return false;

        var at = context.GetSemanticModel(tree).GetEnclosingSymbol(diagnostic.Location.SourceSpan.Start, context.CancellationToken);
        // The enclosing symbol is the class itself or a member such as a constructor, hence the
        // ContainingType. Only base types are followed: a class nested in a window isn't covered
        // unless it inherits from UIBase too.
        for (var type = at as INamedTypeSymbol ?? at?.ContainingType; type is not null; type = type.BaseType)
        {
            if (type.Name == c_owner)
                return true;
        }

        return false;
    }
}
