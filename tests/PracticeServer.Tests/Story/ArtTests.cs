/*
 * Runs scripted battles and checks that arts, forms, pets, treasures and gems change them as
 * expected; one test reads the config tables alone. Most tests hand a lambda to BattleHost.Run,
 * where StartBattle builds a seeded battle and adjusts the fighter's data before it begins.
 * RunUntil then steps that battle until a condition on the hero holds, so an effect that doesn't
 * show in time returns false and fails the assertion. Effects that leave no lasting state are
 * caught by listeners for SkillImpacted, which have to be attached before the first step.
 */
using BattleCore;
using net;

namespace PracticeServer.Tests.Story;

/// <summary>Checks the effects of a hero's arts, companions and treasures in battles.</summary>
public sealed class ArtTests
{
    /// <summary>
    /// Limit in battle time, not real time: RunUntil takes at most this many seconds' worth of
    /// steps.
    /// </summary>
    private const int c_seconds = 100;
    /// <summary>
    /// The sword is an item ID for the hero's equipment; the other two are level IDs.
    /// </summary>
    private const uint c_sword = 10001, c_archers = 202, c_robbers = 302;

    /// <summary>The passive arts, each with the value in the battle that shows its effect.</summary>
    private static readonly Dictionary<(uint Art, int Level), Predicate<PlayerEntity>> s_effects = new()
    {
        [(11, 4)] = static hero => hero.SkillCaster!.CheckAttachSkillExist(205),
        [(21, 3)] = static hero => hero.ActorData.AttrData.DamageReduceRatio > FP.One / 5,
        [(22, 1)] = static hero => hero.CanIgnoreWater(),
        [(26, 1)] = static hero => hero.RandomSkillCmpt!.GetSkillDamageByRandom(26) > 0,
        [(27, 1)] = static hero => GetEnemies(hero).Any(foe => foe.ActorData.HpPercent < FP.EN1 * 3 && hero.BuffMgr!.ProcessCritRatio(foe) == FP.One),
        [(28, 1)] = static hero => GetBuffStacks(hero, 2061) >= 3,
        [(29, 1)] = static hero => hero.ActorData.MP > 70 && hero.Context.time < 25, // Kills alone take longer.
        [(29, 2)] = static hero => GetBuffStacks(hero, 2062) > 0,
        [(29, 3)] = static hero => hero.ActorData.BianShenEntrys[0]!.m_addBianShenCount > 0,
        [(30, 1)] = static hero => GetEnemies(hero).Any(static foe => foe.CurrState == ActorStateID.Stun),
        [(32, 1)] = static hero => hero.GetBootyMgr()!.FinalBootyAward() is [{ ItemCnt: 60 }],
        [(33, 1)] = static hero => GetBuffStacks(hero, 2063) > 0,
        [(34, 1)] = static hero => GetBuffStacks(hero, 2064) > 0,
        [(35, 1)] = static hero => GetBuffStacks(hero, 2021) >= 5,
    };

    /// <summary>
    /// The theory takes its cases from the keys, so a new entry in the dictionary is a new test
    /// without further changes.
    /// </summary>
    public static IEnumerable<object[]> PassiveArts => s_effects.Keys.Select(static art => new object[] { art.Art, art.Level });

