/*
 * Runs simulated battles and checks what skills, monsters and special levels do in them. Each test
 * body goes through BattleHost.Run, because StoryBattle needs a thread of that host, and builds
 * its own battle with a fixed seed. Tests that look for an event use RunUntil with a condition on
 * actors. Tests of marks leave the hero where he is and move the centre of the strike around him,
 * asking the battle's own hit test whether he is found. The others step for a set time and then
 * read the state.
 */
using BattleCore;

namespace PracticeServer.Tests.Story;

/// <summary>Checks skills and monsters in the levels that are designed around them.</summary>
public sealed class FieldTests
{
    /// <summary>
    /// Seeds 1 to 10 are tried in turn. Any stops at the first battle that shows the event, so a
    /// test fails only if none of the ten does.
    /// </summary>
    private const int c_tries = 10;
    private const uint c_sword = 10001, c_archers = 202, c_snow = 501, c_river = 30201, c_oldWolf = 503, c_immortalPath = 24001;

    /// <summary>Effects that show as a ring where a blow will land.</summary>
    private static readonly string[] s_rings = ["Effect/Battle/eff_Warn", "Effect/Battle/eff_WarnArea", "Effect/Battle/eff_WarnField"];

    [Fact]
    public Task The_wall_of_swords_stops_only_enemy_projectiles() => BattleHost.Run(() =>
    {
        const uint ring = 13;
        var battle = StartBattle(c_archers, seed: 1);
        battle.Hero.RandomSkillCmpt!.ProcessLibrarySkill(ring, 4, false);
        battle.Step();
        battle.Step();
        // The side given is the one that a projectile is aimed at: SideAtk stands for shots at the
        // hero, SideDef for his own shots at monsters.
        Assert.True(HasShieldAgainst(battle.Hero, ActorEntitySide.SideAtk));
        Assert.False(HasShieldAgainst(battle.Hero, ActorEntitySide.SideDef));
        return battle;
    });

    /// <summary>Tries several seeds, because the hero doesn't reach the torch in every battle.</summary>
    [Fact]
    public async Task The_torch_breaks_the_old_wolfs_toughness() =>
        Assert.True(await BattleHost.Run(static () => Enumerable.Range(1, c_tries).Any(static seed => RunUntil(StartBattle(c_oldWolf, seed), IsBroken))));

    [Fact]
    public async Task Snow_wolves_dodge_by_leaping() =>
        Assert.True(await BattleHost.Run(static () => Enumerable.Range(1, c_tries).Any(static seed => RunUntil(StartBattle(c_snow, seed), IsLeaping))));

    /// <summary>
    /// For every skill that shows rings where it will strike: whoever stands outside of a ring is safe, on each side of it; whoever stands well inside is not.
    /// </summary>
    [Fact]
    public Task A_mark_on_the_ground_hits_only_who_stands_in_it() => BattleHost.Run(() =>
    {
        const int ways = 36;
        var battle = StartBattle(c_snow, seed: 1);
        battle.Step();
        // Several rows can share one SkillDispID, so Distinct keeps a skill from being checked
        // repeatedly. NotEmpty below matters because Assert.All passes on an empty list.
        var skills = Tables<ResDef.SkillBaseConfg>.Rows.Select(static row => (int)row.SkillDispID).Distinct().ToList()
            .FindAll(static skill => GetRings(skill).Any());
        Assert.NotEmpty(skills);
        Assert.All(skills, skill => Assert.All(SkillDispConfigMgr.Instance.GetSkillDispData(skill)!.m_allElemShootPoint!, area =>
        {
            // A strike is paired with the ring of the same event and shoot id. If there is none,
            // the skill's first ring stands in, and the timing below is compared only if the event
            // types agree.
            var ring = GetRings(skill).FirstOrDefault(ring => IsSameTrigger(ring, area)) ?? GetRings(skill).First();
            // When both start from the same event, the ring has to vanish at the moment the strike
            // lands, so its lifetime equals the delay of the strike. Areas without an impact are
            // exempt.
            if (ring.m_triggleRepeat.m_eventType == area.m_triggleRepeat.m_eventType && area.m_impactData.m_ImpactType != SkillImpactType.IMPACT_NONE)
                Assert.Equal(ring.m_effectInfo.m_lifeTime, area.m_shootFireCount.m_delayStart);

            // The scale of the ring serves as the distance between its centre and the hero. At the
            // full scale none of the 36 directions may hit, at half of it all 36 must.
            Assert.Equal(0, CountHitsFrom(ring.m_effectInfo.m_scale, area));
            Assert.Equal(ways, CountHitsFrom(ring.m_effectInfo.m_scale / 2, area));
        }));
        return battle;

        // The directions are 10 degrees apart. The hero stays put and the centre moves, so a place
        // east of the mark is tested by putting the mark to the west.
        int CountHitsFrom(FP distance, SkillElemShootPoint area) => Enumerable.Range(0, ways).Select(static way => FP.PiTimes2 * way / ways).Count(angle =>
        {
            List<ActorEntity> found = [];
            var middle = battle.Hero.Position + (new TSVector(TSMath.Cos(angle), 0, TSMath.Sin(angle)) * distance);
            var side = new ActorEntitySideFilter(battle.Hero.ActorEntitySide, false);
            battle.Battle.Context.shootUtil.CheckShootPointTarget(middle, TSVector.forward, area.m_shootTestParam, side, found, gainVal: 0);
            return found.Contains(battle.Hero);
        });
    });

