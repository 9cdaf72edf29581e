/*
 * Checks what an impact does to its victim: loss of health over several bars, shared damage on a
 * world boss, the health percentage after a revival, and knock-backs. The impacts are sent as
 * events to the entity, so no bullet has to fly. Results are read from the entity and from the
 * DamageInfo that was sent along, which the handling writes to.
 */
namespace BattleCore.Tests;

public class SkillEntityImpactCmptTests
{
    [Theory]
    [InlineData(40, 3, 60, 40)]
    [InlineData(100, 2, 100, 100)] // Exactly one bar.
    [InlineData(250, 1, 50, 250)]
    [InlineData(999, 0, 0, 300)] // Only the remaining HP counts.
    public void A_hit_continues_through_several_health_bars(int damage, int bars, int hp, int told)
    {
        using var shots = new BulletBattle();
        var boss = shots.AddTarget(0, 3, TestTables.Boss);
        var info = new DamageInfo { damage = damage };
        // The event lowers info.damage to what was really taken: 999 becomes 300, the sum of three
        // bars. At exactly 100 the next bar is shown full instead of an empty one.
        ActorEntityEventHelper.SendSkillImpacted(boss, shots.Player, info, new SkillImpactData(), null);
        Assert.Equal((bars, hp, told, bars == 0), (boss.ActorData.HpCount, boss.ActorData.HP, info.damage, info.isDead));
        Assert.Equal(bars == 0 ? 1ul : 0, shots.Player.killMonsterNumber);
    }

    /// <summary>The boss has three bars with 100 HP each.</summary>
    [Theory]
    [InlineData(0, 60, 3, 3, 60)]
    [InlineData(90, 50, 3, 2, 60)]
    [InlineData(90, 50, 2, 1, 60)] // The others have emptied a bar, and so have the hero's earlier hits.
    [InlineData(60, 100, 1, 1, 40)]
    [InlineData(0, 0, 0, 0, 0)]
    [InlineData(250, 30, 1, 0, 0)]
    public void A_world_boss_takes_the_damage_of_other_players(int own, int serverHp, int serverBars, int bars, int hp)
    {
        using var shots = new BulletBattle();
        var boss = shots.AddTarget(0, 3, TestTables.SharedBoss);
        (boss.m_BossLastUpdateHP, boss.m_BossLastUpdateHPCnt) = (100, 3);
        TestBattle.Hit(boss, own);
        // What the server's total lost since its last update is taken off the local total. For 90,
        // 50 and 3: the server fell from 300 to 250, the boss has 210 left after the own hit, and
        // 210 - 50 = 160 is two bars with 60. A negative rest, as in the last row, means death.
        ActorEntityEventHelper.SetWorldBossHp(boss, serverHp, serverBars);
        Assert.Equal((bars, hp, bars == 0), (boss.ActorData.HpCount, boss.ActorData.HP, boss.IsDied));
    }

    [Fact]
    public void A_revived_heros_health_percentage_is_updated()
    {
        using var shots = new BulletBattle();
        TestBattle.Hit(shots.Player, 999);
        Assert.Equal((true, FP.Zero), (shots.Player.IsDied, shots.Player.ActorData.HpPercent));
        // The percentage must follow the HP in both directions, to zero at death and to the given
        // share at the revival.
        shots.Battle.Context.logic!.RelivePlayer(shots.Player, FP.Half, 0);
        Assert.Equal((false, FP.Half), (shots.Player.IsDied, shots.Player.ActorData.HpPercent));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.1f)]
    public void A_knock_back_covers_its_distance_with_and_without_acceleration(float accelTime)
    {
        using var shots = new BulletBattle();
        var monster = shots.AddTarget(0, 3);
        shots.RunFor(1);
        var impact = new SkillImpactData
        {
            m_ImpactType = SkillImpactType.HIT_BACKOFF, m_backOffDist = 2, m_backAccTime = FP.FromFloat(accelTime), m_backOffTime = FP.FromFloat(0.4f),
        };
        // Two equal hits in the same frame must not add up: the monster ends at x = 2, not 4. One
        // point of damage each keeps it alive.
        for (var i = 0; i < 2; i++)
            ActorEntityEventHelper.SendSkillImpacted(monster, shots.Player, new DamageInfo { damage = 1, impactDir = TSVector.right }, impact, null);

        // A second is longer than the 0.4 seconds of the knock-back, so the monster has come to
        // rest.
        shots.RunFor(1);
        Assert.Equal(2, monster.Position.x.AsFloat(), 0.2f);
        Assert.Equal(3, monster.Position.z.AsFloat(), 0.01f);
    }
}