    [Theory]
    [MemberData(nameof(PassiveArts))]
    public async Task A_passive_art_has_its_effect(uint art, int level) => Assert.True(await BattleHost.Run(() =>
    {
        // The form's type has to be the same in both lists filled below: the forms he owns and the
        // forms' state in this battle.
        const int form = 1;
        // For arts 26, 28 and 34 the hero stands still; for the others he walks.
        var battle = StartBattle(c_archers, moves: art is not (26 or 28 or 34), fighter =>
        {
            var (data, run) = (fighter.PlayerData.BaseData, fighter.PlayerData.ActorRunData);
            data.BianShenList.Add(new() { BianShenType = form, StarLevel = 1, BianShenSkillList = [23111] });
            run.BianShenList.Add(new() { BianShenType = form });
            run.Mp = fighter.PlayerData.AttrData.MaxMP / 2;
            if (art is 26 or 29)
                run.Hp = fighter.PlayerData.AttrData.MaxHP *= 20; // He must survive until the archers come, or until his third skill.
        });
        // Reads the first art that this one depends on. The row must exist and list at least one
        // entry; an ID of 0 there means that nothing is needed.
        var needed = Tables<ResDef.RandomSkillLibraryConfig>.Get(row => row.ID == art && row.Level == level).DependSkills[0];
        // The needed art is learned first, at the level the table asks for, because the art under
        // test builds on it. Arts up to 20 skip this step.
        if (art > 20 && needed.ID != 0)
            battle.Hero.RandomSkillCmpt!.ProcessLibrarySkill(needed.ID, needed.Lv, false);

        battle.Hero.RandomSkillCmpt!.ProcessLibrarySkill(art, level, false);
        // These effects show only in answer to a move, so RunUntil casts 24011 every second for
        // them. For the others 0 means that no move is cast.
        var answersMoves = (art, level) is (11, _) or (29, 3);
        return RunUntil(battle, s_effects[(art, level)], answersMoves ? 24011u : 0);
    }));

    /// <summary>The pause on the immortal path shows an art's first bonus times its level.</summary>
    [Fact]
    public void Arts_sold_on_the_immortal_path_grow_by_the_same_bonus_each_level()
    {
        // A set of IDs, since every row of the art table is looked up in it below.
        var sold = Tables<ResDef.XianDaoSkillGoodsConfig>.Rows.Select(static goods => goods.SkillID).ToHashSet();
        var arts = Tables<ResDef.RandomSkillLibraryConfig>.Rows.Where(row =>
            row.BuffID != 0 && row.ClasifyType == (byte)RandomSkillClasifyType.RandomSkillFuncDefType && sold.Contains(row.ID));
        // The bonus has to be linear: if level 1 gives 0.1, level 3 must give 0.3. The tolerance
        // absorbs the rounding of floats.
        Assert.All(arts, static art => Assert.Equal(BonusOf(art.BuffID, 1) * art.Level, BonusOf(art.BuffID, art.Level), 0.0001f));

        // The art's level serves as the stack number of its buff, so a row is needed for each
        // level that is compared.
        static float BonusOf(int buff, int level) => Tables<ResDef.BuffAttrConfig>.Get(row => row.BuffID == buff && row.StackNum == level).AttrData[0].Value;
    }

    /// <summary>Skills must also work while the hero is moving.</summary>
    [Theory]
    [InlineData(24011)]
    [InlineData(24021)]
    [InlineData(24031)]
    [InlineData(24041)]
    public async Task A_skill_hits_while_the_hero_walks(uint move) =>
        Assert.True(await BattleHost.Run(() => RunUntil(StartBattle(c_robbers, moves: true), hero => GetDamageOf(hero, move) > 0, move)));

    /// <summary>The last two forms share the rows of their bonuses.</summary>
    [Theory]
    [InlineData(23431)]
    [InlineData(23442)]
    public async Task A_bonus_that_two_forms_give_counts_twice(uint bonus)
    {
        // Three separate battles with the same seed, in which the hero has none, one and two of
        // the forms.
        var strength = await BattleHost.Run(() => Enumerable.Range(0, 3).Select(GetStrengthWith).ToArray());
        // Without this check a bonus that does nothing would pass, as twice 0 is 0.
        Assert.True(strength[1] > strength[0]);
        // With strengths of 1000, 1050 and 1100 both sides are 100. A difference of up to 1 is
        // accepted for rounding.
        Assert.Equal(2 * (strength[1] - strength[0]), strength[2] - strength[0], 1d);

        // Adds health and damage, so that one measure notices a bonus to either. The attributes
        // are read before the first step, so no fighting has changed them.
        double GetStrengthWith(int forms)
        {
            var attrs = StartBattle(c_archers, moves: false, fighter =>
            {
                var data = fighter.PlayerData.BaseData;
                for (var i = 0; i < forms; i++)
                {
                    // The types are 4 and 5, and both get the same bonus ID, which is the case
                    // where one of the two could get lost.
                    data.BianShenList.Add(new() { BianShenType = i + 4, StarLevel = 1, BianShenSkillList = [bonus] });
                    fighter.PlayerData.ActorRunData.BianShenList.Add(new() { BianShenType = i + 4 });
                }
            }).Hero.ActorData.AttrData;
            return (double)(attrs.MaxHP + attrs.Damage);
        }
    }

