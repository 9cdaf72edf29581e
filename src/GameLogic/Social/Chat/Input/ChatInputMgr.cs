namespace Q9Game;

/// <summary>Converts the text of the input field into a message: inserted item names become links.</summary>
public sealed class ChatInputMgr
{
    public const int MostLetters = 50, MostBytes = 255;

    private readonly Dictionary<string, string> m_showInfoToSenderDic = [];

    /// <param name="link">The link. For an emoticon it equals the shown text.</param>
    /// <returns>The extended text, or the unchanged one if it would be too long or already contains a link of the same name.</returns>
    public string AddInput(string text, string link, string showInfo)
    {
        if (text.Length + showInfo.Length > MostLetters)
            return text;

        var isLink = link != showInfo;
        if (isLink && !m_showInfoToSenderDic.TryAdd(showInfo, link))
            return text;

        return text + showInfo;
    }

    /// <summary>Forgets the links whose name the player has removed from the text.</summary>
    public void ForgetUnusedLinks(string text)
    {
        var named = FindNames(text).Select(static found => found.Name).ToHashSet();
        foreach (var name in m_showInfoToSenderDic.Keys.Where(name => !named.Contains(name)).ToArray())
            m_showInfoToSenderDic.Remove(name);
    }

    /// <summary>Replaces the names of links by the links themselves, as the message contains them.</summary>
    public string Encode(string text)
    {
        foreach (var (at, name) in FindNames(text).OrderDescending())
            text = text[..at] + m_showInfoToSenderDic[name] + text[(at + name.Length)..];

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

            if (at >= 0)
                found.Add((at, name));
        }

        return found;
    }
}
