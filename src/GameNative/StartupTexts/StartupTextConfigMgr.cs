using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>The texts of the launcher. They come with the program, so they are there before anything is loaded.</summary>
public sealed class StartupTextConfigMgr : BSingleton<StartupTextConfigMgr>
{
    private readonly Dictionary<uint, TarvTextConfig> m_TextConfigs = [];

    public StartupTextConfigMgr()
    {
        var rows = BResBinUtil.ReadInLanguage("StartupTextConfig", BResBinUtil.ReadResBinFromInternelResource<TarvTextConfig>);
        if (rows is null) BLogger.Warning("read startup text config failed");
        foreach (var row in rows ?? []) m_TextConfigs[row.ID] = row;
    }

    /// <summary>Empty for an unknown text.</summary>
    public string GetText(int textId) => GetTextConfigs(textId)?.Content ?? "";

    /// <summary>Empty also when the text takes another number of arguments: half a sentence would mislead.</summary>
    public string GetText(int textId, params object[] args)
    {
        if (GetTextConfigs(textId) is not { } text || text.ArgNum != args.Length) return "";
        return (args.Length > 0 ? string.Format(text.Content, args) : text.Content).Replace("\\n", "\n");
    }

    public TarvTextConfig? GetTextConfigs(int strID) => m_TextConfigs.GetValueOrDefault((uint)strID);
}
