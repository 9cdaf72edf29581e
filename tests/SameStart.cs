using System.Reflection;
using System.Runtime.CompilerServices;
using Engine;
using PracticeServer;
using Xunit.Sdk;

[assembly: SameStart]

/// <summary>
/// Starts each test with the same time and random numbers, so that its result doesn't depend on the day or on luck, and leaves the developer's own saves
/// alone. For tests that run a server.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class SameStartAttribute : BeforeAfterTestAttribute
{
    private static int s_tests;

    /// <summary>Prepares the next test, because its constructor runs before <see cref="BeforeAfterTestAttribute.Before"/>.</summary>
    public override void After(MethodInfo methodUnderTest) => Prepare();

    [ModuleInitializer]
    internal static void SetSaveFolder() => App.SaveFolder = Path.Combine(TemporaryFolder.Path, "saves");

    /// <summary>Seeds each test differently, since battles on a shared server need distinct numbers.</summary>
    [ModuleInitializer]
    internal static void Prepare()
    {
        ServerClock.Machine = new ManualClock();
        (ServerRandom.Instance, GameRandom.Instance) = (new(++s_tests), new(s_tests));
    }
}
