using ZorGame;

namespace ZorGameLib.Tests;

public class ScriptCallProfilerTests : IScriptProfileNativeCallBack
{
    private const int Call = 0, Return = 1, TailCall = 4;

    private readonly ScriptCallProfiler m_profiler = new();
    private int m_memory;

    public ScriptCallProfilerTests() => m_profiler.SetProfileCallBack(this);

    [Fact]
    public void A_function_ending_in_a_tail_call_returns_with_the_called_one()
    {
        m_profiler.Report(Call, "outer", 0);
        m_profiler.Report(Call, "first", 0);
        m_profiler.Report(TailCall, "second", 0);
        m_profiler.Report(Return, "second", 0);

        Assert.Equal("outer", m_profiler.RemoveTop(0)!.funcName);
        Assert.Null(m_profiler.RemoveTop(0));
    }

    [Theory]
    [InlineData(100, 100 << 10)]
    [InlineData(12000, 10 << 20)]
    public void The_profiler_allocates_as_much_as_a_script_function_up_to_a_limit(int kilobytes, int bytes)
    {
        m_profiler.Report(Call, "f", 0);
        m_memory = kilobytes;
        var before = GC.GetAllocatedBytesForCurrentThread();
        m_profiler.Report(Return, "f", kilobytes);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, bytes, bytes + 4096);
    }

    public int GetCurrScriptMemory() => m_memory;
}
