namespace Q9Game;

/// <summary>Parses and writes JSON.</summary>
public interface IJson
{
    /// <returns>Null if the text isn't a JSON object or array.</returns>
    DJsonData? Deserialize(string text);

    /// <returns>Null if the data is empty.</returns>
    string? Serialize(DJsonData node);
}

/// <summary>Parses and writes JSON.</summary>
public sealed class DJson : BaseClsTemplate<IJson>
{
    public static DJsonData? Deserialize(string text) => m_imp?.Deserialize(text);

    public static string? Serialize(DJsonData node) => m_imp is null ? "" : m_imp.Serialize(node);
}
