/*
 * Checks buffs on a player and on monsters: stacking, duration, control effects, damage over time,
 * shields, triggers and the replacement of skills. The constructor adds a player and runs the
 * first frame, so buffs added at the start of a test begin at frame 1. Tests then advance the
 * battle to a frame number or strike an actor, and compare attributes, states and events. Several
 * checks follow an action without running a frame, which requires the effect to be immediate.
 */
namespace BattleCore.Tests.Buffs;

public sealed class BuffTests : IDisposable
{
    /// <summary>
    /// Frames in one second. RunTo counts from the start of the battle, so a two-second buff added
    /// at frame 1 ends shortly after 2 * c_second.
    /// </summary>
    private const uint c_second = TestBattle.Fps;

    private readonly TestBattle m_battle = new();
    private readonly PlayerEntity m_player;

    public BuffTests()
    {
        // With a base damage of 100, a bonus in percent can be read directly from the result.
        m_player = m_battle.AddPlayer(more: param => param.m_baseAttrData.Damage = 100);
        m_battle.RunTo(1);
    }

    private BuffManger Buffs => m_player.BuffMgr!;

    private ActorData Data => m_player.ActorData;

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void Buff_stacks_change_attributes_and_their_end_restores_them_exactly()
    {
        // A copy is needed, as the values are compared again after the buff has changed them and
        // ended.
        var before = Data.AttrData.Values.ToArray();
        var seen = new List<(int, FP, FP)>();
        for (var i = 0; i < 4; i++)
        {
            Assert.True(Buffs.AddBuff(TestBuffs.Strength, m_player));
            // Damage is rounded before the comparison, while the speed must match exactly.
            seen.Add((Buffs.GetBuffStackNum(TestBuffs.Strength), FP.Round(Data.AttrData.Damage), Data.AttrData.MoveSpeed));
        }

        // There is no row for the fourth stack, so the fifth can't be reached.
        Assert.Equal([(1, 110, 8), (2, 120, 10), (3, 130, 12), (4, 130, 12)], seen);
        // Four stacks less three leave one, which gives 110 again.
        Buffs.LoseBuff(TestBuffs.Strength, 3, false);
        Assert.Equal(110, FP.Round(Data.AttrData.Damage));

        // The duration counts from the first stack.
        m_battle.RunTo(2 * c_second + 2);
        Assert.Null(Buffs.GetBuffItem(TestBuffs.Strength));
        Assert.Equal(before, Data.AttrData.Values.ToArray());
    }

    [Theory]
    [InlineData(TestBuffs.Restarts, true, 3)]
    [InlineData(TestBuffs.Refuses, false, 2)]
    [InlineData(TestBuffs.Extends, true, 4)]
    public void Adding_a_buff_again_restarts_refuses_or_extends_it(int buffId, bool added, int seconds)
    {
        Buffs.AddBuff(buffId, caster: null);
        m_battle.RunTo(1 + c_second);
        Assert.Equal(added, Buffs.AddBuff(buffId, caster: null));
        // The buffs last two seconds and are added again after one. Restarting ends them at 1 + 2
        // = 3, refusing leaves the end at 2, and extending gives 2 + 2 = 4. The checks a few
        // frames before and after enclose that moment.
        m_battle.RunTo((uint)(seconds * c_second) - 2);
        Assert.NotNull(Buffs.GetBuffItem(buffId));
        m_battle.RunTo((uint)(seconds * c_second) + 3);
        Assert.Null(Buffs.GetBuffItem(buffId));
    }