    /// <summary>
    /// Works in two phases: the hero first has to die, and then has to be alive again within ten
    /// seconds of battle.
    /// </summary>
    [Fact]
    public async Task The_lamp_revives_its_owner() => Assert.True(await BattleHost.Run(static () =>
    {
        var battle = StartBattle(c_archers, moves: false, static fighter =>
            fighter.PlayerData.BaseData.FaBaoList.Add(new() { FaBaoID = 23104, Star = 1 }));
        // Only the hero's death ends this loop, so the set-up must let him lose: he stands still
        // and his own skills are cleared.
        while (!battle.Hero.IsDied)
            battle.Step();

        // Stops at the first step in which he lives again, so a second death can't hide the
        // revival.
        for (var i = 0; i < StoryBattle.Fps * 10 && battle.Hero.IsDied; i++)
            battle.Step();

        return !battle.Hero.IsDied;
    }));

    /// <summary>At its last level the rabbit throws two volleys of three needles, and one more for each enemy hit.</summary>
    [Theory]
    [InlineData(2, 1)]
    [InlineData(3, 3)]
    [InlineData(5, 7)]
    public async Task The_rabbits_needles_increase_with_its_quality(int quality, int needles) => Assert.True(await BattleHost.Run(() => RunUntil(
        StartBattle(c_archers, moves: true, fighter =>
        {
            // The pet gets the hero's attributes. The condition below counts the pet's projectiles
            // that are in flight at the same moment, not all it has thrown.
            fighter.PlayerData.BaseData.PetData.Add(new() { PetID = 22001, Quality = quality, Level = 1, AttrData = fighter.PlayerData.AttrData });
        }),
        hero => hero.Context.bulletMgr.m_listBullet.Count(static shot => shot.m_caster is PetEntity) >= needles)));

    /// <param name="struck">Number of enemies hit within half a second.</param>
    [Theory]
    [InlineData(22002, 1, 2)]
    [InlineData(22002, 2, 5)]
    [InlineData(22003, 1, 2)]
    [InlineData(22003, 2, 5)]
    [InlineData(22004, 1, 3)]
    [InlineData(22004, 2, 5)]
    public async Task A_pets_skill_hits_as_many_enemies_as_described(int pet, int quality, int struck) => Assert.True(await BattleHost.Run(() =>
    {
        var battle = StartBattle(c_robbers, moves: true, fighter =>
        {
            // Multiplies the maximum by 20 and sets the current health to the new maximum in one
            // assignment.
            fighter.PlayerData.ActorRunData.Hp = fighter.PlayerData.AttrData.MaxHP *= 20;
            fighter.PlayerData.BaseData.PetData.Add(new() { PetID = pet, Quality = quality, Level = 1, AttrData = fighter.PlayerData.AttrData });
        });
        // One entry for each hit by a pet, so the same enemy can appear several times.
        var blows = new List<(ActorEntity Foe, FP Time)>();
        // Enemies appear during the battle, so each gets its listener when it is created. Actors
        // that existed before this line are not watched.
        battle.Battle.Context.actorMgr.OnActorCreate += foe => foe.Event.AddEventListener<ActorEntity?, DamageInfo, SkillImpactData, SkillImpactSource?>(
            ActorEntityEventType.SkillImpacted, (caster, _, _, _) =>
            {
                if (caster is PetEntity)
                    blows.Add((foe, battle.Battle.Context.time));
            });
        // Counts different enemies in a sliding window. Hits on A at 3.0 and 3.2 and on B at 3.1
        // make two at 3.3, not three.
        return RunUntil(battle, hero => blows.Where(blow => hero.Context.time - blow.Time < FP.Half).DistinctBy(static blow => blow.Foe).Count() >= struck);
    }));

