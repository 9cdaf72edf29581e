/*
 * Packs 3,000 rows into memory once, then times reading them into a dictionary against decoding
 * the same UTF-8 texts alone. The constructor fills m_table and m_texts from the same strings, and
 * the benchmarks only read them.
 */
using System.Text;
using BenchmarkDotNet.Attributes;
using ProtoBase;
using ResDef;

/// <summary>Reads the game's text table. It may take four times as long as only decoding its strings.</summary>
[MemoryDiagnoser]
public class TextTable
{
    private const int c_rowCount = 3000;

    private readonly byte[] m_table;
    private readonly byte[][] m_texts = new byte[c_rowCount][];

    public TextTable()
    {
        var buffer = new PbWriteBuf(1 << 20);
        var stack = new PbStack();
        // The head goes in before the rows and states their number, because Read takes the head
        // first and has it read the rows.
        new ResFileHead { tag = ResFileHead.Tag, resnum = c_rowCount }.pack(buffer, 0, stack);
        for (var i = 0; i < c_rowCount; i++)
        {
            var text = $"少侠，第{i}封信已送到驿站。Letter {i} waits for you.";
            m_texts[i] = Encoding.UTF8.GetBytes(text);
            new TextConfig { ID = (uint)i, Content = text }.pack(buffer, 0, stack);
        }

        m_table = buffer.getBeginPtr()![..buffer.getUsedSize()];
    }

    [Benchmark(Baseline = true)]
    public string[] DecodeStrings() => Array.ConvertAll(m_texts, static text => Encoding.UTF8.GetString(text));

    /// <summary>
    /// A new Texts for each call makes the table be read again.
    /// </summary>
    [Benchmark]
    public Dictionary<int, TextConfig> ReadTable() => new Texts(m_table).Data;

    private sealed class Texts(byte[] table) : KeyedTable<int, TextConfig>(() => Read(table), static row => (int)row.ID);

    private static List<TextConfig> Read(byte[] table)
    {
        var buffer = new PbReadBuf(table, table.Length);
        var rows = new List<TextConfig>();
        ResFileHead.Read(buffer)!.ReadRows(buffer, rows, new PbStack());
        return rows;
    }
}
