using ProtoBase;

namespace PracticeServer;

/// <summary>Reads the config tables.</summary>
public static class Tables<T> where T : BProtoBaseStruct, new()
{
    /// <summary>All rows; empty when the table doesn't exist.</summary>
    public static List<T> Rows { get; } = Read("");

    /// <summary>All rows with English texts. Only the names of functions are there, for letters, which keep both languages.</summary>
    public static List<T> EnglishRows => field ??= Read("en");

    /// <summary>The first matching row. Refuses the request when there is none.</summary>
    public static T Get(Predicate<T> fits) => Rows.Find(fits) ?? throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>The row of the next level. Refuses the request at the highest one.</summary>
    public static T GetNext(Predicate<T> fits) => Rows.Find(fits) ?? throw new Refusal(RefusalReason.HighestLevel);

    private static List<T> Read(string language)
    {
        var rows = new List<T>();
        var path = Path.Combine(AppContext.BaseDirectory, "tables", language, $"{typeof(T).Name}.bytes");
        if (!File.Exists(path))
            return rows;

        var bytes = File.ReadAllBytes(path);
        var buffer = new PbReadBuf(bytes, bytes.Length);
        ResFileHead.Read(buffer)?.ReadRows(buffer, rows, new PbStack());
        return rows;
    }
}
