using Microsoft.CodeAnalysis;

namespace Generators.Records;

/// <summary>A message's command number, and its property and type in the package union.</summary>
public sealed record MessageModel(int Command, string Member, string Type)
{
    /// <summary>Reads a message. Place is its position in the source, for the error if another message has the same command.</summary>
    public static (MessageModel Message, Fault Place) Read(GeneratorAttributeSyntaxContext context, CancellationToken cancel)
    {
        var type = (ITypeSymbol)context.TargetSymbol;
        var mark = context.Attributes[0];
        var member = mark.NamedArguments.FirstOrDefault(a => a.Key == "Member").Value.Value as string;
        member ??= type.Name.StartsWith("CS") ? type.Name.Substring(2) : type.Name;
        return (new(mark.GetInt(0), member, type.GetFullName()), Fault.At(type.Locations[0], ""));
    }
}
