/*
 * Checks the RecordGenerator from two sides: what it reports for declarations that it can't turn
 * into code, and how little it redoes after an edit. The tests on errors compile short texts
 * through Compiler and compare line numbers and parts of messages. The test on edits runs a driver
 * itself, because it needs the recorded steps of two successive runs.
 */
using Generators.Records;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Generators.Tests;

public class RecordGeneratorTests
{
    private const string c_head = """
        using ProtoBase; using System.Collections.Generic;
        [Record] public partial class Point { public int x, y; }
        [Union] public partial class Shape { [Case(1)] public Point P; }

        """;

    [Theory]
    [InlineData("public string Name;", "limit")]
    [InlineData("[Text(8)] public int Id;", "[Text] means nothing")]
    [InlineData("public byte Has; [Fixed(2), Present(\"Has\")] public Point[] At;", "[Present] means nothing")]
    [InlineData("public int[] Ids;", "[Count] or [Fixed]")]
    [InlineData("public List<int> Ids;", "a list needs [Count<int>]")]
    [InlineData("public int Cnt; [Count(\"Cnt\", 4)] public List<int> Ids;", "a list needs [Count<int>]")]
    [InlineData("public int Id { get; set; }", "Id must be a field")]
    [InlineData("[Fixed(0)] public int[] Ids;", "slot")]
    [InlineData("[Fixed(2)] public int Id;", "[Fixed] means nothing")]
    [InlineData("[Count(\"Cnt\", 4)] public int[] Ids; public int Cnt;", "Cnt must be a field declared before it")]
    [InlineData("public float Cnt; [Count(\"Cnt\", 4)] public int[] Ids;", "Cnt is a float")]
    [InlineData("public int Cnt; [Count(\"Cnt\", 4)] public int[] A, B;", "counts another array")]
    [InlineData("public bool On;", "bool can't go on the wire")]
    [InlineData("public object Any;", "object can't go on the wire")]
    [InlineData("public Shape Form;", "needs [Select]")]
    [InlineData("public int Has; [Present(\"Has\")] public Point At;", "Has is a int")]
    [InlineData("[Fixed(2)] public Wrong[] Again;", "holds itself")]
    [InlineData("public Missing It;", "'Missing' could not be found")]
    public void An_invalid_field_gives_one_error_at_its_line(string fields, string message)
    {
        var errors = Compiler.Errors(new RecordGenerator(), $"{c_head}[Record] public partial class Wrong {{ {fields} }}");

        // Warnings count too, so after reporting a field the generator must not leave code that
        // makes the compiler complain a second time.
        var error = Assert.Single(errors);
        Assert.StartsWith("4: ", error);
        Assert.Contains(message, error);
    }

    /// <summary>
    /// The ids of the second pair differ, 7 and 8, yet both lines must be reported there as well.
    /// </summary>
    [Theory]
    [InlineData("[Message(7)] public partial class CSA {{ }}", "[Message(7)] public partial class CSB {{ }}")]
    [InlineData("[Message(7)] public partial class CSA {{ }}", "[Message(8, Member = \"A\")] public partial class CSB {{ }}")]
    public void Two_records_with_one_message_id_give_an_error_at_both(string first, string second)
    {
        var errors = Compiler.Errors(new RecordGenerator(), $"using ProtoBase;\n{first}\n{second}".Replace("{{", "{").Replace("}}", "}"));

        Assert.Equal(["2", "3"], errors.Select(e => e.Split(':')[0]));
    }

    [Fact]
    public void A_record_declared_twice_is_reported_with_the_other_file()
    {
        const string record = "[ProtoBase.Record] public partial class Twice { public int A; }";

        // Looks for one message among several, since the compiler itself objects to the second
        // field A.
        Assert.Contains("1: Twice is declared twice, also in 0.cs", Compiler.Errors(new RecordGenerator(), record, record));
    }

    [Fact]
    public void An_edit_regenerates_only_its_own_record()
    {
        var compilation = Compiler.Compile(c_head, "[ProtoBase.Message(7)] public partial class CSA { public int Old; }");
        // Without tracking, the result would have no output steps to count.
        GeneratorDriver driver = CSharpGeneratorDriver.Create(
            [new RecordGenerator().AsSourceGenerator()], driverOptions: new(default, trackIncrementalGeneratorSteps: true));
        // Drivers are immutable, so the returned one must be kept: it holds the cache that the
        // second run is compared with.
        driver = driver.RunGenerators(compilation);

        // The edit renames a field and also moves the class down a line, while its name and
        // message id stay.
        var edited = compilation.ReplaceSyntaxTree(
            compilation.SyntaxTrees[1], Compiler.Parse("\n[ProtoBase.Message(7)] public partial class CSA { public int New; }", 1));
        var steps = driver.RunGenerators(edited).GetRunResult().Results[0].TrackedOutputSteps.Values.SelectMany(runs => runs);

        // Outputs taken over from the first run have the reason Cached or Unchanged and aren't
        // counted.
        var written = steps.SelectMany(step => step.Outputs).Count(output =>
            output.Reason is IncrementalStepRunReason.Modified or IncrementalStepRunReason.New);
        // The one output is that of CSA; those for Point and Shape must come from the cache.
        Assert.Equal(1, written);
    }
}
