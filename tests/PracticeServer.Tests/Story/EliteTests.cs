/*
 * Tests when Elite chapters open and what their stages bring. Progress.IsOpen is asked about a
 * hand-filled Progress, while the two reward tests call LevelRules.Reward for a player on the
 * server thread through OnServer. Find turns a level id into the table row that both need.
 */
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Story;

public sealed class EliteTests : ServerTest
{
    /// <summary>Last Elite stages of chapters 1 and 2, and the first of chapter 3; the story's last stage of chapter 3.</summary>
    private const uint c_endOfFirst = 18103, c_endOfSecond = 18203, c_startOfThird = 18301, c_endOfStory = 303;

    [Fact]
    public void An_elite_chapter_opens_after_the_one_before_and_not_before_the_storys()
    {
        // TakeWhile stops before stage 303, so the story is won up to that stage but without it.
        // Each of the two conditions is then missing once while the other holds.
        var progress = new Progress();
        foreach (var level in Progress.Story.TakeWhile(static level => level.LevelID != c_endOfStory))
            progress.Won[level.LevelID] = 1;

        progress.Won[c_endOfSecond] = 1;
        Assert.False(progress.IsOpen(Find(c_startOfThird)));
        progress.Won[c_endOfStory] = 1;
        Assert.True(progress.IsOpen(Find(c_startOfThird)));
        progress.Won.Remove(c_endOfSecond);
        Assert.False(progress.IsOpen(Find(c_startOfThird)));
    }

    [Fact]
    public void The_first_victory_over_an_elite_chapter_brings_jade()
    {
        using var client = Enter("hero");
        // The order matters: 18102 brings no jade, the first win of 18103 does, and its repetition
        // doesn't.
        OnServer(client, static player => Assert.Equal([false, true, false], new[] { c_endOfFirst - 1, c_endOfFirst, c_endOfFirst }
            .Select(level => LevelRules.Reward(player, Find(level)).Any(static prize => prize.Type == BootyItemType.BOOTY_ITEM_TYPE_DIAMOND))));
    }

    /// <summary>Tasks, and the fire of spirit beasts, go by stages of the story.</summary>
    [Fact]
    public void An_elite_stage_counts_as_one_of_the_story_and_a_lord_of_the_underworld_does_not()
    {
        const uint lord = 29401;
        using var client = Enter("hero");
        OnServer(client, static player => Assert.Equal([0, 1], new[] { lord, c_endOfFirst }.Select(level =>
        {
            LevelRules.Reward(player, Find(level));
            return player.Role.GetProgress(Goal.WinLevel);
        })));
    }

    private static LevelBaseConfig Find(uint id) => Tables<LevelBaseConfig>.Get(level => level.LevelID == id);
}
