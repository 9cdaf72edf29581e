/*
 * Checks what pick-ups do to the hero, his enemies and their projectiles. StartBattle prepares the
 * same seeded battle each time, PickUp drops a thing at the hero's feet and lets a second pass,
 * and then either a condition from s_effects is polled or a measurement is taken. The shield and
 * the quicksand are judged against a second battle without the pick-up. As StoryBattle requires,
 * everything runs inside BattleHost.Run.
 */
using BattleCore;

namespace PracticeServer.Tests.Story;

/// <summary>Checks the effects of pick-ups.</summary>
public sealed class PickUpTests
{
    private const uint c_archers = 201, c_sword = 10001, c_experience = 1, c_jade = 10, c_sand = 11;

    /// <summary>Times in seconds: until enemies are near, until the pick-up has worked, and how long a shield or slower projectiles are watched.</summary>
    private const int c_calm = 8, c_patience = 4, c_watch = 10;

    /// <summary>A place with experience orbs, out of the hero's reach.</summary>
    private static readonly TSVector s_aside = new(8, 0, 0);

    /// <summary>The pick-ups, each with the value that shows its effect.</summary>
    private static readonly Dictionary<uint, Predicate<PlayerEntity>> s_effects = new()
    {
        [4] = static hero => hero.ActorData.HpPercent > FP.EN1 * 7,
        [6] = static hero => hero.Context.levelMapGrid2dMgr.CollectDataIndexer
            .GetGridExpCollectList(new(hero.Position.x + s_aside.x, hero.Position.z + s_aside.z)) is null,
        [7] = static hero => hero.GetSkillDataByDamageSource(401, 0).RealTotalDamage > 0,
        [8] = static hero => GetEnemies(hero).Exists(static foe => foe.BuffMgr!.GetBuffStackNum(2103) > 0),
        [9] = static hero => GetEnemies(hero).Exists(static foe => foe.BuffMgr!.GetBuffStackNum(2104) > 0),
        [12] = static hero => hero.ActorData.AttrData.FireAtk > FP.Zero,
        [13] = static hero => hero.RandomSkillCmpt!.GetSkillLv(12) == 1,
    };

    /// <summary>
    /// The cases are the keys of s_effects, so a new entry there is tested without further changes.
    /// </summary>
    public static TheoryData<uint> PickUps => [.. s_effects.Keys];

    [Theory]
    [MemberData(nameof(PickUps))]
    public async Task A_pick_up_has_its_effect_within_seconds(uint thing) => Assert.True(await BattleHost.Run(() =>
    {
        var battle = StartBattle();
        // The effect must be absent beforehand, otherwise the pick-up would prove nothing.
        Assert.False(s_effects[thing](battle.Hero));
        PickUp(battle, thing);
        // PickUp has already simulated a second. The effect is then looked for before each of up
        // to 120 further frames, so one that shows only briefly is noticed too.
        for (var frame = 0; frame < c_patience * StoryBattle.Fps; frame++, battle.Step())
        {
            if (s_effects[thing](battle.Hero))
                return true;
        }

        return false;
    }));

    [Fact]
    public Task The_jade_shield_blocks_all_damage() => BattleHost.Run(static () =>
    {
        // Shows that the hero does lose health in this time without the shield. Without that, a
        // loss of zero below would mean nothing.
        Assert.True(MeasureLostHealth(StartBattle()) > 0);
        var battle = StartBattle();
        PickUp(battle, c_jade);
        Assert.Equal(0, MeasureLostHealth(battle));
        return true;
    });

    [Fact]
    public Task Quicksand_halves_the_speed_of_enemy_projectiles() => BattleHost.Run(static () =>
    {
        var plain = MeasureProjectileSpeed(StartBattle());
        var battle = StartBattle();
        PickUp(battle, c_sand);
        // The tolerance is absolute: a plain speed of 8 has to become 4, give or take 0.1.
        Assert.Equal(plain / 2, MeasureProjectileSpeed(battle), 0.1);
        return true;
    });

    /// <summary>A wounded hero with enough health to survive the test.</summary>
    private static StoryBattle StartBattle()
    {
        var battle = new StoryBattle(c_archers, StoryHero.CreateForLevel(c_archers, c_sword), seed: 6, moves: false, chooses: false, static fighter =>
        {
            // Health is multiplied by 20 so that he survives, then halved. Starting at half keeps
            // the condition of pick-up 4, more than 0.7, false until he is healed.
            fighter.PlayerData.AttrData.MaxHP *= 20;
            fighter.PlayerData.ActorRunData.Hp = fighter.PlayerData.AttrData.MaxHP / 2;
        });
        for (var frame = 0; frame < c_calm * StoryBattle.Fps; frame++)
            battle.Step();

        // Pick-up 6 is tested by the orbs at this place being gone, so one has to lie there first.
        // It is 8 away, and the hero doesn't walk.
        battle.Battle.Context.logic!.CreateCollectItem(c_experience, battle.Hero.Position + s_aside, battle.Hero, 0);
        battle.Step();
        return battle;
    }

    private static void PickUp(StoryBattle battle, uint thing)
    {
        battle.Battle.Context.logic!.CreateCollectItem(thing, battle.Hero.Position, battle.Hero, 0);
        for (var frame = 0; frame < StoryBattle.Fps; frame++)
            battle.Step();
    }

    private static int MeasureLostHealth(StoryBattle battle)
    {
        var before = battle.Hero.ActorData.HP;
        for (var frame = 0; frame < c_watch * StoryBattle.Fps; frame++)
            battle.Step();

        // This is the net loss: health regained in the meantime would lower it.
        return before - battle.Hero.ActorData.HP;
    }

    /// <summary>Distance that the first enemy's projectile moves in a second.</summary>
    private static double MeasureProjectileSpeed(StoryBattle battle)
    {
        for (var frame = 0; frame < c_watch * StoryBattle.Fps; frame++)
        {
            var flying = battle.Battle.Context.bulletMgr.m_listBullet;
            // Positions are copied before the step, because the step moves the projectiles. Those
            // cast by the hero are left out.
            var shots = flying.Where(static shot => shot.m_caster is MonsterEntity).ToDictionary(static shot => shot, static shot => shot.transform.position);
            battle.Step();
            foreach (var (shot, from) in shots.Where(shot => flying.Contains(shot.Key)))
            {
                // Projectiles that vanished or haven't moved are skipped. The way of one frame
                // times 30 gives the speed, so 0.2 becomes 6 per second.
                if ((shot.transform.position - from).magnitude.AsFloat() is > 0 and var way)
                    return way * StoryBattle.Fps;
            }
        }

        // No enemy projectile moved within the ten seconds.
        return 0;
    }

    private static List<ActorEntity> GetEnemies(PlayerEntity hero) => hero.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef);
}