    [Fact]
    public void A_stun_lasts_until_the_last_stunning_buff_has_ended()
    {
        var changes = new List<bool>();
        m_player.Event.AddEventListener<BuffStateID, bool>(ActorEntityEventType.ActorBuffStateChange, (_, set) => changes.Add(set));
        Buffs.AddBuff(TestBuffs.Stun, caster: null);
        Buffs.AddBuff(TestBuffs.LongStun, caster: null);
        // The shorter stun has ended here and the longer one still runs for about a second, so the
        // actor must stay stunned.
        m_battle.RunTo(2 * c_second + 5);
        Assert.Null(Buffs.GetBuffItem(TestBuffs.Stun));
        Assert.Equal((ActorStateID.Stun, false, false), (m_player.CurrState, Buffs.CanMove(), Buffs.CanSkill()));
        m_battle.RunTo(3 * c_second + 5);
        Assert.Equal((ActorStateID.Idle, true, true), (m_player.CurrState, Buffs.CanMove(), Buffs.CanSkill()));
        // Listeners hear of the state, not of single buffs: two stuns give one start and one end.
        Assert.Equal([true, false], changes);
    }

    [Fact]
    public void Status_resistance_affects_only_control_buffs()
    {
        // A resistance of 1.5 is more than the whole duration. The stun must then be gone within a
        // few frames, rather than last on through a negative time.
        Data.m_baseData.StatusResistance = FP.One + FP.Half;
        Data.MarkBaseImpactDirty();
        Buffs.AddBuff(TestBuffs.Stun, caster: null);
        Buffs.AddBuff(TestBuffs.Restarts, caster: null);
        m_battle.RunTo(3);
        Assert.Equal((0, 1), (Buffs.GetBuffStackNum(TestBuffs.Stun), Buffs.GetBuffStackNum(TestBuffs.Restarts)));
    }

    [Fact]
    public void A_hit_ends_sleep_and_notifies_the_view()
    {
        var removed = new List<int>();
        Buffs.VisualInter.OnBuffRmv = removed.Add;
        Buffs.AddBuff(TestBuffs.Sleep, caster: null);
        Assert.False(Buffs.CanMove());
        TestBattle.Hit(m_player, 1);
        Assert.True(Buffs.CanMove());
        // One point of damage is enough to wake the actor, and the callback has already run when
        // the hit returns.
        Assert.Equal([TestBuffs.Sleep], removed);
    }

    [Fact]
    public void Who_sleeps_stands_still_and_walks_on_when_struck()
    {
        var monster = m_battle.AddMonster(TestTables.Charger, new TSVector(5, 0, 5));
        m_battle.RunTo(10);
        // The command stays in force for the following frames, so the player keeps walking along x
        // without further input. The monster needs an order with a goal instead.
        m_battle.Input.SetInputMoveCmd(m_player, true, 0);
        var goal = new TSVector(-5, 0, 5);
        ActorEntityEventHelper.SendCtrlMoveToPos(monster, goal, FP.Zero);
        m_battle.RunTo(20);
        ActorEntity[] both = [m_player, monster];
        TSVector[] Places() => [.. both.Select(actor => actor.Position)];
        Assert.All(both, actor => Assert.Equal(ActorStateID.Move, actor.CurrState));

        Assert.All(both, actor => actor.BuffMgr!.AddBuff(TestBuffs.Sleep, caster: null));
        var asleep = Places();
        m_battle.RunTo(40);
        // An order given during sleep must not move the monster, just as the player's held input
        // must not move the player.
        ActorEntityEventHelper.SendCtrlMoveToPos(monster, goal, FP.Zero);
        m_battle.RunTo(60);
        Assert.Equal(asleep, Places());
        Assert.All(both, actor => Assert.Equal(ActorStateID.Idle, actor.CurrState));

        Assert.All(both, actor => TestBattle.Hit(actor, 1));
        // The monster gets its order again after waking, while the player walks on from the input
        // that is still held.
        ActorEntityEventHelper.SendCtrlMoveToPos(monster, goal, FP.Zero);
        m_battle.RunTo(70);
        // The two walk in opposite directions: the player towards higher x, the monster towards
        // lower x.
        Assert.True(m_player.Position.x > asleep[0].x && monster.Position.x < asleep[1].x);
    }

