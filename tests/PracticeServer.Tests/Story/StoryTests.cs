using net;

namespace PracticeServer.Tests.Story;

/// <summary>
/// Checks how hard the levels of the story and of Elite are, with each weapon, for heroes with and without the gifts for new players. When a test fails,
/// tools/Fights prints more about each level.
/// </summary>
public sealed class StoryTests
{
    private const int c_seed = 7;
    private const uint c_sword = 10001, c_weapons = 4;

    /// <summary>Seconds between the last foe's death and the victory, except for the blow's own frames.</summary>
    private const double c_calm = 1.8;

    /// <summary>The first stage that can't be won standing still.</summary>
    private const uint c_thirdStage = 103;

    /// <summary>From here on a hero is pressed by what strikes from afar. The levels of a chapter follow it.</summary>
    private const uint c_thirdChapter = 300, c_fourthChapter = 400;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task From_the_third_stage_on_standing_still_loses(bool hasGifts)
    {
        foreach (var level in GetStages())
        {
            var fights = await FightAll(level, hasGifts, moves: false, chooses: true);
            Assert.True(fights.Count(static fight => fight.Hero.IsDied) >= 3, string.Join("; ", fights));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Walking_and_choosing_skills_wins_most_battles_but_costs_health(bool hasGifts)
    {
        List<StoryBattle> fights = [], later = [], last = [];
        foreach (var level in GetStages())
        {
            var these = await FightAll(level, hasGifts, moves: true, chooses: true, rounds: 2);
            fights.AddRange(these);
            if (level > c_thirdChapter)
                later.AddRange(these);

            if (level > c_thirdChapter && IsLastOfChapter(level))
                last.AddRange(these);
        }

        Assert.InRange(fights.Count(static fight => fight.IsWon), fights.Count * (hasGifts ? 9 : 8) / 10, fights.Count);
        Assert.InRange(AverageHealth(later), 0.4, 0.75);
        Assert.InRange(AverageHealth(last), 0, AverageHealth(later.Except(last)));
        Assert.InRange(fights.Count(static fight => fight.HasSuperWeapon), fights.Count / 2, fights.Count);
        Assert.DoesNotContain(fights, static fight => fight.Battle.BattleEndReason == BattleCore.BattleEndReason.Reason_TimeOver);

        // Who fells the last foe finds gold. Only experience that still lies about may offer a skill that he can't use any more.
        Assert.InRange(
            fights.Count(static fight => fight.IsWon && fight.Choices.LastOrDefault() > fight.Battle.Context.time.AsFloat() - c_calm), 0, fights.Count / 20);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Walking_without_choosing_skills_loses_the_last_stages(bool hasGifts)
    {
        List<StoryBattle> fights = [];
        foreach (var level in GetStages().Where(IsLastOfChapter))
            fights.AddRange(await FightAll(level, hasGifts, moves: true, chooses: false));

        Assert.InRange(fights.Count(static fight => fight.IsWon), 0, fights.Count / 4);
    }

    [Fact]
    public async Task Walking_in_circles_with_the_first_skills_loses_half_of_the_last_stages()
    {
        const int rounds = 2;
        var last = StoryHero.Levels.Select(static level => level.LevelID).Where(static level => level > c_fourthChapter && IsLastOfChapter(level));
        var fights = await Task.WhenAll(last.SelectMany(static level => Enumerable.Range(0, (int)c_weapons * rounds).Select(fight => BattleHost.Run(() =>
            CreateBattle(level, (uint)fight, hasGifts: true, moves: true, chooses: true, isBlind: true).RunToEnd()))));
        Assert.InRange(fights.Count(static fight => fight.IsWon), 0, fights.Length / 2);
    }

    [Fact]
    public async Task The_first_level_is_won_without_any_input() =>
        Assert.All(await FightAll(StoryHero.Levels[0].LevelID, hasGifts: false, moves: false, chooses: false), static fight => Assert.True(fight.IsWon));

    /// <summary>He fights before he has put anything on. Cards come soon and steadily, and his sword gets its best form.</summary>
    [Fact]
    public async Task A_newcomer_enjoys_the_first_level()
    {
        const int heroes = 12;
        var level = StoryHero.Levels[0].LevelID;
        var fights = await Task.WhenAll(Enumerable.Range(0, heroes).Select(fight => BattleHost.Run(() =>
            new StoryBattle(level, StoryHero.CreateUnforged(level, c_sword), c_seed + fight, moves: true, chooses: true).RunToEnd())));
        Assert.All(fights, static fight =>
        {
            Assert.True(fight.IsWon);
            Assert.InRange(fight.Choices[0], 0, 10);
            Assert.InRange(fight.Choices.Zip(fight.Choices.Skip(1), static (last, next) => next - last).Max(), 0, 22);
        });
        Assert.InRange(fights.Average(static fight => fight.Battle.Context.time.AsFloat()), 80, 120);
        Assert.InRange(fights.Count(static fight => fight.HasSuperWeapon), heroes * 3 / 4, heroes);
    }

    [Fact]
    public async Task A_recorded_battle_replays_to_the_same_result()
    {
        foreach (var (index, level) in StoryHero.Levels.Index())
        {
            var battle = await Fight(level.LevelID, (uint)index % c_weapons, hasGifts: true, moves: true, chooses: true);
            Assert.Equal(CSBattleCheckResult.CS_BATTLE_CHECK_OK, await BattleVerifier.Test(battle.CreateRecord()));
        }
    }

    private static IEnumerable<uint> GetStages() =>
        StoryHero.Levels.Select(static level => level.LevelID).Where(static level => level >= c_thirdStage).Concat(StoryHero.Elites.Keys);

    private static bool IsLastOfChapter(uint level) => level % 10 == 3;

    private static double AverageHealth(IEnumerable<StoryBattle> fights) =>
        fights.Where(static fight => fight.IsWon).Average(static fight => fight.LowestHealth);

    private static Task<StoryBattle[]> FightAll(uint level, bool hasGifts, bool moves, bool chooses, uint rounds = 1) =>
        Task.WhenAll(Enumerable.Range(0, (int)(c_weapons * rounds)).Select(fight => Fight(level, (uint)fight, hasGifts, moves, chooses)));

    private static Task<StoryBattle> Fight(uint level, uint fight, bool hasGifts, bool moves, bool chooses) =>
        BattleHost.Run(() => CreateBattle(level, fight, hasGifts, moves, chooses).RunToEnd());

    /// <param name="isBlind">Whether he walks in circles and takes the first skills.</param>
    private static StoryBattle CreateBattle(uint level, uint fight, bool hasGifts, bool moves, bool chooses, bool isBlind = false) =>
        new(level, StoryHero.CreateForLevel(level, c_sword + (fight % c_weapons), hasGifts), c_seed + (int)fight, moves, chooses,
            fighter => StoryHero.Grow(fighter, hasGifts))
        {
            IsBlind = isBlind,
            IsCareless = isBlind,
        };
}
