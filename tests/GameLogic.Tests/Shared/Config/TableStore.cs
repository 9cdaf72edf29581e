/*
 * Stands in for the game's resources with tables kept in memory. Add packs rows into the binary
 * table format, the load methods look them up by path, and Calls keeps the order of all loads and
 * releases for the tests to compare.
 */
using Engine;
using ProtoBase;
using Q9Game;

namespace GameLogic.Tests.Config;

/// <summary>Provides a test's own tables, and records all calls.</summary>
internal sealed class TableStore : IResources
{
    private readonly Dictionary<string, byte[]> m_files = [];

    public List<string> Calls { get; } = [];

    public byte[] this[string path]
    {
        get => m_files[path];
        set => m_files[path] = value;
    }

    /// <summary>
    /// The path comes from the row type, so a second call for the same type replaces the table
    /// instead of extending it.
    /// </summary>
    public void Add<T>(params T[] rows) where T : BProtoBaseStruct => m_files[$"Config/ResBin/{typeof(T).Name}"] = Pack(rows);

    public byte[]? LoadStreamAsset(string path) => Find(path);

    public EngineObject? LoadResourceAsset(string path, Type type, bool logNotFound) => Find(path) is { } bytes ? new DataAsset(path, bytes) : null;

    public void UnloadBinResource(string resPath) => Calls.Add("release " + resPath);

    public static byte[] Pack<T>(params T[] rows) where T : BProtoBaseStruct
    {
        var buffer = new PbWriteBuf(1 << 16);
        var stack = new PbStack();
        // The head comes first and holds the number of rows, which tells the reader how many
        // follow.
        new ResFileHead { tag = ResFileHead.Tag, resnum = (uint)rows.Length }.pack(buffer, 0, stack);
        foreach (var row in rows)
            row.pack(buffer, 0, stack);

        // Cuts off the unused rest of the buffer, which would count as bytes after the last row.
        return buffer.getBeginPtr()![..buffer.getUsedSize()];
    }

    private byte[]? Find(string path)
    {
        // Recorded before the lookup, so failed attempts are listed too.
        Calls.Add(path);
        return m_files.GetValueOrDefault(path);
    }
}
