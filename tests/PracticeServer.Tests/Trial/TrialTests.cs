using net;

namespace PracticeServer.Tests.Trial;

/// <summary>
/// Checks how hard each mode is: its first level can be won standing still, its last only after a month, by a hero who chooses skills and avoids attacks.
/// When a test fails, change the tables of the mode.
/// </summary>
public sealed class TrialTests : IDisposable
{
    private const int c_seeds = 4, c_evening = TrialHero.EveningLevel, c_month = TrialHero.MonthLevel, c_healthTolerance = 5, c_minSeconds = 40;
    private const double c_minDamageShare = 0.9;

    /// <summary>Waves of the endless mode that count as a victory, at its beginning and later.</summary>
    private const int c_firstWaves = 3, c_lastWaves = 8;
    private const uint c_sword = 10001, c_weapons = 4;

    private readonly string m_folder = Directory.CreateTempSubdirectory("trials").FullName;
    private readonly GameServer m_server;
    private ulong m_heroes;

    /// <summary>The share of their attributes with which the heroes fight.</summary>
    private float m_strength = 1;

    public TrialTests()
    {
        // A Monday: bots wear the world boss down all week.
        var clock = new ManualClock(new(2026, 6, 1, 1, 0, 0, TimeSpan.Zero));
        m_server = new(new SaveFile(Path.Combine(m_folder, "save.json")) { IsTemporary = true }, port: 0, clock);
    }

    public void Dispose()
    {
        m_server.Dispose();
        m_server.Save.Dispose();
        Directory.Delete(m_folder, recursive: true);
    }

    /// <param name="level">The hero's level. One of the first evening, or after a month, has upgraded something of everything.</param>
    /// <param name="step">The wave, floor or depth, in modes that have them.</param>
    /// <param name="standing">Maximum number of victories in four battles without moving.</param>
    /// <param name="walking">Minimum number of victories in four battles when avoiding attacks.</param>
    [Theory]
    [InlineData("immortal path 1", 24001, 5, 0, 4, 4)]
    [InlineData("immortal path 2", 24002, c_month, 0, 1, 2)]
    [InlineData("endless, first waves", 29001, 6, 1, 4, 4)]
    [InlineData("endless, last waves", 29001, c_month, 20, 1, 2)]
    [InlineData("grotto 1", 29301, 12, 1, 4, 4)]
    [InlineData("grotto 12", 29304, c_month, 12, 1, 2)]
    [InlineData("tower of metal 1", 29101, 14, 29101, 4, 4)]
    [InlineData("tower of metal 30", 29101, c_month, 29130, 1, 3)]
    [InlineData("tower of fire 30", 29102, c_month, 29230, 1, 3)]
    [InlineData("tower of water 30", 29103, c_month, 29330, 1, 3)]
    [InlineData("tower of wood 30", 29104, c_month, 29430, 1, 3)]
    [InlineData("elite 2-3", 18203, c_evening, 0, 1, 3)]
    [InlineData("elite 6-3", 18603, c_month, 0, 0, 2)]
    [InlineData("god tree 1", 30201, 15, 0, 4, 4)]
    [InlineData("god tree 4", 30204, c_month, 0, 1, 3)]
    [InlineData("escort", 28101, c_evening, 0, 0, 4)]
    [InlineData("seals", 28102, c_evening, 0, 0, 4)]
    [InlineData("imps of the demon", 27011, 15, 0, 4, 4)]
    [InlineData("crows of the demon", 27012, c_evening, 0, 4, 4)]
    [InlineData("follower of the demon", 27013, 15, 0, 4, 4)]
    public async Task Walking_is_never_worse_than_standing_still(string trial, uint id, int level, int step, int standing, int walking)
    {
        var (stands, walks) = (await Fight(id, level, step, PlayerActions.Chooses), await Fight(id, level, step, PlayerActions.Everything));
        Assert.True(walks.Count(static fight => fight.IsWon) >= walking, $"{trial}, walking: {string.Join(", ", walks)}");
        Assert.True(stands.Count(static fight => fight.IsWon) <= standing, $"{trial}, standing: {string.Join(", ", stands)}");
        Assert.True(AverageHealth(walks) >= AverageHealth(stands) - c_healthTolerance, $"{trial}, health: {AverageHealth(walks)} %, {AverageHealth(stands)} %");
    }

