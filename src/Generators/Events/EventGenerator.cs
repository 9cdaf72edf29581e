using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Events;

/// <summary>Writes what follows from an event interface: the ids of its events, its sender and its registration.</summary>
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
            if (!all.IsEmpty) output.AddSource("RegisterEventInterface.g.cs", EventWriter.WriteRegistration(all));
        });
        context.RegisterSourceOutput(
            read.SelectMany(static (r, _) => r.Faults), static (output, fault) => output.ReportDiagnostic(fault.ToDiagnostic()));
    }
}
