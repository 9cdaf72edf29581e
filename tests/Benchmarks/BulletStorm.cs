using BattleCore;
using BattleCore.Tests;
using BenchmarkDotNet.Attributes;

/// <summary>
/// Runs a battle frame with 300 darts and 100 immortal monsters. Darts that end are fired again. It may take a tenth of a frame's 33 ms, and
/// allocates nothing.
/// </summary>
[MemoryDiagnoser]
public class BulletStorm
{
    private const int c_darts = 300;

    private readonly SkillElemBullet m_dart = new();
    private TestBattle m_battle = null!;
    private CreateBulletBaseParam m_base;
    private int m_fired;

    [GlobalSetup]
    public void Create()
    {
        m_battle = new TestBattle(record: false);
        m_battle.Context.IsSupportJob = false;
        var player = m_battle.AddPlayer(more: param => param.m_baseAttrData.Damage = 1);
        for (var i = 0; i < 100; i++)
            m_battle.AddMonster(TestTables.Charger, new TSVector(i % 10 - 5, 0, i / 10 - 5)).ActorData.HP = int.MaxValue;

        var data = m_dart.m_bulletData;
        data.m_hitActorType = SkillBulletHitActorType.HitThrough;
        data.m_hitThroughCount = -1;
        data.m_shootFlyTime = 1;
        m_base = m_battle.Context.bulletMgr.CreateBaseParam(player, TestTables.Strike, [new SkillAttrDamageData { AttrType = 1, Param1 = 1 }]);

        // Fires ten darts each frame, so that hits are spread evenly.
        for (var i = 0; i < 300; i++)
            Step();
    }

    [GlobalCleanup]
    public void Destroy() => m_battle.Dispose();

    [Benchmark]
    public void Step()
    {
        var bullets = m_battle.Context.bulletMgr;
        for (var i = 0; i < c_darts / TestBattle.Fps; i++)
        {
            var fly = CreatFlyBulletParam.CreateParam(m_dart, null);
            (fly.initPos, fly.initForward) = (TSVector.zero, TSQuaternionUtil.RotateYAxis(TSVector.forward, m_fired++ % 360));
            bullets.CreateFlyBullet(m_base, fly);
        }

        TestDriver.Instance.Time += TestBattle.FrameTime;
        m_battle.Step.UpdateStep();
    }
}