    /// <summary>The same for marks of other shapes around the hero: one place lies just outside of the nearest mark's edge, the other inside.</summary>
    [Theory]
    [InlineData(342, 0, 1.7, 0, 1.5)]
    [InlineData(343, 1.15, 0, 1, 0)]
    [InlineData(344, 2.1, 0, 2.9, 0)]
    [InlineData(345, 1, -0.7, 0.8, -0.6)]
    [InlineData(346, 1.7, 0, 1.4, 0)]
    [InlineData(350, 2.4, 0, 1.5, 0)]
    [InlineData(351, 1.25, 0, 1.1, 0)]
    [InlineData(353, 2.6, 1.5, 0, 3)]
    [InlineData(354, 3.2, 0, 2.2, 0)]
    public Task Rows_lanes_and_nets_spare_who_stands_between_them(int skill, double safeX, double safeZ, double struckX, double struckZ) => BattleHost.Run(() =>
    {
        var battle = StartBattle(c_snow, seed: 1);
        battle.Step();
        // Only the areas of shoot id 1 are tested, which is why the places in the data are meant
        // for the nearest marks.
        var first = SkillDispConfigMgr.Instance.GetSkillDispData(skill)!.m_allElemShootPoint!
            .Where(static area => area.m_triggleRepeat.m_shootId == 1).ToList();
        Assert.False(IsHitAt(safeX, safeZ));
        Assert.True(IsHitAt(struckX, struckZ));
        return battle;

        bool IsHitAt(double x, double z) => first.Exists(area =>
        {
            List<ActorEntity> found = [];
            // Subtracting the place from the hero's position puts him at that place as seen from
            // the skill's origin. For skill 342 and the place (0, 1.7), the origin lies 1.7 behind
            // him in z, and the area's own offset is added to that.
            var middle = battle.Hero.Position - new TSVector(FP.FromFloat((float)x), 0, FP.FromFloat((float)z)) + area.m_position.m_posOffset;
            var way = TSQuaternionUtil.RotateYAxis(TSVector.forward, area.m_position.m_trunDegree);
            var side = new ActorEntitySideFilter(battle.Hero.ActorEntitySide, false);
            battle.Battle.Context.shootUtil.CheckShootPointTarget(middle, way, area.m_shootTestParam, side, found, gainVal: 0);
            return found.Contains(battle.Hero);
        });
    });

    [Fact]
    public Task Wolves_find_the_way_to_the_tree_over_the_bridges() => BattleHost.Run(static () =>
    {
        const int seconds = 40, wolves = 21, bank = 8;
        // The hero is made for stage 501, not for this level: CreateForLevel counts wins until it
        // meets the id, so an id missing from its list would give a hero who has won everything.
        // He neither walks nor chooses skills.
        var battle = new StoryBattle(c_river, StoryHero.CreateForLevel(c_snow, c_sword), seed: 1, moves: false, chooses: false);
        for (var frame = 0; frame < seconds * StoryBattle.Fps; frame++)
            battle.Step();

        var here = battle.Battle.Context.logic!.m_monsterMgr!.GetMonsterList();
        // The count comes first, since the check of positions would also pass if wolves were
        // missing. A wolf with z below 8 counts as being across after 40 seconds, which are 1200
        // frames.
        Assert.Equal(wolves, here.Count);
        Assert.All(here, static wolf => Assert.True(wolf.Position.z < bank, $"{wolf.Position}"));
        return battle;
    });

    [Theory]
    [InlineData(27010)]
    [InlineData(27011)]
    public Task A_sealing_charm_adds_15_percent_attack_against_the_demon_and_his_followers(uint level) => BattleHost.Run(() =>
    {
        var role = StoryHero.CreateForLevel(c_snow, c_sword);
        // One role fights in both places, so the level is the only difference. The tolerance is
        // absolute: an attack of 200 has to become 230, give or take 1.
        Assert.Equal(AttackIn(c_snow) * 1.15, AttackIn(level), 1.0);
        return true;

        double AttackIn(uint place)
        {
            var battle = new StoryBattle(place, role, seed: 1, moves: false, chooses: false);
            // Attack is read after one second of battle, not at once, so that effects applied
            // during the first frames are included.
            for (var frame = 0; frame < StoryBattle.Fps; frame++)
                battle.Step();

            return battle.Hero.ActorData.AttrData.Damage.AsFloat();
        }
    });

