using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>Texts of the launcher. They come with the program and are available before bundles can be loaded.</summary>
public sealed class StartupTextConfigMgr : BSingleton<StartupTextConfigMgr>
{
    private readonly Dictionary<uint, TarvTextConfig> m_TextConfigs = [];

    public StartupTextConfigMgr()
    {
        var rows = BResBinUtil.ReadInLanguage("StartupTextConfig", BResBinUtil.ReadResBinFromInternelResource<TarvTextConfig>);
        if (rows is null)
            BLogger.Warning("read startup text config failed");

        foreach (var row in rows ?? [])
            m_TextConfigs[row.ID] = row;
    }

    /// <summary>Returns a text as it stands in the table; empty if it is missing.</summary>
    public string GetText(int textId) => GetTextConfigs(textId)?.Content ?? "";

    /// <summary>Returns a formatted text with its line breaks; empty if it is missing or has another number of placeholders.</summary>
    public string GetText(int textId, params object[] args)
    {
        if (GetTextConfigs(textId) is not { } text || text.ArgNum != args.Length)
            return "";

        return (args.Length > 0 ? string.Format(text.Content, args) : text.Content).Replace("\\n", "\n");
    }

    /// <summary>Writes a folder for a text with slashes, because texts start a new line at "\n".</summary>
    public static string DescribeFolder(string folder) => folder.Replace('\\', '/');

    public TarvTextConfig? GetTextConfigs(int strID) => m_TextConfigs.GetValueOrDefault((uint)strID);
}
