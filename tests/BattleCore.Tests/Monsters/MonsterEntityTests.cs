/*
 * Checks how a monster's values come about and how it dies: scaling by mode and by wave, the
 * phases of a boss, and a limited lifetime. TestBattle replaces a full level, and AddMonster
 * returns the finished entity, so its attributes can be read at once. RunTo counts frames here,
 * not seconds.
 */
namespace BattleCore.Tests.Monsters;

public class MonsterEntityTests
{
    private static readonly FP s_half = FP.Half;

    /// <summary>
    /// Takes on any mode's type without its rules, so only the choice of scaling parameters is
    /// tested. The ratios differ from the 0.5 used in the parameters, which shows in the result
    /// which source was used.
    /// </summary>
    private sealed class Level : BattleLevelLogic
    {
        public Level(BattleContext context, LevelLogicType type)
            : base(context) => m_levelLogicType = type;

        public override FP GetMonsterHpRatio() => 2;

        public override bool GetLevelAttr(out FP atkAddRadio, out FP hpAddRadio, out FP atkDamageReduceRadio)
        {
            atkAddRadio = hpAddRadio = atkDamageReduceRadio = 1;
            return true;
        }    }

    /// <summary>A wolf has 100 HP and 10 damage. In level 2 it has half as much HP more, double damage, and takes 5 damage less.</summary>
    [Theory]
    [InlineData(LevelLogicType.NormalLevelType, 150, 20, 5)]
    [InlineData(LevelLogicType.WuGuanZhengBaLevelType, 225, 30, 7.5)]
    [InlineData(LevelLogicType.RoyalBattleLevelType, 225, 30, 7.5)]
    [InlineData(LevelLogicType.GodTreeLevelType, 225, 30, 7.5)]
    [InlineData(LevelLogicType.JianghuEscortLevelType, 450, 30, 7.5)]
    [InlineData(LevelLogicType.JiangHuDemonType, 450, 30, 7.5)]
    [InlineData(LevelLogicType.ElementTowerLevelType, 300, 40, 10)]
    [InlineData(LevelLogicType.JiangHuTask, 225, 30, 7.5)]
    public void Monsters_are_scaled_by_each_modes_parameters(LevelLogicType type, int maxHp, int damage, float reduce)
    {
        // The start is put off because the mode parameters have to be in place when StartLevel is
        // called.
        using var battle = new TestBattle(level: context => new Level(context, type), start: false);
        var param = TestBattle.Param();
        param.m_levelID = 2;
        // All five objects are filled in each row, and the monster must use only the one that
        // belongs to its mode. In a normal level none of them counts.
        param.m_wuGuanZhengBaParam = new() { AtkAddRatio = s_half, HPAddRatio = s_half, ReduceDamageRatio = s_half };
        param.m_royalBattleParam = new() { AtkAddRatio = s_half, HPAddRatio = s_half, ReduceDamageRatio = s_half };
        param.m_godTreeParam = new() { AtkRatio = s_half, HPRatio = s_half, ReduceDamageRatio = s_half };
        param.m_ecortBattleParam = new() { AtkAddRatio = s_half, HPAddRatio = s_half, ReduceDamageRatio = s_half };
        param.m_jianghuTaskParam = new() { AtkAddRatio = s_half, HPAddRatio = s_half, ReduceDamageRatio = s_half };
        Assert.True(battle.Battle.StartLevel(param, battle.Input, battle.Step));

        var attr = battle.AddMonster(TestTables.Wolf).ActorData.AttrData;
        // Level 2 gives 150, 20 and 5. A ratio of 0.5 makes that 225, 30 and 7.5. The escort and
        // demon modes also double the HP through GetMonsterHpRatio, to 450, and the tower adds the
        // level's ratio of 1, which doubles all three.
        Assert.Equal((maxHp, damage, reduce), (attr.MaxHP, attr.Damage.AsInt(), attr.DamageReduce.AsFloat()));
    }

    [Theory]
    [InlineData(1.5f, 2, 150, 20)]
    [InlineData(1.5f, 0, 100, 10)]
    public void A_wave_scales_HP_and_damage_only_together(float hpRate, float atkRate, int maxHp, int damage)
    {
        using var battle = new TestBattle();
        // If one of the rates is 0, the other is ignored too: 1.5 and 0 leave the wolf at 100 HP
        // and 10 damage.
        var param = new MonsterCreateParam { m_hpAddRate = FP.FromFloat(hpRate), m_atkAddRate = FP.FromFloat(atkRate) };
        var attr = battle.AddMonster(TestTables.Wolf, default, param).ActorData.AttrData;
        Assert.Equal((maxHp, damage), (attr.MaxHP, attr.Damage));
    }

    [Fact]
    public void A_boss_changes_phase_with_each_health_bar()
    {
        using var battle = new TestBattle();
        var boss = battle.AddMonster(TestTables.Boss);
        battle.RunTo(10);
        Assert.Equal((3, FP.One, 1), (boss.ActorData.HpCount, boss.ActorData.HpPercent, boss.ConfigData.CapusRadius));

        // Empties exactly one bar. The next one starts full at 100, and the radius and the first
        // skill change with the phase.
        TestBattle.Hit(boss, 100);
        Assert.Equal((2, 100), (boss.ActorData.HpCount, boss.ActorData.HP));
        Assert.Equal(0.3f, boss.ConfigData.CapusRadius.AsFloat());
        Assert.Equal(TestTables.Shout, boss.GetSkillByIdx(0));
        TestBattle.Hit(boss, 100);
        Assert.Equal(0u, boss.GetSkillByIdx(0));
        TestBattle.Hit(boss, 100);
        Assert.True(boss.IsDied);
        Assert.Equal(0u, boss.GetSkillByIdx(0));
    }

    [Fact]
    public void A_boss_who_is_killed_in_one_blow_doesnt_change_phase()
    {
        using var battle = new TestBattle();
        var boss = battle.AddMonster(TestTables.Boss);
        battle.RunTo(10);
        // More than all three bars hold together. The radius stays 1, which shows that no later
        // phase was entered on the way to death.
        TestBattle.Hit(boss, 999);
        Assert.Equal((true, FP.One), (boss.IsDied, boss.ConfigData.CapusRadius));
    }

    [Fact]
    public void A_wave_monster_dies_when_its_time_is_up()
    {
        using var battle = new TestBattle();
        var monster = battle.AddMonster(TestTables.Wolf, default, new MonsterCreateParam { m_lifeTIme = 1 });
        // Keeps the dead monster from being removed before the last check reads IsDied.
        monster.ConfigData.m_diedDestroyTime = 9;
        battle.RunTo(29);
        Assert.False(monster.IsDied);
        battle.RunTo(50);
        Assert.True(monster.IsDied);
    }
}
