namespace Q9Game;

/// <summary>Shorthand for the texts that players see.</summary>
public static class G
{
    public static string R(TextDefine id) => TextConfigMgr.Instance.GetText(id);

    /// <summary>Formats the text with the values, if it expects that many.</summary>
    public static string R(TextDefine id, params object[] args) => TextConfigMgr.Instance.GetText(id, args);

    public static string R(string text, params object[] args) => args.Length == 0 ? text : TextConfigMgr.FormatText(text, args);

    /// <summary>Joins names with the separator of the language.</summary>
    public static string List(IEnumerable<string?> names) => string.Join(R(TextDefine.ID_LIST_SEPARATOR), names);
}
