using BattleCore;
using BenchmarkDotNet.Attributes;
using PracticeServer;
using PracticeServer.Tests.Story;

/// <summary>
/// Runs a frame of the story battle with the most objects, at the time when it has most, including the steering of its hero. It may take a tenth of a
/// frame's 33 ms.
/// </summary>
[MemoryDiagnoser]
public class FullestBattle
{
    private const uint c_sword = 10001;

    private (uint Level, uint Frame, int Things) m_fullest;
    private StoryBattle m_battle = null!;

    [GlobalSetup]
    public void FindFullest()
    {
        BattleCoreMgr.RegDriver(BattleHost.Run(static () => BattleContext.Driver).Result);
        foreach (var level in StoryHero.Levels)
        {
            for (m_battle = Start(level.LevelID); !m_battle.IsOver; m_battle.Step())
            {
                var context = m_battle.Battle.Context;
                var things = context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef).Count + context.bulletMgr.m_listBullet.Count;
                if (things > m_fullest.Things)
                    m_fullest = (level.LevelID, m_battle.Battle.m_currFrameId, things);
            }
        }

        Console.WriteLine($"// level {m_fullest.Level}, frame {m_fullest.Frame}: {m_fullest.Things} monsters and bullets");
    }

    [IterationSetup]
    public void FightUpToIt()
    {
        m_battle = Start(m_fullest.Level);
        while (m_battle.Battle.m_currFrameId + (StoryBattle.Fps / 2) < m_fullest.Frame)
            m_battle.Step();
    }

    [Benchmark(OperationsPerInvoke = StoryBattle.Fps)]
    public void Frame()
    {
        for (var i = 0; i < StoryBattle.Fps; i++)
            m_battle.Step();
    }

    private static StoryBattle Start(uint level) => new(level, StoryHero.CreateForLevel(level, c_sword), 7, moves: true, chooses: true);
}
