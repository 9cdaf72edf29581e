namespace BattleCore.Tests;

/// <summary>Uses each of the game's own skills in a battle.</summary>
public class GameSkillTests
{
    /// <summary>
    /// Skills that do no damage here: they summon, leap, add a buff, change another skill, are triggered by damage or death, aim elsewhere, or
    /// need the edges of the screen.
    /// </summary>
    private static readonly uint[] s_harmlessHere = [305, 311, 320, 322, 323, 324, 328, 331, 402, 22002, 22009, 282, 319, 231, 232];

    public static TheoryData<uint> SkillIds => [.. TestSkills.GameIds.Except(s_harmlessHere)];

    [Theory]
    [MemberData(nameof(SkillIds))]
    public void Every_skill_damages_a_nearby_enemy(uint skillId)
    {
        using var battle = new TestBattle();
        var hero = battle.AddPlayer(more: param =>
        {
            param.m_baseAttrData.MaxHP = 1000;
            param.HP = 1000;
            param.m_baseAttrData.Damage = 30;
        });
        var monster = battle.AddMonster(TestTables.Fence, new TSVector(0, 0, FP.One + FP.Half));
        battle.RunTo(30);
        var isMonsters = skillId is > 300 and < 1000;
        ActorEntity caster = isMonsters ? monster : hero;
        ActorEntity target = isMonsters ? hero : monster;
        var before = target.ActorData.HP;
        caster.SkillCaster!.PlaySkill(skillId);
        battle.RunTo(150);
        Assert.Empty(TestDriver.Instance.Errors);
        Assert.InRange(target.ActorData.HP, -1, before - 1);
    }
}
