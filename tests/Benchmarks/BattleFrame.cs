using BattleCore;
using BattleCore.Tests;
using BenchmarkDotNet.Attributes;

/// <summary>
/// Runs a battle frame in which 200 wolves chase a walking player and push each other. It may take a tenth of a frame's 33 ms, and allocates
/// nothing.
/// </summary>
[MemoryDiagnoser]
public class BattleFrame
{
    private const int c_wolves = 200;

    private TestBattle m_battle = null!;
    private PlayerEntity m_player = null!;
    private uint m_frame;

    [GlobalSetup]
    public void Create()
    {
        m_battle = new TestBattle();
        m_battle.Context.IsSupportJob = false;
        m_player = m_battle.AddPlayer();
        for (var i = 0; i < c_wolves; i++)
            m_battle.AddMonster(TestTables.Wolf, new TSVector(i % 20 - 10, 0, i / 20 + 3));

        for (var i = 0; i < 300; i++)
            Step();
    }

    [GlobalCleanup]
    public void Destroy() => m_battle.Dispose();

    [Benchmark]
    public void Step()
    {
        // Walks in a circle, turning by a degree each frame.
        m_battle.Input.SetInputMoveCmd(m_player, true, (ushort)(++m_frame % 360 * 100));
        TestDriver.Instance.Time += TestBattle.FrameTime;
        m_battle.Step.UpdateStep();
    }
}
