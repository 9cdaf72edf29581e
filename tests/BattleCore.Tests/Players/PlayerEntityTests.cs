/*
 * Checks what belongs to a player beyond movement: his weapon, pets, damage records, MP, gold and
 * transformations. Creation parameters are changed through the callback of AddPlayer before the
 * player exists, then events or hits are applied and his data is read. Some effects are expected
 * at once and others only after RunTo; the battle runs 30 frames a second.
 */
namespace BattleCore.Tests.Players;

public sealed class PlayerEntityTests : IDisposable
{
    private readonly TestBattle m_battle = new();

    public void Dispose() => m_battle.Dispose();

    /// <summary>
    /// The list has three entries with one id repeated, but the tests expect two pets from it.
    /// </summary>
    private static void AddPets(PlayerCreateParam param) =>
        param.m_petList.AddRange([new() { m_petID = 7 }, new() { m_petID = 99 }, new() { m_petID = 7 }]);

    /// <summary>
    /// Filters by type because the player is on the same side. The array is a snapshot, so it has
    /// to be fetched again after a death or revival.
    /// </summary>
    private ActorEntity[] GetPets() => [.. m_battle.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideAtk).Where(a => a is PetEntity { IsDied: false })];

    [Fact]
    public void A_player_needs_a_known_weapon()
    {
        var param = new PlayerCreateParam { weaponID = 5, HP = 1 };
        Assert.Null(m_battle.Add(ActorEntityCreateData.CreatePlayerCreateData(param, ActorEntitySide.SideAtk), default));
        Assert.Empty(m_battle.Context.actorMgr.GetPlayerEntityList());
    }

    [Fact]
    public void Pets_appear_die_and_revive_with_their_player()
    {
        var player = m_battle.AddPlayer(more: AddPets);
        m_battle.RunTo(1);
        Assert.Equal([TSVector.left, TSVector.right], GetPets().Select(pet => pet.Position));

        TestBattle.Hit(player, 500);
        Assert.Empty(GetPets());
        // No frame is run between the hit, the revival and the checks, so pets must follow their
        // player immediately. Half of the maximum of 200 HP gives 100.
        m_battle.Context.logic!.RelivePlayer(player, FP.Half, 0);
        Assert.Equal((100, ActorStateID.Idle, 2), (player.ActorData.HP, player.CurrState, GetPets().Length));
    }

    [Fact]
    public void A_player_who_starts_dead_has_no_pets_until_his_revival()
    {
        var player = m_battle.AddPlayer(more: param =>
        {
            AddPets(param);
            // A player with 0 HP is still created, but as a dead one.
            param.HP = 0;
        });
        m_battle.RunTo(2);
        Assert.True(player.IsDied);
        Assert.Empty(GetPets());
        m_battle.Context.logic!.RelivePlayer(player, 1, 0);
        m_battle.RunTo(4);
        Assert.Equal(2, GetPets().Length);
    }

    [Fact]
    public void A_pets_damage_also_counts_for_its_player()
    {
        var player = m_battle.AddPlayer(more: AddPets);
        var monster = m_battle.AddMonster(TestTables.Boss);
        m_battle.RunTo(10);
        var pet = GetPets()[0];
        TestBattle.Hit(monster, 40, pet);
        Assert.Equal((40, 40, 40), (pet.RealTotalDamage, player.RealTotalDamage, player.GetPetDamages()![7].RealTotalDamage));
        // The record holds up to RecordCap, and a counter holds how often that was exceeded.
        // Exactly at the cap the counter stays 0; one more point leaves 1 in the record and raises
        // the counter to 1.
        player.RealTotalDamage += TestTables.RecordCap - 40;
        Assert.Equal((TestTables.RecordCap, 0), (player.RealTotalDamage, player.RealTotalDamageCnt));
        player.RealTotalDamage += 1;
        Assert.Equal((1, 1), (player.RealTotalDamage, player.RealTotalDamageCnt));
    }

    [Fact]
    public void Kills_give_MP_up_to_the_maximum()
    {
        var player = m_battle.AddPlayer(more: param => param.MP = 5);
        MonsterEntity[] wolves = [m_battle.AddMonster(TestTables.Wolf), m_battle.AddMonster(TestTables.Wolf)];
        m_battle.RunTo(8);
        TestBattle.Hit(wolves[0], 200, player);
        Assert.Equal(9, player.ActorData.MP);
        TestBattle.Hit(wolves[1], 200, player);
        // The first kill gives 4 MP, from 5 to 9. The second would make 13 and is cut to the
        // maximum of 10.
        Assert.Equal(10, player.ActorData.MP);
    }

    [Fact]
    public void Touching_a_charger_hurts_twice_a_second()
    {
        var player = m_battle.AddPlayer();
        m_battle.AddMonster(TestTables.Charger, new TSVector(FP.Half, 0, 0));
        // 31 frames are about one second, which leaves time for two hits of 10.
        m_battle.RunTo(31);
        Assert.Equal(200 - 2 * 10, player.ActorData.HP);
    }

    [Fact]
    public void Gold_is_rounded_for_each_drop()
    {
        var booty = m_battle.AddPlayer(more: param => param.m_baseAttrData.AddGetMoneyRatio = FP.Half).GetBootyMgr()!;
        booty.OnActorDrop([new BootyConfig { ItemType = 1 }, new BootyConfig { ItemType = 2, ItemCnt = 10 }], true);
        booty.OnActorDrop([new BootyConfig { ItemType = 2, ItemCnt = 5 }], false);
        // With a bonus of one half, 10 becomes 15 and 5 becomes 7.5, of which 7 count: 22 in all.
        // ShowGold has only the 15 of the drop that was passed with true.
        Assert.Equal((22ul, 15ul), (booty.Gold, booty.ShowGold));
        Assert.Equal([(1, 0), (2, 22)], booty.FinalBootyAward().Select(b => (b.ItemType, b.ItemCnt)));
    }

    /// <summary>The duration of 2.5 seconds is rounded up to three ticks.</summary>
    [Fact]
    public void Repeated_requests_for_a_transformation_cost_one_use()
    {
        var player = m_battle.AddPlayer(more: param =>
            param.m_allBianShenList.Add(new BianShenEntry { m_bianShenType = 5, m_isFighting = true, m_leftBianShenCount = 2 }));
        var entry = player.ActorData.GetBianShenEntry(5)!;
        m_battle.RunTo(1);
        ActorEntityEventHelper.SetActorBianShenStart(player, 5);
        ActorEntityEventHelper.SetActorBianShenStart(player, 5);
        Assert.Equal(1, entry.m_leftBianShenCount);

        // Three ticks of a second are 90 frames, so the transformation begun at frame 1 lasts
        // until about frame 91. A request at 88 is ignored and costs nothing, but one at 92 spends
        // the last use.
        m_battle.RunTo(88);
        ActorEntityEventHelper.SetActorBianShenStart(player, 5);
        Assert.Equal(1, entry.m_leftBianShenCount);
        m_battle.RunTo(92);
        ActorEntityEventHelper.SetActorBianShenStart(player, 5);
        Assert.Equal(0, entry.m_leftBianShenCount);
        // The second transformation is over by now, but no use is left, so the request must not
        // take the count below zero.
        m_battle.RunTo(190);
        ActorEntityEventHelper.SetActorBianShenStart(player, 5);
        Assert.Equal(0, entry.m_leftBianShenCount);
    }

    /// <summary>The second of two transformations has a use left at first. Each use is spent before the next move.</summary>
    [Theory]
    [InlineData(5, "101001000000", 2, 0)]
    [InlineData(0, "100100100000", 0, 2)]
    [InlineData(4, "100000000000", 0, 0)]
    public void Skill_uses_restore_transformations(uint kind, string expected, int first, int second)
    {
        var player = m_battle.AddPlayer(more: static param => param.m_allBianShenList.AddRange(new[] { 5, 6 }.Select(static type =>
        {
            var owned = new BianShenEntry { m_bianShenType = type, m_isFighting = true, m_leftBianShenCount = type - 5 };
            owned.AddSkillId(1);
            return owned;
        })));
        BianShenEntry[] entries = [player.ActorData.GetBianShenEntry(5)!, player.ActorData.GetBianShenEntry(6)!];
        // The results show the meaning of the parameters: three moves for each restoration, one
        // use restored, the kind, and at most two restorations.
        new BuffAddBianShenNumFunc().Create(null!, player, new BuffFuncData { FuncParam = [3, 1, kind, 2] });
        var left = "";
        for (var i = 0; i < expected.Length; i++)
        {
            ActorEntityEventHelper.SendUseActiveSkill(player, 1, new UseActiveSkillEventParam(isZhaoShi: true, haveDest: false, destPos: default));
            left += entries.Sum(static entry => entry.m_leftBianShenCount);
            // Spends what was left, so that the next digit shows only what the next move restores.
            Array.ForEach(entries, static entry => entry.m_leftBianShenCount = 0);
        }

        Assert.Equal((expected, first, second), (left, entries[0].m_addBianShenCount, entries[1].m_addBianShenCount));
    }
}
