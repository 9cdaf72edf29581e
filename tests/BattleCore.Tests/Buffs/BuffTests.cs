namespace BattleCore.Tests.Buffs;

public sealed class BuffTests : IDisposable
{
    private const uint Second = TestBattle.Fps;

    private readonly TestBattle m_battle = new();
    private readonly PlayerEntity m_player;

    public BuffTests()
    {
        m_player = m_battle.AddPlayer(more: param => param.m_baseAttrData.Damage = 100);
        m_battle.RunTo(1);
    }

    private BuffManger Buffs => m_player.BuffMgr!;

    private ActorData Data => m_player.ActorData;

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void Stacks_change_attributes_and_their_end_takes_all_back_to_the_last_bit()
    {
        FP[] before = Data.AttrData.Values.ToArray();
        var seen = new List<(int, FP, FP)>();
        for (int i = 0; i < 4; i++)
        {
            Assert.True(Buffs.AddBuff(TestBuffs.Strength, m_player));
            seen.Add((Buffs.GetBuffStackNum(TestBuffs.Strength), FP.Round(Data.AttrData.Damage), Data.AttrData.MoveSpeed));
        }

        // A fourth stack has no level of its own, and the fifth's can't be reached over the gap.
        Assert.Equal([(1, 110, 8), (2, 120, 10), (3, 130, 12), (4, 130, 12)], seen);
        Buffs.LoseBuff(TestBuffs.Strength, 3, false);
        Assert.Equal(110, FP.Round(Data.AttrData.Damage));

        // The time runs from the first stack on.
        m_battle.RunTo(2 * Second + 2);
        Assert.Null(Buffs.GetBuffItem(TestBuffs.Strength));
        Assert.Equal(before, Data.AttrData.Values.ToArray());
    }

    [Theory]
    [InlineData(TestBuffs.Restarts, true, 3)]
    [InlineData(TestBuffs.Refuses, false, 2)]
    [InlineData(TestBuffs.Extends, true, 4)]
    public void Added_again_after_a_second_a_buff_of_two_lasts(int buffId, bool added, int seconds)
    {
        Buffs.AddBuff(buffId, null);
        m_battle.RunTo(1 + Second);
        Assert.Equal(added, Buffs.AddBuff(buffId, null));
        m_battle.RunTo((uint)(seconds * Second) - 2);
        Assert.NotNull(Buffs.GetBuffItem(buffId));
        m_battle.RunTo((uint)(seconds * Second) + 3);
        Assert.Null(Buffs.GetBuffItem(buffId));
    }

    [Fact]
    public void A_stun_holds_until_the_last_buff_that_stuns_has_gone()
    {
        var changes = new List<bool>();
        m_player.Event.AddEventListener<BuffStateID, bool>(ActorEntityEventType.ActorBuffStateChange, (_, set) => changes.Add(set));
        Buffs.AddBuff(TestBuffs.Stun, null);
        Buffs.AddBuff(TestBuffs.LongStun, null);
        m_battle.RunTo(2 * Second + 5);
        Assert.Null(Buffs.GetBuffItem(TestBuffs.Stun));
        Assert.Equal((ActorStateID.Stun, false, false), (m_player.CurrState, Buffs.CanMove(), Buffs.CanSkill()));
        m_battle.RunTo(3 * Second + 5);
        Assert.Equal((ActorStateID.Idle, true, true), (m_player.CurrState, Buffs.CanMove(), Buffs.CanSkill()));
        Assert.Equal([true, false], changes);
    }

    [Fact]
    public void Resistance_shortens_a_stun_but_nothing_else()
    {
        Data.m_baseData.StatusResistance = FP.One + FP.Half;
        Data.MarkBaseImpactDirty();
        Buffs.AddBuff(TestBuffs.Stun, null);
        Buffs.AddBuff(TestBuffs.Restarts, null);
        m_battle.RunTo(3);
        Assert.Equal((0, 1), (Buffs.GetBuffStackNum(TestBuffs.Stun), Buffs.GetBuffStackNum(TestBuffs.Restarts)));
    }

    [Fact]
    public void A_hit_wakes_a_sleeper_and_the_view_hears_it()
    {
        var removed = new List<int>();
        Buffs.VisualInter.OnBuffRmv = removed.Add;
        Buffs.AddBuff(TestBuffs.Sleep, null);
        Assert.False(Buffs.CanMove());
        TestBattle.Hit(m_player, 1);
        Assert.True(Buffs.CanMove());
        Assert.Equal([TestBuffs.Sleep], removed);
    }

