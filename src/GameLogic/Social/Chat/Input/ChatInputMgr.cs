namespace Q9Game;

/// <summary>Converts the text of the input field into a message: inserted item names become links.</summary>
public sealed class ChatInputMgr
{
    public const int MostLetters = 50, MostBytes = 255;

    private readonly Dictionary<string, string> m_showInfoToSenderDic = [];

    /// <param name="link">The link. For an emoticon it equals the shown text.</param>
    /// <returns>The extended text, or the unchanged one if it would be too long or already contains the item.</returns>
    public string AddInput(string text, string link, string showInfo) =>
        text.Length + showInfo.Length > MostLetters || (link != showInfo && !m_showInfoToSenderDic.TryAdd(showInfo, link)) ? text : text + showInfo;

    /// <summary>Converts the text for sending, and forgets links whose name is no longer in it.</summary>
    public string Encode(string text)
    {
        var named = FindNames(text).Select(static found => found.Name).ToHashSet();
        foreach (var name in m_showInfoToSenderDic.Keys.Where(name => !named.Contains(name)).ToArray()) m_showInfoToSenderDic.Remove(name);
        return EncodePreview(text);
    }

    /// <summary>Converts the text without forgetting any links, because the player may still change it.</summary>
    public string EncodePreview(string text)
    {
        foreach (var (at, name) in FindNames(text).OrderDescending()) text = text[..at] + m_showInfoToSenderDic[name] + text[(at + name.Length)..];
        return text;
    }

    /// <summary>Returns the number of characters that an emoticon or link takes up in the input field.</summary>
    public int GetShownLength(TextGrammarData run) => run.type switch
    {
        TextFormatType.Icon => RichTextCfgHelper.m_iconPrefix.Length + run.formatString.Length + 1,
        TextFormatType.Link when m_showInfoToSenderDic.FirstOrDefault(named => named.Value == run.formatString) is { Key: { } name } => name.Length,
        _ => run.formatString.Length,
    };

    private List<(int At, string Name)> FindNames(string text)
    {
        var found = new List<(int At, string Name)>();
        foreach (var name in m_showInfoToSenderDic.Keys.OrderByDescending(static name => name.Length))
        {
            // Skips matches inside a longer name that was already found.
            var at = text.IndexOf(name, StringComparison.Ordinal);
            while (at >= 0 && found.Exists(taken => at < taken.At + taken.Name.Length && taken.At < at + name.Length))
                at = text.IndexOf(name, at + 1, StringComparison.Ordinal);
            if (at >= 0) found.Add((at, name));
        }

        return found;
    }
}
