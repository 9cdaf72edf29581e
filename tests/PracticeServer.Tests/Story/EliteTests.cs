using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Story;

public sealed class EliteTests : ServerTest
{
    /// <summary>Last Elite stages of chapters 1 and 2, and the first of chapter 3; the story's last stage of chapter 2.</summary>
    private const uint EndOfFirst = 18103, EndOfSecond = 18203, StartOfThird = 18301, EndOfStory = 203;

    [Fact]
    public void An_elite_chapter_opens_after_the_one_before_and_not_before_the_storys()
    {
        var progress = new Progress();
        foreach (var level in Progress.Story.TakeWhile(static level => level.LevelID != EndOfStory)) progress.Won[level.LevelID] = 1;
        progress.Won[EndOfSecond] = 1;
        Assert.False(progress.IsOpen(Find(StartOfThird)));
        progress.Won[EndOfStory] = 1;
        Assert.True(progress.IsOpen(Find(StartOfThird)));
        progress.Won.Remove(EndOfSecond);
        Assert.False(progress.IsOpen(Find(StartOfThird)));
    }

    [Fact]
    public void The_first_victory_over_an_elite_chapter_brings_jade()
    {
        using var client = Enter("hero");
        OnServer(client, static player => Assert.Equal([false, true, false], new[] { EndOfFirst - 1, EndOfFirst, EndOfFirst }
            .Select(level => LevelRules.Reward(player, Find(level)).Any(static prize => prize.Type == BootyItemType.BOOTY_ITEM_TYPE_DIAMOND))));
    }

    private static LevelBaseConfig Find(uint id) => Tables<LevelBaseConfig>.Get(level => level.LevelID == id);
}
