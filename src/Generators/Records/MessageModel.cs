using Microsoft.CodeAnalysis;

namespace Generators.Records;

/// <summary>A message as the package union knows it.</summary>
public sealed record MessageModel(int Command, string Member, string Type)
{
    /// <summary>Reads a message, and where it stands in case another one claims the same command.</summary>
    public static (MessageModel Message, Fault Place) Read(GeneratorAttributeSyntaxContext context, CancellationToken cancel)
    {
        var type = (ITypeSymbol)context.TargetSymbol;
        var mark = context.Attributes[0];
        var member = mark.NamedArguments.FirstOrDefault(a => a.Key == "Member").Value.Value as string;
        member ??= type.Name.StartsWith("CS") ? type.Name.Substring(2) : type.Name;
        return (new(mark.Int(0), member, type.Written()), Fault.At(type.Locations[0], ""));
    }
}
