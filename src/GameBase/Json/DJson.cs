namespace Q9Game;

public interface IJson
{
    /// <returns>Null when the text is no table and no array.</returns>
    DJsonData? Deserialize(string text);

    /// <returns>Null when there is nothing to write.</returns>
    string? Serialize(DJsonData node);
}

/// <summary>Turns JSON into values and back.</summary>
public sealed class DJson : BaseClsTemplate<IJson>
{
    public static DJsonData? Deserialize(string text) => m_imp?.Deserialize(text);

    public static string? Serialize(DJsonData node) => m_imp is null ? "" : m_imp.Serialize(node);
}
