/*
 * Checks which fruits on the feast board can be linked, what a chain takes away and leaves behind,
 * and which rank the player sees. The board tests go through SetFruits, which enters a session,
 * waits for the feast data and then replaces the board with a scene built by hand. Fruits keep the
 * order in which they were passed, so tests pick them by index. The rank test needs no session and
 * feeds its data manager directly.
 */
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Festivals;

public class FeastBoardTests : SessionTest
{
    private const int c_apple = 1, c_peach = 2, c_small = XianGuoFruitItemEntry.LingDan, c_great = XianGuoFruitItemEntry.ShenDan;

    private static FruitsFeastDataMgr Data => FruitsFeastDataMgr.Instance;

    [Theory]
    [InlineData(c_apple, 100, 40, false)]
    [InlineData(c_apple, 100, 42, true)]
    [InlineData(c_apple, 230, 0, true)]
    [InlineData(c_apple, 0, 0, true)] // hasn't fallen yet
    [InlineData(c_peach, 100, 90, false)]
    [InlineData(c_small, 100, 90, true)]
    public void Fruits_link_only_to_the_same_kind_with_a_clear_line(int nextKind, float x, float y, bool links)
    {
        // The line runs from (1, 0) to (200, 0) and the third fruit is the obstacle. At (100, 40)
        // it blocks, at (100, 42) it doesn't, and at (230, 0) it lies beyond the end. The first
        // fruit starts at x = 1 because one at (0, 0) counts as not yet fallen.
        SetFruits((c_apple, 1, 0), (nextKind, 200, 0), (c_peach, x, y));
        Assert.Equal(links, Data.CanLink(Data.Fruits[0], Data.Fruits[1]));
    }

    [Theory]
    [InlineData(5, c_apple, 5, c_peach)]
    [InlineData(6, c_apple, 6, c_small)]
    [InlineData(6, c_small, 6, c_great)]
    [InlineData(3, c_great, 4, c_peach)]
    [InlineData(15, c_apple, 18, c_peach)]
    public void A_chain_removes_its_fruits_and_a_long_one_leaves_an_elixir(int length, int firstKind, int removed, int newestKind)
    {
        (int, float, float)[] others = [(c_peach, 0, 149), (c_peach, 0, -150), (c_peach, 0, 0)]; // the last one hasn't fallen yet
        SetFruits([.. Enumerable.Range(0, length).Select(i => (i == 0 ? firstKind : c_apple, 1 + (90f * i), 0f)), .. others]);
        // Five apples remove themselves and add nothing, so the newest fruit is still a peach.
        // Three starting with c_great remove a fourth: the peaches about 149 and 150 away lie on
        // either side of its reach. Fifteen take all three others too, which makes 18.
        Assert.Equal((removed, newestKind), (Data.CreatDanYaoData([.. Data.Fruits.Take(length)]).Count, Data.Fruits[^1].Kind));
        // An elixir added by the chain needs an id that no fruit on the board has.
        Assert.Distinct(Data.Fruits.Select(static fruit => fruit.Entry.FruitGID));
    }

    [Fact]
    public void Who_is_below_the_listed_ranks_sees_the_rank_that_the_server_sent()
    {
        PlayerRankDataMgr.Instance.UpdateRankInfo(new() { RankTypeID = (int)FruitsFeastDataMgr.KingRankListType, SelfData = new() { Ranking = 40 } });
        Assert.Equal(40, FruitsFeastRankUI.GetOwnRank());
    }

    private void SetFruits(params (int Kind, float X, float Y)[] fruits)
    {
        Enter();
        OnServer(static player => player.GrowTo(24));
        Until(static () => Data.XianGuoPlayerData is not null, "the feast");
        var scene = new CSXianGuoFruitSceneData();
        // FruitCount grows with each Add, so the ids run 1, 2, 3.
        foreach (var (kind, x, y) in fruits)
            scene.FruitData.Add(new() { FruitGID = scene.FruitCount + 1, FruitID = kind, PosX = x, PosY = y });

        var push = new CSNotifyXianGuoPlayerData { HaveFruitSceneData = 1, FruitSceneData = scene };
        Data.UpdateNotifyXianGuoPlayerData(push);
    }
}
