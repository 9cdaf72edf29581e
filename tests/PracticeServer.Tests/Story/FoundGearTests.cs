using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Story;

public sealed class FoundGearTests : ServerTest
{
    [Fact]
    public void Later_chapters_bring_more_gear_of_the_second_tier_and_none_that_is_white()
    {
        ServerRandom.Instance = new(Seed);
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            const int victories = 400;
            var chapters = Progress.Story.DistinctBy(static level => level.ChapterID)
                .Select(level => Enumerable.Range(0, victories).Select(_ => Win(player, level)).ToArray()).ToArray();
            var shares = chapters.Select(static pieces => pieces.Count(static piece => piece.Config().PinJie == 2) / (double)victories).ToArray();
            Assert.Equal([0, 0], shares[..2]);
            Assert.Equal(shares[1..], shares[1..].Order().Distinct());
            Assert.InRange(shares[5], 0.4, 0.6);
            Assert.Equal([1, 1, 1, 2, 2, 2, 2], chapters.Select(static pieces => pieces.Min(static piece => piece.Quality)));
        });
    }

    private static Piece Win(Player player, LevelBaseConfig level)
    {
        var pieces = player.Role.Get<Bag>().Pieces;
        pieces.Clear();
        LevelRules.Reward(player, level);
        return Assert.Single(pieces);
    }
}