    /// <summary>What a hero of the first evening doesn't reach yet, neither with care nor by running blindly.</summary>
    [Theory]
    [InlineData("immortal path 2", 24002, 0)]
    [InlineData("endless, wave 16", 29001, 16)]
    [InlineData("grotto 12", 29304, 12)]
    [InlineData("tower of metal 25", 29101, 29125)]
    [InlineData("god tree 4", 30204, 0)]
    [InlineData("second lord of the underworld", 29402, 0)]
    public async Task An_evening_isnt_enough_for_the_last_steps(string trial, uint id, int step)
    {
        TrialBattle[] fights = [.. await Fight(id, c_evening, step, PlayerActions.Everything), .. await Fight(id, c_evening, step, PlayerActions.Careless)];
        Assert.True(fights.Count(static fight => fight.IsWon) <= 2, $"{trial}: {string.Join(", ", fights)}");
    }

    /// <summary>Fights that are close for a hero of this strength, in the middle of each mode.</summary>
    [Theory]
    [InlineData("martial hall", 31001, c_month, 15, 1)]
    [InlineData("immortal path 2", 24002, c_month, 0, 1)]
    [InlineData("god tree 4", 30204, c_month, 0, 1)]
    [InlineData("second lord of the underworld", 29402, c_month, 0, 0.8f)]
    public async Task Who_looks_fares_better_than_who_runs_in_circles(string trial, uint id, int level, int step, float strength)
    {
        m_strength = strength;
        var (careful, careless) = (await Fight(id, level, step, PlayerActions.Everything), await Fight(id, level, step, PlayerActions.Careless));
        Assert.True(AverageHealth(careful) > AverageHealth(careless), $"{trial}: {string.Join(", ", careful)}; {string.Join(", ", careless)}");
    }

    /// <summary>
    /// Who has gained a tenth of power has about a fifth more health times attack. Foes must gain less, in every mode where they depend on him.
    /// </summary>
    [Theory]
    [InlineData("immortal path 1", 24001)]
    [InlineData("immortal path 2", 24002)]
    [InlineData("grotto", 29301)]
    [InlineData("errand", 27001)]
    [InlineData("escort", 28101)]
    [InlineData("seals", 28102)]
    [InlineData("follower of the demon", 27013)]
    [InlineData("world boss", 30001)]
    public async Task Foes_never_gain_more_than_the_hero(string trial, uint id)
    {
        const double tenth = 1.1, most = 1.2, strongest = 25_000;
        var hero = TrialHero.CreateNewcomer(m_server, c_month, c_sword);
        m_server.RunLocked(() => SetProgress(hero.Player.Role, 1));
        var before = double.MaxValue;
        for (double power = 800; power < strongest; power *= tenth)
        {
            m_server.RunLocked(() => hero.Player.Role.Base.FightVal = (uint)power);
            var now = await BattleHost.Run(() => new TrialBattle(id, 1, PlayerActions.Nothing, hero).MeasureFirstFoe());
            Assert.True(now <= before * most, $"{trial}: at a power of {(int)power}, foes are {now / before:0.00} times as strong as just below");
            before = now;
        }
    }

    [Fact]
    public async Task The_first_immortal_path_can_be_won_without_buying_anything() =>
        Assert.All(await Fight(24001, 5, 0, PlayerActions.Walks), static fight => Assert.True(fight.IsWon));

    /// <summary>The battle takes penetration off his damage there: a single point would leave him next to none.</summary>
    [Fact]
    public async Task A_hero_with_a_tempered_form_wins_the_first_immortal_path()
    {
        var hero = TrialHero.CreateEvening(m_server, c_sword, ++m_heroes);
        m_server.RunLocked(() =>
        {
            hero.Player.Role.Get<FormBook>().Forms.ForEach(static form => form.SmeltLevel = 2);
            hero.Player.Role.UpdateFightValue();
        });
        var attributes = new CSActorBattleAttrData();
        Fighter.Fill(attributes, hero.Player.Role);
        Assert.True(attributes.HurtThrough > 0);
        var fight = await BattleHost.Run(() => new TrialBattle(24001, 1, PlayerActions.Walks, hero).RunToEnd());
        Assert.True(fight.IsWon, $"{fight}");
    }

    /// <summary>On the immortal path the skill would come as one more shop, where nothing has a price yet.</summary>
    [Theory]
    [InlineData(101, 1)]
    [InlineData(24001, 0)]
    public async Task The_lamplighter_has_a_starting_skill_except_on_the_immortal_path(uint level, int skills)
    {
        const uint lamplighter = 5;
        var hero = TrialHero.CreateEvening(m_server, c_sword, ++m_heroes);
        hero.Player.Role.Base.TitleID = lamplighter;
        Assert.Equal(skills, await BattleHost.Run(() => new TrialBattle(level, 1, PlayerActions.Nothing, hero).Hero.ActorData.AttrData.InitSkillCount));
    }

