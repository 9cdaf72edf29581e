/*
 * Checks the gear that victories bring. LevelRules.Reward puts pieces into the player's Bag or,
 * when that is full, encloses them in a letter of his Mailbox, so the tests compare both before
 * and after. Work on the player runs through OnServer, while claiming a letter goes through a
 * client request. The test of random attributes needs no player and draws them for a Piece
 * directly.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Story;

public sealed class FoundGearTests : ServerTest
{
    private const uint c_firstPiece = 10001;

    [Fact]
    public void From_the_fourth_chapter_on_all_gear_is_of_the_second_tier_and_none_white()
    {
        // The shares below depend on chance, so the seed is set before anything is drawn.
        ServerRandom.Instance = new(Seed);
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            const int victories = 100;
            // One level stands for each chapter, and is won 100 times.
            var chapters = Progress.Chapters.DistinctBy(static level => level.ChapterID)
                .Select(level => Enumerable.Range(0, victories).Select(_ => Win(player, level)).ToArray()).ToArray();
            // The share of second-tier pieces for each chapter. The third one, index 2, is the
            // transition and may lie between 0.3 and 0.7; before it the share is 0, after it 1.
            var shares = chapters.Select(static pieces => pieces.Count(static piece => piece.Config().PinJie == 2) / (double)victories).ToArray();
            Assert.Equal([0, 0, 1, 1, 1], [.. shares[..2], .. shares[3..]]);
            Assert.InRange(shares[2], 0.3, 0.7);
            Assert.Equal([1, 1, 1, 2, 3, 3], chapters.Select(static pieces => pieces.Min(static piece => piece.Quality)));
        });
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_first_victory_over_a_chief_brings_blue_gear_of_the_second_tier_even_if_the_bag_is_full(int room)
    {
        using var client = Enter("hero");
        var mailId = 0ul;
        OnServer(client, player =>
        {
            var (bag, letters) = (player.Role.Get<Bag>(), player.Role.Get<Mailbox>().Letters);
            while (!bag.IsFull)
                bag.Add(c_firstPiece, (int)ColorQuality.COLOR_BAI);

            // The bag is filled first and then loses as many pieces as the case gives room, so
            // exactly 0 or 1 new pieces fit.
            bag.Pieces.RemoveRange(0, room);
            var known = bag.Pieces.ToHashSet();
            var chief = Progress.Story.FindLast(static level => level.ChapterID == 3)!;
            var shown = LevelRules.Reward(player, chief);
            var inBag = bag.Pieces.Where(piece => !known.Contains(piece)).Select(static piece => (piece.ItemId, piece.Quality));
            var inMail = letters.SelectMany(static letter => letter.Enclosures).Select(static gift => (gift.Item, gift.Quality));
            // With room the piece must be the only new one in the bag, without it the last
            // enclosure in the mail.
            var (id, quality) = room > 0 ? Assert.Single(inBag) : inMail.Last();
            Assert.Contains(shown, prize => (prize.Item, prize.Quality) == (id, quality));
            Assert.Equal((2, true), (Tables<EquipConfig>.Get(row => row.ItemID == id).PinJie, quality >= (int)ColorQuality.COLOR_LAN));

            // What later victories bring isn't lost either, and comes together.
            LevelRules.Reward(player, chief);
            LevelRules.Reward(player, chief);
            // Three victories bring three pieces. Without room all 3 share the last letter, with
            // one slot the first went into the bag and 2 remain.
            Assert.Equal(3 - room, letters[^1].Enclosures.Count);
            mailId = letters[^1].Id;
        });

        // It waits for a free slot, so more room in the bag is worth its price.
        Assert.Equal((int)RefusalReason.BagFull, Claim());
        // One more slot is enough for the claim to succeed, although the letter holds 2 or 3
        // pieces.
        OnServer(client, static player => player.Role.Get<Bag>().BoughtRoom++);
        Assert.Equal(0, Claim());

        int Claim() => client.Call<CSMailGetAttachReq, CSMailGetAttachRes>(req => req.MailID = mailId).Result.Ret;
    }

    [Fact]
    public void No_random_attribute_is_one_that_the_piece_has_by_itself_and_none_is_missing()
    {
        foreach (var config in Tables<EquipConfig>.Rows.Where(static config => config.ExtraAttrLibID != 0))
        {
            var piece = new Piece { ItemId = config.ItemID, Quality = (int)ColorQuality.COLOR_CHEN };
            // The draw must give as many attributes as the prefix row asks for, with no type in
            // common with the piece's fixed ones.
            piece.DrawExtras(piece.Extras, new(Seed));
            Assert.Equal(piece.PrefixRow()!.ExtraAttrNum, piece.Extras.Count);
            Assert.Empty(PieceGrowth.AttributesOf(piece.Extras).Select(static attr => attr.DataType)
                .Intersect(config.ImpactData.Select(static attr => attr.DataType)));
        }
    }

    private static Piece Win(Player player, LevelBaseConfig level)
    {
        // Clearing first keeps the bag from filling up over many wins and makes the piece left
        // afterwards the one just won.
        var pieces = player.Role.Get<Bag>().Pieces;
        pieces.Clear();
        LevelRules.Reward(player, level);
        return Assert.Single(pieces);
    }
}
