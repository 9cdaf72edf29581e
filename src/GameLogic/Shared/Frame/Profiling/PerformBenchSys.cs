namespace Q9Game;

/// <summary>
/// Runs four workloads of a chosen size, to compare machines: an array, a list, method calls and linked timers.
/// Call it in every frame and watch the frame rate.
/// </summary>
public sealed class PerformBenchSys : BaseLogicSys<PerformBenchSys>
{
    public int m_testCount = 1000;

    public override void OnUpdate()
    {
        TestArray();
        TestList();
        TestExternCall();
        TestLink();
    }

    private void TestArray()
    {
        var actors = new object?[m_testCount];

        // Measures the allocation and the bare loop.
        for (var i = 0; i < actors.Length; i++)
        {
        }
    }

    private void TestList()
    {
        var actors = new List<object>();
        for (var i = 0; i < m_testCount; i++)
            actors.Add(new());

        for (var i = 0; i < actors.Count; i++)
            _ = actors[i];
    }

    private void TestExternCall()
    {
        ExternClssCall call = new ChildExternClssCall();
        Action<ExternClssCall> indirect = StateClassCall.Test;
        for (var i = 0; i < m_testCount; i++)
            call.Test();

        for (var i = 0; i < m_testCount; i++)
            call.TestVir();

        for (var i = 0; i < m_testCount; i++)
            StateClassCall.Test(call);

        for (var i = 0; i < m_testCount; i++)
            indirect(call);
    }

    private void TestLink()
    {
        var timers = new GameTimerList();
        for (var i = 0; i < m_testCount; i++)
            timers.AddTail(new("", static () => { }));

        for (var at = timers.m_head; at is not null;)
            at = at.m_next;
    }
}
