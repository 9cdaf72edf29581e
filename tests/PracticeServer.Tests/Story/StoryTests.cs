using net;
using PracticeServer.Battles;

namespace PracticeServer.Tests.Story;

/// <summary>The whole story, level by level, as players get it.</summary>
public sealed class StoryTests
{
    private const int c_seed = 8;
    private const uint c_sword = 10001, c_weapons = 4, c_secondChapter = 201;

    [Fact]
    public async Task Who_plays_wins_every_level_and_its_record_gives_the_same_battle()
    {
        var superWeapons = 0;
        foreach (var (index, level) in StoryHero.Levels.Index())
        {
            var battle = await Fight(level.LevelID, c_sword + ((uint)index % c_weapons), moves: true, chooses: true);
            Assert.True(battle.Battle.IsBattleWin, $"{battle}");
            Assert.Equal(CSBattleCheckResult.CS_BATTLE_CHECK_OK, await Referee.Test(battle.Record()));
            if (battle.HasSuperWeapon) superWeapons++;
        }

        Assert.InRange(superWeapons, StoryHero.Levels.Count / 2, StoryHero.Levels.Count);
    }

    [Fact]
    public async Task Who_stands_still_and_chooses_nothing_falls_from_the_second_chapter_on()
    {
        foreach (var level in StoryHero.Levels.Where(static level => level.LevelID >= c_secondChapter))
        {
            var battle = await Fight(level.LevelID, c_sword, moves: false, chooses: false);
            Assert.True(battle.Hero.IsDied, $"{battle}");
            Assert.Equal(CSBattleCheckResult.CS_BATTLE_CHECK_OK, await Referee.Test(battle.Record()));
        }
    }

    [Fact]
    public async Task The_first_level_forgives_who_has_not_found_the_keys_yet() =>
        Assert.True((await Fight(StoryHero.Levels[0].LevelID, c_sword, moves: false, chooses: true)).Battle.IsBattleWin);

    private static Task<StoryBattle> Fight(uint level, uint weapon, bool moves, bool chooses) =>
        BattleHost.Run(() => new StoryBattle(level, StoryHero.Before(level, weapon), c_seed, moves, chooses).Finish());
}
