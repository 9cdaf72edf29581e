using System.Runtime.CompilerServices;

namespace Q9Game;

/// <summary>Empty methods, to measure the cost of a call.</summary>
public class ExternClssCall
{
    [MethodImpl(MethodImplOptions.NoInlining)]
    public void Test()
    {
    }

    public virtual void TestVir()
    {
    }
}

/// <inheritdoc/>
public sealed class ChildExternClssCall : ExternClssCall
{
    public override void TestVir()
    {
    }
}

/// <inheritdoc cref="ExternClssCall"/>
public static class StateClassCall
{
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void Test(ExternClssCall call)
    {
    }
}