    [Fact]
    public void The_view_is_notified_of_stacks_with_their_own_effect()
    {
        var reached = new List<int>();
        Buffs.VisualInter.OnBuffTriggerStackEffect = buff => reached.Add(buff.BuffStackNum);
        for (var i = 0; i < 3; i++)
            Buffs.AddBuff(TestBuffs.Venom, caster: null);

        // The first stack has no effect of its own, so it isn't reported.
        Assert.Equal([2, 3], reached);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void Some_buffs_end_at_death_only_in_PvP(bool isPvp, int left)
    {
        m_battle.Context.IsPvpBattle = isPvp;
        Buffs.AddBuff(TestBuffs.Restarts, caster: null);
        Buffs.AddBuff(TestBuffs.Extends, caster: null);
        // The hit equals the player's full HP of 200 and kills. One buff then depends on the mode,
        // while the other survives in both.
        TestBattle.Hit(m_player, 200);
        Assert.Equal((left, 1), (Buffs.GetBuffStackNum(TestBuffs.Restarts), Buffs.GetBuffStackNum(TestBuffs.Extends)));
    }

    [Fact]
    public void A_kill_by_poison_counts_for_its_caster()
    {
        var monster = m_battle.AddMonster(TestTables.Fence);
        monster.BuffMgr!.AddBuff(TestBuffs.Poison, m_player);
        // Poison takes 30 each second, so three ticks leave 100 - 90 = 10 HP and the fourth kills.
        // The few extra frames make sure that the tick has happened.
        m_battle.RunTo(4 + 3 * c_second);
        Assert.Equal(10, monster.ActorData.HP);
        m_battle.RunTo(6 + 4 * c_second);
        Assert.True(monster.IsDied);
        // The caster never struck the monster itself, so the kill can be credited only through the
        // buff.
        Assert.Equal((m_player.ActorID, 1UL), (monster.KillCasterId, m_player.killMonsterNumber));
    }

    [Fact]
    public void A_missed_shot_also_triggers_the_counterattack()
    {
        var monster = m_battle.AddMonster(TestTables.Fence);
        Buffs.AddBuff(TestBuffs.Riposte, caster: null);
        var miss = new DamageInfo { isMiss = true, sourceType = DamageSourceType.SourceBullet };
        // The impact is reported directly as a miss by the monster, so the damage it takes can
        // come only from the counterattack.
        ActorEntityEventHelper.SendSkillImpacted(m_player, monster, miss, new SkillImpactData(), null);
        Assert.InRange(monster.ActorData.AttrData.MaxHP - monster.ActorData.HP, 9, 10);
    }

    [Fact]
    public void A_new_stack_increases_damage_over_time_from_the_next_tick()
    {
        Buffs.AddBuff(TestBuffs.Venom, caster: null);
        m_battle.RunTo(5 + c_second);
        // One stack takes 5 in the first tick. With the second stack, the next tick takes 20: 195
        // - 20 = 175.
        Assert.Equal(195, Data.HP);
        Buffs.AddBuff(TestBuffs.Venom, caster: null);
        m_battle.RunTo(5 + 2 * c_second);
        Assert.Equal(175, Data.HP);
    }

    [Fact]
    public void An_immortal_actor_takes_no_damage_and_has_no_collider()
    {
        Buffs.AddBuff(TestBuffs.Poison, caster: null);
        Buffs.AddBuff(TestBuffs.Immortal, caster: null);
        Assert.False(m_player.ColliderEnable);
        // The poison tick after one second falls into the immortal time and is lost, not
        // postponed.
        m_battle.RunTo(2 * c_second - 2);
        Assert.Equal(200, Data.HP);
        m_battle.RunTo(4 * c_second - 5);
        // The ticks after two and three seconds count again: 200 - 2 * 30 = 140. The run stops
        // before the fourth.
        Assert.Equal((140, true), (Data.HP, m_player.ColliderEnable));
    }

    [Fact]
    public void A_shield_absorbs_damage_until_it_breaks_and_its_buff_ends()
    {
        Buffs.AddBuff(TestBuffs.ShieldValue, caster: null);
        Buffs.AddBuff(TestBuffs.Shield, caster: null);
        TestBattle.Hit(m_player, 30);
        Assert.Equal((200, 70), (Data.HP, Data.Shield));
        // The remaining shield of 70 absorbs part of the 90, and the other 20 reduce HP to 180.
        TestBattle.Hit(m_player, 90);
        Assert.Equal((180, 0), (Data.HP, Data.Shield));
        // The broken shield's buff is checked after further frames, not directly after the hit.
        // The buff that gave the value stays.
        m_battle.RunTo(3);
        Assert.Null(Buffs.GetBuffItem(TestBuffs.Shield));
        Assert.NotNull(Buffs.GetBuffItem(TestBuffs.ShieldValue));
    }

    [Fact]
    public void A_no_death_effect_leaves_one_HP_once()
    {
        Buffs.AddBuff(TestBuffs.NoDeathCount, caster: null);
        Buffs.AddBuff(TestBuffs.NoDeath, caster: null);
        // This hit leaves 1 HP by itself, so the protection must not be used up. The next one
        // would kill and uses it, and the last one finds none left.
        TestBattle.Hit(m_player, 199);
        Assert.Equal((1, 1), (Data.HP, Data.NoDeathCount));
        TestBattle.Hit(m_player, 500);
        Assert.Equal((1, 0), (Data.HP, Data.NoDeathCount));
        TestBattle.Hit(m_player, 1);
        Assert.True(m_player.IsDied);
    }

    [Fact]
    public void Buffs_are_triggered_by_kills_hits_and_standing_still()
    {
        MonsterEntity[] monsters = [.. Enumerable.Range(0, 4).Select(_ => m_battle.AddMonster(TestTables.Fence))];
        m_battle.RunTo(8);
        Buffs.AddBuff(TestBuffs.Bloodlust, caster: null);
        for (var i = 0; i < monsters.Length; i++)
        {
            TestBattle.Hit(monsters[i], 100, m_player);
            // Every second kill adds a stack: the counts after the four kills are 0, 1, 1, 2.
            Assert.Equal((i + 1) / 2, Buffs.GetBuffStackNum(TestBuffs.Strength));
        }

        Buffs.AddBuff(TestBuffs.Revenge, caster: null);
        TestBattle.Hit(m_player, 1);
        // Being hit adds one more to the two stacks from the kills.
        Assert.Equal(3, Buffs.GetBuffStackNum(TestBuffs.Strength));

        // Removes the stacks gained so far, so that the next count shows the effect of standing
        // still alone.
        Buffs.RmvBuff(TestBuffs.Strength);
        Buffs.AddBuff(TestBuffs.Calm, caster: null);
        m_battle.RunTo(11 + c_second);
        Assert.Equal(1, Buffs.GetBuffStackNum(TestBuffs.Strength));
        // The stun ends the calm state, and the stack gained from it must go at once.
        Buffs.AddBuff(TestBuffs.Stun, caster: null);
        Assert.Equal(0, Buffs.GetBuffStackNum(TestBuffs.Strength));
    }

    [Fact]
    public void A_replacing_skill_inherits_modifiers_and_is_replaced_back_at_the_end()
    {
        var skills = m_player.SkillCaster!;
        bool[] Running() => [skills.CheckAttachSkillExist(TestBuffs.SwordSkill), skills.CheckAttachSkillExist(TestBuffs.RingSkill)];
        Assert.True(m_player.RandomSkillCmpt!.ProcessLibrarySkill(TestTables.Sword, forceCalcByClient: false));
        Buffs.AddBuff(TestBuffs.SwordCare, caster: null);
        Buffs.AddBuff(TestBuffs.Exchange, caster: null);
        // The exchange is checked after a few frames, both here and when it is undone.
        m_battle.RunTo(5);
        Assert.Equal([false, true], Running());
        FP ratio = 2;
        // The modifier was given for the sword skill. The ring skill that replaces it must also
        // get it, which raises the ratio from 2 to 3.
        Buffs.ProcessSkillAttr(TestBuffs.RingSkill, (int)ActorAttrDataType.SkillDamageRatio, ref ratio);
        Assert.Equal(3, ratio);
        Buffs.RmvBuff(TestBuffs.Exchange);
        m_battle.RunTo(9);
        Assert.Equal([true, false], Running());
    }

    [Fact]
    public void A_refined_skills_damage_counts_for_the_learned_one_and_refinement_ends_at_death()
    {
        var skills = m_player.SkillCaster!;
        var learned = m_player.RandomSkillCmpt!;
        string Running() => $"{skills.CheckAttachSkillExist(TestBuffs.SwordSkill)} {skills.CheckAttachSkillExist(TestBuffs.RingSkill)}";
        void Move() => ActorEntityEventHelper.SendUseActiveSkill(m_player, 1, new UseActiveSkillEventParam(isZhaoShi: true, haveDest: false, destPos: default));
        learned.ProcessLibrarySkill(TestTables.Sword, forceCalcByClient: false);
        Buffs.AddBuff(TestBuffs.Refinement, caster: null);
        // The first move leaves the sword skill in place; the second one brings the refined skill.
        Move();
        Assert.Equal("True False", Running());
        Move();
        m_battle.RunTo(5);
        Assert.Equal("False True", Running());
        // The source is the ring skill, but its 7 points are booked under the learned sword. They
        // make up half of the 14 at the end.
        Assert.True(learned.AddSkillDamgeByDamageSource(new SkillImpactSource { m_skillId = TestBuffs.RingSkill }, 7));

        TestBattle.Hit(m_player, 1000);
        m_battle.RunTo(9);
        // Skills are checked after a revival, which must bring back the unrefined skill.
        m_battle.Context.logic!.RelivePlayer(m_player, FP.One, 0);
        Assert.Equal("True False", Running());
        Assert.True(learned.AddSkillDamgeByDamageSource(new SkillImpactSource { m_skillId = TestBuffs.SwordSkill }, 7));
        Assert.Equal(14, learned.GetSkillDamageByRandom(TestTables.Sword));
    }

    [Fact]
    public void A_bonus_against_weak_enemies_draws_a_random_number_only_for_them()
    {
        var monster = m_battle.AddMonster(TestTables.Fence);
        Buffs.AddBuff(TestBuffs.Finisher, caster: null);
        // A second generator with the same seed shows how many numbers the battle has drawn.
        var twin = new TSRandom(1);
        m_battle.Context.random = new TSRandom(1);
        // At full HP there is no bonus and no number may be drawn. At half HP the bonus is 57 and
        // costs one draw.
        Assert.Equal(0, Buffs.ProcessAtkVal(monster));
        TestBattle.Hit(monster, 50);
        Assert.Equal(57, Buffs.ProcessAtkVal(monster));
        twin.Next();
        // The twin has skipped one number, so equal results prove exactly one draw. Another count
        // would shift the random numbers that follow in the simulation.
        Assert.Equal(twin.Next(), m_battle.Context.random.Next());
    }

    [Fact]
    public void Wind_moves_standing_actors_and_growth_is_gradual()
    {
        Buffs.AddBuff(TestBuffs.Wind, caster: null);
        Buffs.AddBuff(TestBuffs.Growth, caster: null);
        m_battle.RunTo(1 + c_second);
        // The wind pushes about 3 units along negative x in one second, without any drift in z.
        Assert.InRange(m_player.Position.x.AsFloat(), -3.2f, -2.5f);
        Assert.Equal(0, m_player.Position.z);
        Assert.Equal(2, m_player.ConfigData.ActorScale);
        Buffs.ClearAllBuff(false);
        // Taken after the buffs are cleared: a further second must not move the player, and the
        // scale must be back at 1.
        var x = m_player.Position.x;
        m_battle.RunTo(1 + 2 * c_second);
        Assert.Equal((x, FP.One), (m_player.Position.x, m_player.ConfigData.ActorScale));
    }
}
