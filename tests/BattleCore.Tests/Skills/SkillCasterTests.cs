/*
 * Plays skills on one hero and compares the state of his SkillCaster after a given number of
 * frames, at 30 frames per second. An active skill occupies the caster and shows as CurrSkillId,
 * while attached skills run beside it and are found through their own play data. RunTo takes a
 * frame number counted from the start of the battle, not a number of frames to add, and the
 * constructor has already run frame 1. Several tests reach into the play data to check when a
 * skill is really released.
 */
namespace BattleCore.Tests;

public sealed class SkillCasterTests : IDisposable
{
    private readonly TestBattle m_battle = new();
    private readonly PlayerEntity m_hero;
    private readonly List<uint> m_used = [];

    public SkillCasterTests()
    {
        m_hero = m_battle.AddPlayer(more: param => param.MP = 10);
        // Only active skills raise this event, so m_used lists them in the order in which they
        // began, without the attached ones.
        m_hero.Event.AddEventListener<uint, UseActiveSkillEventParam>(ActorEntityEventType.UseActiveSkill, (skill, _) => m_used.Add(skill));
        m_battle.RunTo(1);
    }

    private SkillCaster Caster => m_hero.SkillCaster!;

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void One_active_skill_runs_at_a_time_and_one_forced_skill_waits_for_its_end()
    {
        Caster.PlaySkill(TestTables.Strike);
        // Strike is busy, so this request is dropped, while the forced one after it is remembered.
        // That is why Bite appears only once in m_used.
        Caster.PlaySkill(TestTables.Bite);
        Caster.PlaySkill(TestTables.Bite, forceCaster: true);
        Assert.Equal((TestTables.Strike, true, ActorStateID.Skill), (Caster.CurrSkillId, Caster.IsBusySkill(), m_hero.CurrState));
        // The percentage is the cooldown still left, so it is full right after the start.
        Assert.Equal((FP.One, true), (Caster.GetSkillCDPercent(TestTables.Strike), Caster.IsSkillInCD(TestTables.Strike)));

        // Half a second of animation.
        m_battle.RunTo(15);
        Assert.Equal(TestTables.Strike, Caster.CurrSkillId);
        m_battle.RunTo(18);
        // Bite started without another call. It is the current skill but doesn't keep the caster
        // busy.
        Assert.Equal((TestTables.Bite, false), (Caster.CurrSkillId, Caster.IsBusySkill()));
        m_battle.RunTo(40);
        Assert.Equal((0u, ActorStateID.Idle), (Caster.CurrSkillId, m_hero.CurrState));
        Assert.Equal([TestTables.Strike, TestTables.Bite], m_used);
    }

    [Fact]
    public void An_attached_skill_runs_in_parallel_and_stacks_when_played_again()
    {
        Caster.PlaySkill(TestTables.Shout);
        Caster.PlaySkill(TestTables.Shout);
        Caster.PlaySkill(TestTables.Shout);
        Caster.PlaySkill(TestTables.Strike);
        m_battle.RunTo(60);
        // All three plays share one set of play data with a count; they don't run as three skills.
        Assert.Equal(2, Caster.RepeatTriggerMgr.FindRepeatPlayData(TestTables.Shout)!.m_stackCount);
        Assert.Equal(FP.Zero, m_hero.ActorData.MP);
        Assert.True(Caster.CheckAttachSkillExist(TestTables.Shout));
        Assert.Equal([TestTables.Strike], m_used);

        Caster.RemoveAttachSkill(TestTables.Shout);
        Assert.False(Caster.CheckAttachSkillExist(TestTables.Shout));
        // Removing the skill must also clear its stack data, or the next play would start from the
        // old count.
        Assert.Null(Caster.RepeatTriggerMgr.FindRepeatPlayData(TestTables.Shout));
    }

    [Fact]
    public void A_skill_that_was_removed_keeps_its_bullets_when_it_is_cast_again()
    {
        // The removal must leave nothing behind that would take away the two bullets of the cast
        // that follows.
        Caster.RemoveAttachSkill(TestBuffs.RingSkill);
        Caster.PlaySkill(TestBuffs.RingSkill);
        m_battle.RunTo(5);
        Assert.Equal(2, m_battle.Context.bulletMgr.m_listBullet.Count);
    }

    [Theory]
    [InlineData(TestTables.AtNearest, 0)]
    [InlineData(TestTables.AtWeakest, 1)]
    [InlineData(TestTables.AtNobody, -1)]
    public void The_caster_turns_to_a_skills_target_first(uint skillId, int target)
    {
        // Both fences stand behind the hero, who faces positive z: index 0 at distance 2 and index
        // 1 at distance 4. The targets in the test data are these indices, with -1 for none.
        MonsterEntity[] monsters = [.. new[] { -2, -4 }.Select(z => m_battle.AddMonster(TestTables.Fence, new TSVector(0, 0, z)))];
        m_battle.RunTo(20);
        // Weakens the farther fence, so that the nearest and the weakest are different monsters.
        TestBattle.Hit(monsters[1], 5);
        Caster.PlaySkill(skillId);
        // The target is chosen when the skill is played, before the hero has turned.
        Assert.Equal(target < 0 ? null : monsters[target], Caster.FindAttachPlayData(skillId)!.m_targetActor);
        m_battle.RunTo(45);
        // Turning to either fence makes z negative. Without a target he keeps his direction.
        Assert.Equal(target < 0, m_hero.Forward.z > FP.Zero);
    }

