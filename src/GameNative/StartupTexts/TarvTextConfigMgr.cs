using System.Globalization;
using System.Text.RegularExpressions;
using ProtoBase;
using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>Texts and colours of interfaces outside the game logic, available when resources can be loaded.</summary>
public sealed partial class TarvTextConfigMgr : BSingleton<TarvTextConfigMgr>
{
    private readonly Dictionary<int, string> m_TextConfigs = [];
    private readonly Dictionary<uint, string> m_colorCfgs = [];

    public TarvTextConfigMgr() => LoadConfig();

    /// <summary>Reloads both tables.</summary>
    public void LoadConfig()
    {
        m_TextConfigs.Clear();
        m_colorCfgs.Clear();
        foreach (var row in Read<TarvTextConfig>("read tarv text config failed"))
            m_TextConfigs[(int)row.ID] = row.Content;

        foreach (var row in Read<TarvColorConfig>("read charp color cfg failed"))
            m_colorCfgs[row.ID] = row.Color;
    }

    /// <summary>Returns a text with its colour tags converted to those of the engine; null if it is missing.</summary>
    public string? GetText(int strID)
    {
        var text = m_TextConfigs.GetValueOrDefault(strID);
        return text is null ? null : ColorMark().Replace(text, Paint);
    }

    /// <summary>Converts a colour tag of the tables to one of the engine. Without a known colour only its text is left.</summary>
    private string Paint(Match mark)
    {
        var isKnown = int.TryParse(mark.Groups[1].ValueSpan, NumberStyles.None, CultureInfo.InvariantCulture, out var id) && m_colorCfgs.ContainsKey((uint)id);
        return isKnown ? $"<color=#{m_colorCfgs[(uint)id]}>{mark.Groups[2]}</color>" : mark.Groups[2].Value;
    }

    private static List<T> Read<T>(string failure) where T : BProtoBaseStruct, new()
    {
        var rows = BResBinUtil.ReadInLanguage<T>(typeof(T).Name, BResBinUtil.ReadResBin<T>);
        if (rows is null)
            BLogger.Warning(failure);

        return rows ?? [];
    }

    [GeneratedRegex("<cid=([0-9]*)>(.*?)</cid>")]
    private static partial Regex ColorMark();
}
