using Engine;

namespace Q9Game;

/// <summary>Puts start-up texts on labels.</summary>
internal static class StartupTextLabel
{
    /// <summary>A label keeps its own words when there is no such text.</summary>
    public static void Show(Label? label, int textId)
    {
        if (label is not null && StartupTextConfigMgr.Instance.GetText(textId) is { Length: > 0 } text) label.Text = text;
    }
}