    [Fact]
    public void A_skill_element_can_end_all_skills_of_its_caster()
    {
        Caster.PlaySkill(TestTables.Shout);
        Caster.PlaySkill(TestTables.Strike);
        var play = Caster.FindAttachPlayData(TestTables.Strike)!;
        // Placed first, so it ends the skill while the caster is still going through this list and
        // before Strike's own elements have had their turn.
        play.m_handleList.Insert(0, new EndsAll());
        play.m_handleList[0].Init(play, []);
        m_battle.RunTo(2);
        // The play is only marked at first, because the call comes from one of its own elements.
        // By frame 4 it has been released and its list is empty.
        Assert.Equal(SkillPlayStatus.PlayingToFree, play.Status);
        m_battle.RunTo(4);
        Assert.Equal((0u, ActorStateID.Idle, false), (Caster.CurrSkillId, m_hero.CurrState, Caster.CheckAttachSkillExist(TestTables.Shout)));
        Assert.Empty(play.m_handleList);
    }

    [Fact]
    public void A_leap_follows_an_arc_to_the_targets_position()
    {
        m_battle.AddMonster(TestTables.Fence, new TSVector(0, 0, 6));
        m_battle.RunTo(20);
        Caster.PlaySkill(TestTables.Leap);

        // 0.3 seconds after the jump began, the hero is at its top: gravity x 0.6 x 0.6 / 8.
        m_battle.RunTo(35);
        // With a gravity of 100 the height is 100 x 0.36 / 8 = 4.5, and half of the 6 units are
        // covered. The flight of 0.6 s takes 18 frames; its middle is at frame 35, so it ends near
        // 44, before the check at 46.
        Assert.Equal(4.5f, m_hero.Position.y.AsFloat(), 0.1f);
        Assert.Equal(3, m_hero.Position.z.AsFloat(), 0.1f);
        m_battle.RunTo(46);
        Assert.Equal(new TSVector(0, 0, 6), m_hero.Position);
    }

    /// <summary>
    /// The keys are 0:0, 0.5:1 and 1:0.5. At 0.25 the value is halfway from 0 to 1, at 0.75 halfway
    /// from 1 to 0.5, which is 0.75. Outside the keys the nearest end value holds: 0 before and 0.5
    /// after.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0.25, 0.5)]
    [InlineData(0.75, 0.75)]
    [InlineData(2, 0.5)]
    public void Animation_curves_are_linear_between_keys(double time, double value) =>
        Assert.Equal((FP)(decimal)value, new BattleAnimationCurve("0:0 0.5:1 1:0.5").Evaluate((FP)(decimal)time));

    [Fact]
    public void Sub_skills_modify_the_main_skill_only_for_their_actor()
    {
        const uint Sword = 101;
        // Fetched before any change, to show later that the data used by other actors stays as it
        // was.
        var shared = Caster.GetSkillDispData((int)Sword)!;
        var subSkills = Caster.SubSkillMgr!;
        subSkills.SetMainSkillId(Sword, "bullet", "hit");
        for (var i = 0; i < 3; i++)
            subSkills.AddSubSkillId(TestTables.SubSkill);

        subSkills.ApplyAllSubSkill();

        // The same ID now leads to data of this hero's own. His bullet has a reflect count of 2,
        // while the shared one keeps 0.
        var own = Caster.GetSkillDispData((int)Sword)!;
        Assert.Equal(["hit", "more"], own.m_allElemEffect!.Select(effect => effect.m_effectInfo.m_prefabPath));
        Assert.Equal([true, false], own.m_allElemEffect!.Select(effect => effect.m_isMasterElement));
        var bullet = Assert.Single(own.m_allElemBullet!);
        Assert.Equal(("bullet", 2), (bullet.m_bulletData.m_bulletEffect.m_prefabPath, bullet.m_bulletData.m_sceneReflectCount));
        Assert.Equal(2, bullet.m_impactData.m_damageRatio.AsInt());
        Assert.Equal(0, shared.m_allElemBullet![0].m_bulletData.m_sceneReflectCount);

        for (var i = 0; i < 3; i++)
            subSkills.LoseSubSkill(TestTables.SubSkill);

        subSkills.SetMainSkillId(Sword, "", "hit");
        // With the sub-skills gone and the main skill set again, the lookup returns the shared
        // object itself, not an equal copy.
        Assert.Same(shared, Caster.GetSkillDispData((int)Sword));
    }

    private sealed class EndsAll : SkillElementHandle
    {
        public override SkillTriggleParam GetStartTriggleParam() => new() { m_eventType = SkillTriggleEvent.TimeEvent };

        public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType) => playData.m_skillCaster!.StopAllSkill();
    }
}