    [Fact]
    public Task Ore_left_on_the_ground_is_paid_out_before_the_next_shop() => BattleHost.Run(static () =>
    {
        const int ore = 24001, pieces = 5, worth = 2, stage = 20;
        // The callback runs before StoryBattle copies the skill list, so with the list cleared
        // Step casts no equipped skills.
        var battle = new StoryBattle(c_immortalPath, StoryHero.CreateForLevel(c_snow, c_sword), seed: 1, moves: false, chooses: false, static fighter =>
            fighter.PlayerData.BaseData.ZhaoShiSkillList.Clear());
        var level = battle.Battle.Context.logic!;
        StepTo(2);
        level.StartPlaySpecialLevel(false);
        // The hero stands still and the ore lies away from him, so it isn't picked up by walking.
        for (var i = 0; i < pieces; i++)
            level.CreateCollectItem(ore, new TSVector(7, 0, 9), battle.Hero, 0);

        // Nothing is paid yet at second 20. By second 25 all five pieces have been, at 2 each,
        // which makes 10.
        StepTo(stage);
        Assert.Equal(0, (int)battle.Hero.GetBootyMgr()!.ShowKuangShi);
        StepTo(stage + 5);
        Assert.Equal(pieces * worth, (int)battle.Hero.GetBootyMgr()!.ShowKuangShi);
        return battle;

        // Takes a time on the battle's clock, not a duration, and does nothing if that time has
        // passed.
        void StepTo(int second)
        {
            while (battle.Battle.Context.time < second)
                battle.Step();
        }
    });

    /// <summary>
    /// Recognises rings by the path of their prefab. A skill without display data yields none.
    /// </summary>
    private static IEnumerable<SkillElemEffect> GetRings(int skill) =>
        (SkillDispConfigMgr.Instance.GetSkillDispData(skill)?.m_allElemEffect ?? []).Where(static effect => s_rings.Contains(effect.m_effectInfo.m_prefabPath));

    private static bool IsSameTrigger(SkillElemData one, SkillElemData other) =>
        (one.m_triggleRepeat.m_eventType, one.m_triggleRepeat.m_shootId) == (other.m_triggleRepeat.m_eventType, other.m_triggleRepeat.m_shootId);

    private static StoryBattle StartBattle(uint level, int seed) => new(level, StoryHero.CreateForLevel(level, c_sword), seed, moves: true, chooses: true);

    /// <summary>
    /// Looks at the actors before each step, so a condition that holds at the start counts too.
    /// Returns false once the battle is over or the hero has died.
    /// </summary>
    private static bool RunUntil(StoryBattle battle, Predicate<ActorEntity> condition)
    {
        for (; !battle.IsOver; battle.Step())
        {
            if (battle.Battle.Context.actorMgr.GetAllActors().Exists(condition))
                return true;
        }

        return false;
    }

    /// <summary>
    /// An actor without fire toughness gives null here, and comparing null with zero is false.
    /// </summary>
    private static bool IsBroken(ActorEntity actor) => actor.ActorData.GetElementToughness(ElementType.ELE_FIRE)?.LastBreakTime > FP.Zero;

    /// <summary>
    /// Monsters configured as flying are left out, since their height proves no leap.
    /// </summary>
    private static bool IsLeaping(ActorEntity actor) => actor is MonsterEntity { Cfg.IsFly: 0 } && actor.Position.y > FP.Half;

    /// <summary>Whether a projectile of that side is stopped, in any direction from the hero.</summary>
    private static bool HasShieldAgainst(PlayerEntity hero, ActorEntitySide aimedAt)
    {
        const int ways = 36, reach = 3;
        // Walls, ground and items are masked out, so that a ray within reach can't mistake scenery
        // for a shield.
        var noScenery = new SkillBulletHitLayerMask { m_maskWall = false, m_maskGround = false, m_maskItem = false };
        var shields = ActorEntityLayer.GetBulletSceneColliderLayer(new(aimedAt, false), noScenery, out _);
        return Enumerable.Range(0, ways).Select(static way => FP.PiTimes2 * way / ways)
            .Any(angle => hero.Context.world.Raycast(hero.Position, new TSVector(TSMath.Cos(angle), 0, TSMath.Sin(angle)), reach, shields, out _));
    }
}
