/*
 * Connects the declarations marked with attributes of `ProtoBase` to the writers. Each of the
 * three record attributes gets its own pipeline from `RecordReader` to `RecordWriter`. Messages
 * are read a second time as `MessageModel`, because the package union and the search for repeated
 * commands need all of them at once.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Records;

/// <summary>
/// Generates the code of each declared record in its own file, and the package union over all messages.
/// The steps pass plain values, so that an edit only generates the changed records again.
/// </summary>
[Generator]
public sealed class RecordGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        WriteRecords(context, "MessageAttribute");
        WriteRecords(context, "RecordAttribute");
        WriteRecords(context, "UnionAttribute");
        WriteMessageUnion(context);
    }

    private static void WriteRecords(IncrementalGeneratorInitializationContext context, string mark)
    {
        var declarations = Marked(context, mark, RecordReader.Read);
        context.RegisterSourceOutput(declarations.Select(static (d, _) => d.Record), static (output, record) =>
        {
            // The record is null for a repeated declaration. Only its fault is reported then,
            // since adding a second source under the same file name would throw.
            if (record != null)
                output.AddSource(CodeText.FileName(record.Namespace, record.Name), RecordWriter.Write(record));
        });
        context.RegisterSourceOutput(
            declarations.SelectMany(static (d, _) => d.Faults), static (output, fault) => output.ReportDiagnostic(fault.ToDiagnostic()));
    }

    private static void WriteMessageUnion(IncrementalGeneratorInitializationContext context)
    {
        var messages = Marked(context, "MessageAttribute", MessageModel.Read);
        var unions = Marked(context, "MessageUnionAttribute", static (c, _) => (c.TargetSymbol.GetNamespace(), c.TargetSymbol.Name));
        // Only the `Message` part is collected, without its place, so moving a message within its
        // file doesn't write the union again.
        context.RegisterSourceOutput(unions.Combine(messages.Select(static (m, _) => m.Message).Collect()), static (output, all) =>
        {
            var ((ns, name), entries) = all;
            output.AddSource(CodeText.FileName(ns, name), MessageUnionWriter.Write(ns, name, entries));
        });
        context.RegisterSourceOutput(messages.Collect(), ReportRepeats);
    }

    private static void ReportRepeats(SourceProductionContext output, ImmutableArray<(MessageModel Message, Fault Place)> messages)
    {
        // Commands become text so that both groupings have string keys and can be joined. If types
        // `A` and `B` both have command 2056, the group's key is "2056", and "A and B are all
        // message 2056" is reported at both. Two types that share command and member are reported
        // once for each.
        var repeats = messages.GroupBy(m => m.Message.Command.ToString()).Concat(messages.GroupBy(m => m.Message.Member)).Where(g => g.Count() > 1);
        foreach (var group in repeats)
        {
            var all = string.Join(" and ", group.Select(m => m.Message.Type));
            foreach (var (_, place) in group)
                output.ReportDiagnostic((place with { Message = $"{all} are all message {group.Key}" }).ToDiagnostic());
        }
    }

    /// <summary>
    /// The cheap syntax test runs before `read` gets a symbol. It lets only `class` declarations
    /// through, so a mark on a struct or a C# `record` yields nothing here.
    /// </summary>
    private static IncrementalValuesProvider<T> Marked<T>(
        IncrementalGeneratorInitializationContext context, string mark, Func<GeneratorAttributeSyntaxContext, CancellationToken, T> read) =>
        context.SyntaxProvider.ForAttributeWithMetadataName("ProtoBase." + mark, static (node, _) => node is ClassDeclarationSyntax, read);
}
