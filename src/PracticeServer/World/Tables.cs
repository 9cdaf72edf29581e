using ProtoBase;

namespace PracticeServer;

/// <summary>The game's config tables: what things cost, and what a hero must have for them.</summary>
public static class Tables<T> where T : BProtoBaseStruct, new()
{
    /// <summary>All rows. Empty when the game has no such table.</summary>
    public static List<T> Rows { get; } = Read();

    /// <summary>The first row that fits. Without one the request is refused.</summary>
    public static T Get(Predicate<T> fits) => Rows.Find(fits) ?? throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>The row of a next step. Behind the last one the request is refused.</summary>
    public static T GetNext(Predicate<T> fits) => Rows.Find(fits) ?? throw new Refusal(RefusalReason.DoneAlready);

    private static List<T> Read()
    {
        var rows = new List<T>();
        var path = Path.Combine(AppContext.BaseDirectory, "tables", $"{typeof(T).Name}.bytes");
        if (!File.Exists(path)) return rows;
        var bytes = File.ReadAllBytes(path);
        var buffer = new PbReadBuf(bytes, bytes.Length);
        ResFileHead.Read(buffer)?.ReadRows(buffer, rows, new PbStack());
        return rows;
    }
}