    [Fact]
    public void The_view_hears_which_stack_a_buff_that_looks_different_has_reached()
    {
        var reached = new List<int>();
        Buffs.VisualInter.OnBuffTriggerStackEffect = buff => reached.Add(buff.BuffStackNum);
        for (int i = 0; i < 3; i++)
            Buffs.AddBuff(TestBuffs.Venom, null);
        Assert.Equal([2, 3], reached);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void Death_takes_some_buffs_in_fights_among_players(bool isPvp, int left)
    {
        m_battle.Context.IsPvpBattle = isPvp;
        Buffs.AddBuff(TestBuffs.Restarts, null);
        Buffs.AddBuff(TestBuffs.Extends, null);
        TestBattle.Hit(m_player, 200);
        Assert.Equal((left, 1), (Buffs.GetBuffStackNum(TestBuffs.Restarts), Buffs.GetBuffStackNum(TestBuffs.Extends)));
    }

    [Fact]
    public void Poison_kills_for_the_one_who_gave_it()
    {
        MonsterEntity monster = m_battle.AddMonster(TestTables.Fence);
        monster.BuffMgr!.AddBuff(TestBuffs.Poison, m_player);
        m_battle.RunTo(4 + 3 * Second);
        Assert.Equal(10, monster.ActorData.HP);
        m_battle.RunTo(6 + 4 * Second);
        Assert.True(monster.IsDied);
        Assert.Equal((m_player.ActorID, 1UL), (monster.KillCasterId, m_player.killMonsterNumber));
    }

    [Fact]
    public void A_shot_that_misses_is_answered_though_it_does_no_damage()
    {
        MonsterEntity monster = m_battle.AddMonster(TestTables.Fence);
        Buffs.AddBuff(TestBuffs.Riposte, null);
        var miss = new DamageInfo { isMiss = true, sourceType = DamageSourceType.SourceBullet };
        ActorEntityEventHelper.SendSkillImpacted(m_player, monster, miss, new SkillImpactData(), null);
        Assert.InRange(monster.ActorData.AttrData.MaxHP - monster.ActorData.HP, 9, 10);
    }

    [Fact]
    public void A_stronger_stack_of_venom_bites_harder_from_its_next_beat()
    {
        Buffs.AddBuff(TestBuffs.Venom, null);
        m_battle.RunTo(5 + Second);
        Assert.Equal(195, Data.HP);
        Buffs.AddBuff(TestBuffs.Venom, null);
        m_battle.RunTo(5 + 2 * Second);
        Assert.Equal(175, Data.HP);
    }

    [Fact]
    public void Nothing_beats_who_is_undying_and_no_collider_finds_him()
    {
        Buffs.AddBuff(TestBuffs.Poison, null);
        Buffs.AddBuff(TestBuffs.Immortal, null);
        Assert.False(m_player.ColliderEnable);
        m_battle.RunTo(2 * Second - 2);
        Assert.Equal(200, Data.HP);
        m_battle.RunTo(4 * Second - 5);
        Assert.Equal((140, true), (Data.HP, m_player.ColliderEnable));
    }

    [Fact]
    public void A_shield_takes_damage_until_it_breaks_and_its_buff_with_it()
    {
        Buffs.AddBuff(TestBuffs.ShieldValue, null);
        Buffs.AddBuff(TestBuffs.Shield, null);
        TestBattle.Hit(m_player, 30);
        Assert.Equal((200, 70), (Data.HP, Data.Shield));
        TestBattle.Hit(m_player, 90);
        Assert.Equal((180, 0), (Data.HP, Data.Shield));
        m_battle.RunTo(3);
        Assert.Null(Buffs.GetBuffItem(TestBuffs.Shield));
        Assert.NotNull(Buffs.GetBuffItem(TestBuffs.ShieldValue));
    }

    [Fact]
    public void A_no_death_count_leaves_one_HP_once()
    {
        Buffs.AddBuff(TestBuffs.NoDeathCount, null);
        Buffs.AddBuff(TestBuffs.NoDeath, null);
        TestBattle.Hit(m_player, 199);
        Assert.Equal((1, 1), (Data.HP, Data.NoDeathCount));
        TestBattle.Hit(m_player, 500);
        Assert.Equal((1, 0), (Data.HP, Data.NoDeathCount));
        TestBattle.Hit(m_player, 1);
        Assert.True(m_player.IsDied);
    }

    [Fact]
    public void Kills_rest_and_hits_bring_strength()
    {
        MonsterEntity[] monsters = [.. Enumerable.Range(0, 4).Select(_ => m_battle.AddMonster(TestTables.Fence))];
        m_battle.RunTo(8);
        Buffs.AddBuff(TestBuffs.Bloodlust, null);
        for (int i = 0; i < monsters.Length; i++)
        {
            TestBattle.Hit(monsters[i], 100, m_player);
            Assert.Equal((i + 1) / 2, Buffs.GetBuffStackNum(TestBuffs.Strength));
        }

        Buffs.AddBuff(TestBuffs.Revenge, null);
        TestBattle.Hit(m_player, 1);
        Assert.Equal(3, Buffs.GetBuffStackNum(TestBuffs.Strength));

        Buffs.RmvBuff(TestBuffs.Strength);
        Buffs.AddBuff(TestBuffs.Calm, null);
        m_battle.RunTo(11 + Second);
        Assert.Equal(1, Buffs.GetBuffStackNum(TestBuffs.Strength));
        Buffs.AddBuff(TestBuffs.Stun, null);
        Assert.Equal(0, Buffs.GetBuffStackNum(TestBuffs.Strength));
    }

    [Fact]
    public void A_skill_that_stands_for_another_has_its_changes_and_gives_its_place_back()
    {
        SkillCaster skills = m_player.SkillCaster!;
        bool[] Running() => [skills.CheckAttachSkillExist(TestBuffs.SwordSkill), skills.CheckAttachSkillExist(TestBuffs.RingSkill)];
        Assert.True(m_player.RandomSkillCmpt!.ProcessLibrarySkill(TestTables.Sword, false));
        Buffs.AddBuff(TestBuffs.SwordCare, null);
        Buffs.AddBuff(TestBuffs.Exchange, null);
        m_battle.RunTo(5);
        Assert.Equal([false, true], Running());
        FP ratio = 2;
        Buffs.ProcessSkillAttr(TestBuffs.RingSkill, (int)ActorAttrDataType.SkillDamageRatio, ref ratio);
        Assert.Equal(3, ratio);
        Buffs.RmvBuff(TestBuffs.Exchange);
        m_battle.RunTo(9);
        Assert.Equal([true, false], Running());
    }

    [Fact]
    public void A_skill_that_moves_refine_counts_for_what_was_learned_and_starts_plain_in_a_new_life()
    {
        SkillCaster skills = m_player.SkillCaster!;
        RandomSkillCmpt learned = m_player.RandomSkillCmpt!;
        string Running() => $"{skills.CheckAttachSkillExist(TestBuffs.SwordSkill)} {skills.CheckAttachSkillExist(TestBuffs.RingSkill)}";
        void Move() => ActorEntityEventHelper.SendUseActiveSkill(m_player, 1, new UseActiveSkillEventParam(true, false, default));
        learned.ProcessLibrarySkill(TestTables.Sword, false);
        Buffs.AddBuff(TestBuffs.Refinement, null);
        Move();
        Assert.Equal("True False", Running());
        Move();
        m_battle.RunTo(5);
        Assert.Equal("False True", Running());
        Assert.True(learned.AddSkillDamgeByDamageSource(new SkillImpactSource { m_skillId = TestBuffs.RingSkill }, 7));

        TestBattle.Hit(m_player, 1000);
        m_battle.RunTo(9);
        m_battle.Context.logic!.RelivePlayer(m_player, FP.One, 0);
        Assert.Equal("True False", Running());
        Assert.True(learned.AddSkillDamgeByDamageSource(new SkillImpactSource { m_skillId = TestBuffs.SwordSkill }, 7));
        Assert.Equal(14, learned.GetSkillDamageByRandom(TestTables.Sword));
    }

    [Fact]
    public void Strength_against_the_weak_costs_a_draw_only_against_them()
    {
        MonsterEntity monster = m_battle.AddMonster(TestTables.Fence);
        Buffs.AddBuff(TestBuffs.Finisher, null);
        var twin = new TSRandom(1);
        m_battle.Context.random = new TSRandom(1);
        Assert.Equal(0, Buffs.ProcessAtkVal(monster));
        TestBattle.Hit(monster, 50);
        Assert.Equal(57, Buffs.ProcessAtkVal(monster));
        twin.Next();
        Assert.Equal(twin.Next(), m_battle.Context.random.Next());
    }

    [Fact]
    public void Wind_moves_who_stands_still_and_growth_takes_its_time()
    {
        Buffs.AddBuff(TestBuffs.Wind, null);
        Buffs.AddBuff(TestBuffs.Growth, null);
        m_battle.RunTo(1 + Second);
        Assert.InRange(m_player.Position.x.AsFloat(), -3.2f, -2.5f);
        Assert.Equal(0, m_player.Position.z);
        Assert.Equal(2, m_player.ConfigData.ActorScale);
        Buffs.ClearAllBuff(false);
        FP x = m_player.Position.x;
        m_battle.RunTo(1 + 2 * Second);
        Assert.Equal((x, FP.One), (m_player.Position.x, m_player.ConfigData.ActorScale));
    }
}
