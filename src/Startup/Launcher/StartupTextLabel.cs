using Engine;

namespace Q9Game;

/// <summary>Puts start-up texts on labels.</summary>
internal static class StartupTextLabel
{
    /// <summary>A label that has no such text keeps its own words.</summary>
    /// <param name="path">Of the label, below the component's object.</param>
    public static void ShowStartupText(this Component host, string path, int textId)
    {
        if (StartupTextConfigMgr.Instance.GetText(textId) is { Length: > 0 } text) host.Part<Label>(path).Text = text;
    }
}
