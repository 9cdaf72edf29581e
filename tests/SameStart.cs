using System.Reflection;
using System.Runtime.CompilerServices;
using Engine;
using PracticeServer;
using Xunit.v3;

[assembly: SameStart]

/// <summary>
/// Starts each test with the same time and random numbers, so that its result doesn't depend on the day, on luck or on the tests before it, and leaves the
/// developer's own saves alone. For tests that run a server.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class SameStartAttribute : BeforeAfterTestAttribute
{
    /// <summary>Seeds each test, and each case of a theory, by its name, since battles on a shared server need distinct numbers.</summary>
    public override void Before(MethodInfo methodUnderTest, IXunitTest test) => Seed(test.TestDisplayName);

    /// <summary>Prepares the next test, because its constructor runs before <see cref="Before"/>.</summary>
    public override void After(MethodInfo methodUnderTest, IXunitTest test) => Prepare();

    [ModuleInitializer]
    internal static void SetSaveFolder() => App.SaveFolder = Path.Combine(TemporaryFolder.Path, "saves");

    [ModuleInitializer]
    internal static void Prepare()
    {
        ServerClock.Machine = new ManualClock();
        Seed("constructor");
    }

    /// <summary>The environment variable SEED gives all tests other numbers, to find those that depend on luck.</summary>
    private static void Seed(string name)
    {
        var seed = $"{Environment.GetEnvironmentVariable("SEED")} {name}".Aggregate(17, static (hash, letter) => unchecked((hash * 31) + letter));
        (ServerRandom.Instance, GameRandom.Instance) = (new(seed), new(seed));
    }
}
