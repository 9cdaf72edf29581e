using net;

namespace PracticeServer.Tests.Story;

/// <summary>
/// The whole story and Elite, as players get them: with each weapon, by a hero who has only what he began with and what the story gave him, and by
/// one who took every gift. When a figure isn't met, tools/Fights tells more of each stage.
/// </summary>
public sealed class StoryTests
{
    private const int c_seed = 7;
    private const uint c_sword = 10001, c_weapons = 4;

    /// <summary>The first stage that can't be won standing still.</summary>
    private const uint c_thirdStage = 103;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Who_stands_still_falls_from_the_third_stage_on_whatever_he_takes(bool hasGifts)
    {
        foreach (var level in Stages())
        {
            var fights = await FightAll(level, hasGifts, moves: false, chooses: true);
            Assert.True(fights.Count(static fight => fight.Hero.IsDied) >= 3, string.Join("; ", fights));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Who_walks_and_chooses_wins_but_not_unhurt(bool hasGifts)
    {
        List<StoryBattle> fights = [], last = [];
        foreach (var level in Stages())
        {
            var these = await FightAll(level, hasGifts, moves: true, chooses: true, rounds: 2);
            fights.AddRange(these);
            if (IsLast(level)) last.AddRange(these);
        }

        Assert.InRange(fights.Count(static fight => fight.IsWon), fights.Count * 9 / 10, fights.Count);
        Assert.InRange(Health(fights), 0.4, 0.8);
        Assert.True(Health(last) < Health(fights.Except(last)));
        Assert.InRange(fights.Count(static fight => fight.HasSuperWeapon), fights.Count / 2, fights.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Who_walks_but_chooses_nothing_loses_the_last_stages(bool hasGifts)
    {
        List<StoryBattle> fights = [];
        foreach (var level in Stages().Where(IsLast)) fights.AddRange(await FightAll(level, hasGifts, moves: true, chooses: false));
        Assert.InRange(fights.Count(static fight => fight.IsWon), 0, fights.Count / 4);
    }

    [Fact]
    public async Task The_first_level_forgives_who_has_not_found_the_keys_yet() =>
        Assert.All(await FightAll(StoryHero.Levels[0].LevelID, hasGifts: false, moves: false, chooses: false), static fight => Assert.True(fight.IsWon));

    [Fact]
    public async Task A_record_gives_the_same_battle()
    {
        foreach (var (index, level) in StoryHero.Levels.Index())
        {
            var battle = await Fight(level.LevelID, (uint)index % c_weapons, hasGifts: true, moves: true, chooses: true);
            Assert.Equal(CSBattleCheckResult.CS_BATTLE_CHECK_OK, await BattleVerifier.Test(battle.Record()));
        }
    }

    private static IEnumerable<uint> Stages() =>
        StoryHero.Levels.Select(static level => level.LevelID).Where(static level => level >= c_thirdStage).Concat(StoryHero.Elites.Keys);

    private static bool IsLast(uint level) => level % 10 == 3;

    private static double Health(IEnumerable<StoryBattle> fights) =>
        fights.Where(static fight => fight.IsWon).Average(static fight => (double)fight.Hero.ActorData.HpPercent.AsFloat());

    private static Task<StoryBattle[]> FightAll(uint level, bool hasGifts, bool moves, bool chooses, uint rounds = 1) =>
        Task.WhenAll(Enumerable.Range(0, (int)(c_weapons * rounds)).Select(fight => Fight(level, (uint)fight, hasGifts, moves, chooses)));

    private static Task<StoryBattle> Fight(uint level, uint fight, bool hasGifts, bool moves, bool chooses) => BattleHost.Run(() =>
        new StoryBattle(level, StoryHero.Before(level, c_sword + (fight % c_weapons), hasGifts), c_seed + (int)fight, moves, chooses).Finish());
}
