/*
 * Checks random draws by weight and the booty built on them. RandomItem is tested directly with
 * three weighted rows. Booty goes through RandomBooty, which picks rows for a level, and
 * CheckBootyItem, which opens packs into final items.
 */
namespace BattleCore.Tests.Config;

public sealed class LevelBootyHelperTests : IDisposable
{
    private readonly TestBattle m_battle = new();

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void Random_draws_follow_weights_and_repeat_only_with_replacement()
    {
        List<string> rows = ["often", "never", "seldom"];
        List<string> Draw(uint count, bool putBack) =>
            LevelBootyHelper.RandomItem(m_battle.Context, rows, count, row => row switch { "often" => 90u, "seldom" => 10u, _ => 0u }, _ => putBack);

        var many = Draw(1000, true);
        // Weights of 90 and 10 give about 900 of 1000. The margin of 50 is some five standard
        // deviations, so the outcome hardly depends on the seed.
        Assert.InRange(many.Count(row => row == "often"), 850, 950);
        Assert.DoesNotContain("never", many);
        // Without replacement a draw of three ends after two rows, because the third has no
        // weight.
        for (var i = 0; i < 20; i++)
            Assert.Equal(["often", "seldom"], Draw(3, false).Order());
    }

    /// <summary>Booty 1 has a certain row, an impossible one and one for higher levels. Booty 2 has a pack that contains itself.</summary>
    [Fact]
    public void Booty_follows_chances_and_levels_and_packs_are_opened()
    {
        int[] Items(int level, int bootyId)
        {
            var booties = LevelBootyHelper.RandomBooty(m_battle.Context, level, bootyId);
            return [.. LevelBootyHelper.CheckBootyItem(m_battle.Context, level, booties)!.Select(row => row.ItemID)];
        }

        Assert.Equal([101], Items(1, 1));
        Assert.Equal([101, 103], Items(10, 1));
        // An unknown booty gives an empty list.
        Assert.Empty(Items(1, 99));
        var opened = Items(1, 2);
        Assert.All(opened, item => Assert.Equal(104, item));
        // The pack's contents vary, but the nesting must come to an end.
        Assert.InRange(opened.Length, 2, 20);
    }
}
