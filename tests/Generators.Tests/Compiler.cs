/*
 * Runs a source generator over small C# texts in memory and reports what the compiler and the
 * generator say about them. Errors compiles the texts, lets the generator add its code and turns
 * the diagnostics into short strings for the tests to compare.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using ProtoBase;

namespace Generators.Tests;

internal static class Compiler
{
    /// <summary>
    /// Takes the core assemblies from the running platform and adds the one with PbError, so that
    /// the texts can use the attributes of ProtoBase.
    /// </summary>
    private static readonly MetadataReference[] s_references =
    [
        .. ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Where(path => Path.GetFileName(path) is "System.Runtime.dll" or "System.Private.CoreLib.dll" or "System.Memory.dll")
            .Append(typeof(PbError).Assembly.Location)
            .Select(path => MetadataReference.CreateFromFile(path)),
    ];

    public static CSharpCompilation Compile(params string[] files) => CSharpCompilation.Create(
        "Declarations", files.Select((text, i) => Parse(text, i)), s_references, new(OutputKind.DynamicallyLinkedLibrary));

    /// <summary>
    /// The path is the text's index, such as "0.cs", and appears in messages that name another
    /// file.
    /// </summary>
    public static SyntaxTree Parse(string text, int file = 0) => CSharpSyntaxTree.ParseText(text, path: $"{file}.cs");

    /// <summary>Returns all errors and warnings of the declarations and of the generated code, as "line: message".</summary>
    public static string[] Errors(IIncrementalGenerator generator, params string[] files)
    {
        CSharpGeneratorDriver.Create(generator).RunGeneratorsAndUpdateCompilation(Compile(files), out var all, out var own);
        return [.. all.GetDiagnostics().Concat(own).Where(d => d.Severity >= DiagnosticSeverity.Warning).Select(Describe)];
    }

    /// <summary>
    /// Roslyn counts lines from 0, the tests from 1.
    /// </summary>
    private static string Describe(Diagnostic error) => $"{error.Location.GetLineSpan().StartLinePosition.Line + 1}: {error.GetMessage()}";
}
