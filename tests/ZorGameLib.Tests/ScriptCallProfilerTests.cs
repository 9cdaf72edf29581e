using ZorGame;

namespace ZorGameLib.Tests;

public class ScriptCallProfilerTests : IScriptProfileNativeCallBack
{
    private const int c_call = 0, c_return = 1, c_tailCall = 4;

    private readonly ScriptCallProfiler m_profiler = new();
    private int m_memory;

    public ScriptCallProfilerTests() => m_profiler.SetProfileCallBack(this);

    [Fact]
    public void A_function_ending_in_a_tail_call_returns_with_the_called_one()
    {
        m_profiler.Report(c_call, "outer", 0);
        m_profiler.Report(c_call, "first", 0);
        m_profiler.Report(c_tailCall, "second", 0);
        m_profiler.Report(c_return, "second", 0);

        Assert.Equal("outer", m_profiler.RemoveTop(0)!.funcName);
        Assert.Null(m_profiler.RemoveTop(0));
    }

    [Theory]
    [InlineData(100, 100 << 10)]
    [InlineData(12000, 10 << 20)]
    public void The_profiler_allocates_as_much_as_a_script_function_up_to_a_limit(int kilobytes, int bytes)
    {
        m_profiler.Report(c_call, "f", 0);
        m_memory = kilobytes;
        var before = GC.GetAllocatedBytesForCurrentThread();
        m_profiler.Report(c_return, "f", kilobytes);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, bytes, bytes + 4096);
    }

    public int GetCurrScriptMemory() => m_memory;
}
