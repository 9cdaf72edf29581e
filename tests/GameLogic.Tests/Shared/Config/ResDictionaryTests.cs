/*
 * Checks the containers that load a configuration table on first use and index its rows by one
 * key, two keys, shared keys or a sort order. Store serves the packed bytes and records every path
 * it is asked for, so the tests can see when and from where a table is loaded. Some tests damage
 * the stored bytes to tell apart files that count as missing from those that raise an error.
 */
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Config;

public class ResDictionaryTests : TableTest
{
    private const string c_table = "Config/ResBin/ItemComposeConfig";

    private readonly ResDictionary<uint, ItemComposeConfig> m_table = new(row => row.SrcItemID);

    [Theory]
    [InlineData(false, false, "Config/ResBin/ItemComposeConfig")]
    [InlineData(false, true, "Config/ResBin_th/ItemComposeConfig Config/ResBin/ItemComposeConfig")]
    [InlineData(true, false, "ResBin/ItemComposeConfig.bytes Config/ResBin/ItemComposeConfig")]
    [InlineData(true, true,
        "ResBin_th/ItemComposeConfig.bytes ResBin/ItemComposeConfig.bytes Config/ResBin_th/ItemComposeConfig Config/ResBin/ItemComposeConfig")]
    public void Tables_load_from_the_players_language_first_and_from_plain_files_before_packed_ones(bool isPc, bool isTranslated, string calls)
    {
        ZorPlatform.m_isPc = isPc;
        if (isTranslated)
            SetLanguage("th");

        // The row is stored under the last path to be tried, so all the earlier ones fail and the
        // calls show the full search order.
        Store.Add(new ItemComposeConfig { SrcItemID = 1 });

        Assert.True(m_table.TryGetValue(1, out _));
        // The packed asset is released after its rows have been read.
        Assert.Equal([.. calls.Split(' '), "release " + c_table], Store.Calls);
    }

    [Fact]
    public void A_table_is_loaded_once_on_first_use_even_if_it_is_missing()
    {
        // Creating the container in the field above has not loaded anything.
        Assert.Empty(Store.Calls);
        Assert.False(m_table.TryGetValue(1, out _));
        Store.Add(new ItemComposeConfig { SrcItemID = 1 });
        // The row came after the first lookup. The failed load is remembered, so the table stays
        // empty without another call until Clear allows a new one.
        Assert.Empty(m_table.RawList);
        Assert.Equal([c_table], Store.Calls);

        m_table.Clear();
        Assert.True(m_table.TryGetValue(1, out _));
    }

    /// <summary>
    /// The keys are 1, 2, 1, 4. Reading stops at the second 1, so the first row with its DstItemID
    /// of 5 is kept and key 4 is never reached.
    /// </summary>
    [Fact]
    public void A_duplicate_key_ends_the_table_before_its_row()
    {
        Store.Add(
            new ItemComposeConfig { SrcItemID = 1, DstItemID = 5 }, new ItemComposeConfig { SrcItemID = 2 },
            new ItemComposeConfig { SrcItemID = 1 }, new ItemComposeConfig { SrcItemID = 4 });
        Assert.Equal([1u, 2u], m_table.Data.Keys);
        Assert.Equal(5u, m_table.Data[1].DstItemID);
        Assert.Empty(m_table.RawList);
    }

    [Theory]
    [InlineData(4, "解析资源容器失败: ItemComposeConfig")] // More rows in the header than in the file.
    [InlineData(1, "config: ResDef.ItemComposeConfig")] // Bytes after the last row.
    public void A_damaged_table_is_reported_where_it_is_first_used(int count, string error)
    {
        Store.Add(new ItemComposeConfig { SrcItemID = 1 }, new ItemComposeConfig { SrcItemID = 2 });
        // Writes the row count in the file's head, which was 2. The indexer returns the stored
        // array itself, so this changes what will be loaded.
        Store[c_table][15] = (byte)count;

        Assert.Contains(error, Assert.ThrowsAny<Exception>(() => m_table.Data).Message);
        // The error is raised once; afterwards the table counts as loaded and empty.
        Assert.Empty(m_table.RawList);
    }

    [Theory]
    [InlineData(19, 47)] // Too short.
    [InlineData(32, 48)] // Another file type.
    public void An_invalid_table_file_counts_as_missing(int length, byte mark)
    {
        Store.Add(new ItemComposeConfig { SrcItemID = 1 });
        // The range makes a shorter copy, so it has to be stored again before the next line can
        // change it.
        Store[c_table] = Store[c_table][..length];
        Store[c_table][3] = (byte)(mark == 48 ? 0xF0 : 0xEF);
        Assert.Empty(m_table.Data);
    }

    [Fact]
    public void Tables_can_be_indexed_by_two_keys_or_by_shared_keys()
    {
        Store.Add(
            new LadderPriceConfig { PriceID = 1, Num = 1 },
            new LadderPriceConfig { PriceID = 1, Num = 2, CurrencyNum = 7 },
            new LadderPriceConfig { PriceID = 2, Num = 1 });
        var pairs = new ResDictionary2<int, int, LadderPriceConfig>(row => row.PriceID, row => row.Num);
        Assert.True(pairs.TryGetValue(1, 2, out var row));
        Assert.Equal(7, row.CurrencyNum);
        // Both 2s occur as keys, but not in the same row, so the pair is not found.
        Assert.False(pairs.TryGetValue(2, 2, out _));

        // Rows with the same key stay together, in the order of the file.
        Assert.Equal([1, 2], new ResDictionaryList<int, LadderPriceConfig>(r => r.PriceID).Data[1].Select(r => r.Num));
        // The comparison is reversed, so the highest Num comes first.
        Assert.Equal([2, 1, 1], new ResList<LadderPriceConfig>((a, b) => b.Num - a.Num).Data.Select(r => r.Num));
    }
}