    /// <summary>The hero stands still, because he would step out of the explosion. Tries several seeds, because some wisps die too far away.</summary>
    [Fact]
    public async Task A_wisp_explodes_where_it_dies() =>
        Assert.True(await BattleHost.Run(static () => Enumerable.Range(1, 10).Any(static seed =>
        {
            // ID of the explosion's skill, by which its hit is told from the wisp's other attacks.
            const uint burst = 324;
            var battle = StartBattle(601, moves: false, static fighter =>
            {
                StoryHero.Grow(fighter, hasGifts: true);
                fighter.PlayerData.ActorRunData.Hp = fighter.PlayerData.AttrData.MaxHP *= 20;
            }, seed);
            var isBurnt = false;
            // Once true, the flag stays true, whatever hits him later. A hit without a source
            // doesn't count.
            battle.Hero.Event.AddEventListener<ActorEntity?, DamageInfo, SkillImpactData, SkillImpactSource?>(
                ActorEntityEventType.SkillImpacted, (_, _, _, source) => isBurnt |= source?.m_skillId == burst);
            return RunUntil(battle, _ => isBurnt);
        })));

    /// <summary>
    /// Compares two battles that differ only in the gem. A first hit of 100 without it must be
    /// exactly 84 with it.
    /// </summary>
    [Fact]
    public Task A_gem_in_armour_reduces_damage_by_its_defence() => BattleHost.Run(static () =>
    {
        const uint gem = 19014;
        const int defence = 16;
        Assert.Equal(MeasureFirstHit([]) - defence, MeasureFirstHit(new() { [1] = gem }));
        return true;
    });

    /// <summary>
    /// Returns the first damage above 0 that a monster does to the hero, or 0 if the battle ends
    /// before that. Level, seed and standing still are fixed, so that two calls can be compared.
    /// </summary>
    private static int MeasureFirstHit(Dictionary<uint, uint> gemsInArmour)
    {
        var role = StoryHero.CreateForLevel(c_archers, c_sword);
        // The armour is found as the first piece that isn't the sword, which relies on what
        // CreateForLevel puts into the bag.
        role.Get<Bag>().Pieces.First(static piece => piece.ItemId != c_sword).Stones = gemsInArmour;
        var battle = new StoryBattle(c_archers, role, seed: 5, moves: false, chooses: false);
        var blow = 0;
        // Once blow is set, later hits leave it as it is. A hit of 0 damage doesn't count, and the
        // next one is taken instead.
        battle.Hero.Event.AddEventListener<ActorEntity?, DamageInfo, SkillImpactData, SkillImpactSource?>(
            ActorEntityEventType.SkillImpacted, (caster, damage, _, _) => blow = blow == 0 && caster is MonsterEntity ? damage.damage : blow);
        while (blow == 0 && !battle.IsOver)
            battle.Step();

        return blow;
    }

    /// <summary>The hero doesn't use skills by himself, so that the test can use his energy.</summary>
    private static StoryBattle StartBattle(uint level, bool moves, Action<CSActorBattleData>? configure = null, int seed = 5) =>
        new(level, StoryHero.CreateForLevel(level, c_sword), seed, moves, chooses: false, fighter =>
        {
            // Cleared before configure runs, so a test can still add skills of its own.
            fighter.PlayerData.BaseData.ZhaoShiSkillList.Clear();
            configure?.Invoke(fighter);
        });

    /// <summary>Runs the battle until the condition holds. Returns false when the battle or the time is over before.</summary>
    private static bool RunUntil(StoryBattle battle, Predicate<PlayerEntity> condition, uint move = 0)
    {
        // The condition is examined before each step, and so also on the battle's initial state.
        for (var i = 0; i < StoryBattle.Fps * c_seconds && !battle.IsOver; i++)
        {
            if (condition(battle.Hero))
                return true;

            // Casts at step 0 and then once for each second of battle, so an attempt that has no
            // effect is repeated.
            if (move != 0 && i % StoryBattle.Fps == 0)
                battle.Cast(move);

            battle.Step();
        }

        return false;
    }

    private static int GetBuffStacks(PlayerEntity hero, int buff) => hero.BuffMgr!.GetBuffStackNum(buff);

    private static int GetDamageOf(PlayerEntity hero, uint skill) => hero.GetSkillDataByDamageSource(skill, 0).RealTotalDamage;

    private static List<ActorEntity> GetEnemies(PlayerEntity hero) => hero.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef);
}
