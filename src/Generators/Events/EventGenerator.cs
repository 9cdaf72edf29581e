/*
 * Sends interfaces marked with `DEventInterfaceAttribute` through `EventReader` and splits each
 * result into a model and its faults. `EventWriter` turns every model into a source of its own and
 * all models together into one registration, while the faults end as diagnostics. Because of the
 * split, a fault that only moves doesn't cause code to be written again.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Events;

/// <summary>Generates the event ids, the sender class and the registration of each event interface.</summary>
[Generator]
public sealed class EventGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var read = context.SyntaxProvider.ForAttributeWithMetadataName(
            "Q9Game.DEventInterfaceAttribute", static (node, _) => node is InterfaceDeclarationSyntax, EventReader.Read);
        var interfaces = read.Select(static (r, _) => r.Interface);

        context.RegisterSourceOutput(interfaces, static (output, events) =>
            output.AddSource(CodeText.FileName(events.Namespace, events.Name), EventWriter.WriteInterface(events)));
        context.RegisterSourceOutput(interfaces.Collect(), static (output, all) =>
        {
            if (!all.IsEmpty)
                output.AddSource("RegisterEventInterface.g.cs", EventWriter.WriteRegistration(all));
        });
        context.RegisterSourceOutput(
            read.SelectMany(static (r, _) => r.Faults), static (output, fault) => output.ReportDiagnostic(fault.ToDiagnostic()));
    }
}
