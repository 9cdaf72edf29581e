/*
 * Checks how keyed, paired, grouped and sorted views of config tables load their rows. The tests
 * put rows or altered bytes into the Store that the base class registers as the resource source,
 * then read through m_table or another view and compare the rows or the calls that Store recorded.
 * Loading happens at first use, so language, platform flag and stored bytes have to be in place
 * before a view is touched.
 */
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Config;

public class ResDictionaryTests : TableTest
{
    private const string Table = "Config/ResBin/ItemComposeConfig";

    private readonly ResDictionary<uint, ItemComposeConfig> m_table = new(row => row.SrcItemID);

    [Theory]
    [InlineData(false, false, "Config/ResBin/ItemComposeConfig")]
    [InlineData(false, true, "Config/ResBin_th/ItemComposeConfig Config/ResBin/ItemComposeConfig")]
    [InlineData(true, false, "ResBin/ItemComposeConfig.bytes Config/ResBin/ItemComposeConfig")]
    [InlineData(true, true,
        "ResBin_th/ItemComposeConfig.bytes ResBin/ItemComposeConfig.bytes Config/ResBin_th/ItemComposeConfig Config/ResBin/ItemComposeConfig")]
    public void The_players_language_comes_before_the_first_one_and_plain_files_before_packed_ones(bool isPc, bool isTranslated, string calls)
    {
        ZorPlatform.m_isPc = isPc;
        if (isTranslated) Speak("th");
        Store.Add(new ItemComposeConfig { SrcItemID = 1 });

        Assert.True(m_table.TryGetValue(1, out _));
        // The row is found under the last path, so the whole search order is recorded. With both
        // flags set, four lookups come before the one release, which names the path that held the
        // table.
        Assert.Equal([.. calls.Split(' '), "release " + Table], Store.Calls);
    }

    [Fact]
    public void A_table_is_read_once_when_it_is_first_used_also_when_it_is_missing()
    {
        Assert.Empty(Store.Calls);
        Assert.False(m_table.TryGetValue(1, out _));
        // This row stays unseen because the miss is remembered: Calls still holds one lookup, and
        // no release since nothing was loaded. Clear drops that state, so the next lookup reads
        // again.
        Store.Add(new ItemComposeConfig { SrcItemID = 1 });
        Assert.Empty(m_table.RawList);
        Assert.Equal([Table], Store.Calls);

        m_table.Clear();
        Assert.True(m_table.TryGetValue(1, out _));
    }

    [Fact]
    public void A_repeated_key_leaves_the_rows_before_it()
    {
        Store.Add(
            new ItemComposeConfig { SrcItemID = 1, DstItemID = 5 }, new ItemComposeConfig { SrcItemID = 2 },
            new ItemComposeConfig { SrcItemID = 1 }, new ItemComposeConfig { SrcItemID = 4 });
        // Loading ends at the second row with key 1. Keys 1 and 2 stay, key 1 keeps the first
        // row's DstItemID 5, and key 4 is not reached.
        Assert.Equal([1u, 2u], m_table.Data.Keys);
        Assert.Equal(5u, m_table.Data[1].DstItemID);
        Assert.Empty(m_table.RawList);
    }

    [Theory]
    [InlineData(4, "解析资源容器失败: ItemComposeConfig")] // more rows promised than there are
    [InlineData(1, "config: ResDef.ItemComposeConfig")] // bytes left over
    public void A_damaged_table_is_reported_where_it_is_first_used(int count, string error)
    {
        Store.Add(new ItemComposeConfig { SrcItemID = 1 }, new ItemComposeConfig { SrcItemID = 2 });
        // Byte 15 sets how many rows the reader expects. Two are stored, so 4 runs out of data and
        // 1 leaves a row unread.
        Store[Table][15] = (byte)count;

        Assert.Contains(error, Assert.ThrowsAny<Exception>(() => m_table.Data).Message);
        // The first access throws, but the next one yields an empty list instead of loading and
        // failing again.
        Assert.Empty(m_table.RawList);
    }

    [Theory]
    [InlineData(19, 47)] // too short
    [InlineData(32, 48)] // another kind of file
    public void What_is_no_table_counts_as_missing(int length, byte mark)
    {
        Store.Add(new ItemComposeConfig { SrcItemID = 1 });
        Store[Table] = Store[Table][..length];
        // The mark is not written as given: 48 puts 0xF0 here and 47 puts 0xEF.
        Store[Table][3] = (byte)(mark == 48 ? 0xF0 : 0xEF);
        Assert.Empty(m_table.Data);
    }

    [Fact]
    public void Pairs_of_keys_and_rows_that_share_one_are_found_together()
    {
        Store.Add(
            new LadderPriceConfig { PriceID = 1, Num = 1 },
            new LadderPriceConfig { PriceID = 1, Num = 2, CurrencyNum = 7 },
            new LadderPriceConfig { PriceID = 2, Num = 1 });
        var pairs = new ResDictionary2<int, int, LadderPriceConfig>(row => row.PriceID, row => row.Num);
        Assert.True(pairs.TryGetValue(1, 2, out var row));
        Assert.Equal(7, row.CurrencyNum);
        // PriceID 2 and Num 2 both occur, but not in the same row.
        Assert.False(pairs.TryGetValue(2, 2, out _));

        Assert.Equal([1, 2], new ResDictionaryList<int, LadderPriceConfig>(r => r.PriceID).Data[1].Select(r => r.Num));
        Assert.Equal([2, 1, 1], new ResList<LadderPriceConfig>((a, b) => b.Num - a.Num).Data.Select(r => r.Num));
    }
}