    /// <summary>
    /// The team bosses, each with two friends by their numbers. The hero is a weak one: others can win alone if they choose their skills well.
    /// </summary>
    [Theory]
    [InlineData(29401, 12, 7, 8)]
    [InlineData(29402, c_evening, 13, 14)]
    [InlineData(29403, c_evening, 18, 19)]
    public async Task Team_bosses_are_too_hard_for_a_weak_hero_alone_and_fair_for_three(uint id, int level, int friend, int other)
    {
        m_strength = 0.75f;
        var (alone, together) = (await Fight(id, level, 0, PlayerActions.Everything), await Fight(id, level, 0, PlayerActions.Everything, friend, other));
        Assert.True(alone.Count(static fight => fight.IsWon) <= 1, string.Join(", ", alone));
        Assert.True(together.Count(static fight => fight.IsWon) >= 2, string.Join(", ", together));
    }

    /// <summary>World bosses and the map's demon, where the damage is rewarded. Avoiding attacks must not reduce it much, and skills are offered.</summary>
    [Theory]
    [InlineData(30001, 8)]
    [InlineData(30004, 8)]
    [InlineData(30001, c_evening)]
    [InlineData(30004, c_evening)]
    [InlineData(27010, 12)]
    [InlineData(27010, c_evening)]
    public async Task World_bosses_last_and_reward_avoiding_attacks(uint id, int level)
    {
        var (stands, walks) = (await Fight(id, level, 0, PlayerActions.Chooses), await Fight(id, level, 0, PlayerActions.Everything));
        var told = $"{string.Join(", ", walks)}; standing: {string.Join(", ", stands)}";
        Assert.True(walks.Average(static fight => fight.Seconds) >= c_minSeconds, told);
        Assert.True(walks.Average(static fight => fight.Seconds) > stands.Average(static fight => fight.Seconds), told);
        Assert.True(walks.Average(static fight => fight.Damage) > stands.Average(static fight => fight.Damage) * c_minDamageShare, told);
        Assert.All(walks, static fight => Assert.True(fight.Hero.ActorData.ExpLevel > 1));
    }

    /// <summary>Average remaining health in percent. A lost battle counts as 0.</summary>
    private static double AverageHealth(TrialBattle[] fights) => fights.Average(static fight => fight.IsWon ? fight.Health : 0);

    private async Task<TrialBattle[]> Fight(uint id, int level, int step, PlayerActions play, params int[] friends)
    {
        // All heroes are created before the first battle, because a shared boss asks for the damage of each.
        var heroes = Enumerable.Range(1, c_seeds).Select(seed =>
        {
            var weapon = c_sword + ((uint)seed % c_weapons);
            var hero = level switch
            {
                c_evening => TrialHero.CreateEvening(m_server, weapon, ++m_heroes),
                c_month => TrialHero.CreateMonth(m_server, weapon, ++m_heroes),
                _ => TrialHero.CreateNewcomer(m_server, level, weapon, ++m_heroes),
            };
            hero.Strength *= m_strength;
            m_server.RunLocked(() => SetProgress(hero.Player.Role, step));
            return (seed, hero);
        }).ToArray();
        var (mates, waves) = (Array.ConvertAll(friends, friend => m_server.Bots[friend]), step > 1 ? c_lastWaves : c_firstWaves);
        return await Task.WhenAll(heroes.Select(entry => BattleHost.Run(() =>
            new TrialBattle(id, entry.seed, play, entry.hero, mates) { EndlessWaves = waves }.RunToEnd())));
    }

    /// <summary>Sets what the hero has reached and chosen before the battle.</summary>
    private static void SetProgress(Role role, int step)
    {
        role.Get<EndlessRecords>().BeginWave = step;
        role.Get<MartialHallRecord>().Rival = Bots.FirstId + (ulong)step;
        var tower = role.Get<TowerRecords>();
        (tower.ChosenFloor, tower.ChosenSkills) = ((uint)step, [11, 12, 13, 21, 23]);
        var grotto = role.Get<GrottoRun>();
        (grotto.Season, grotto.Tier) = (Season.Of(role).Number, (uint)step);
        grotto.Weapon = step > 1 ? 3 : 1;
        grotto.Skills = step > 1 ? new() { [11] = 3, [12] = 2, [13] = 2, [24001] = 3 } : new() { [11] = 1, [24001] = 1 };
    }
}
