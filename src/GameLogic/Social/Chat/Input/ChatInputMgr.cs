namespace Q9Game;

/// <summary>Turns what the player writes into a message: the names of things that he has put in become links.</summary>
public sealed class ChatInputMgr
{
    public const int MostLetters = 50, MostBytes = 255;

    private readonly Dictionary<string, string> m_showInfoToSenderDic = [];

    /// <param name="link">A face is its own link.</param>
    /// <returns>The text with it; as it was when there is no room, or the thing is in it already.</returns>
    public string AddInput(string text, string link, string showInfo) =>
        text.Length + showInfo.Length > MostLetters || (link != showInfo && !m_showInfoToSenderDic.TryAdd(showInfo, link)) ? text : text + showInfo;

    /// <summary>A name that is no longer in the text loses its link.</summary>
    public string Encode(string text)
    {
        var named = Find(text).Select(static found => found.Name).ToHashSet();
        foreach (var name in m_showInfoToSenderDic.Keys.Where(name => !named.Contains(name)).ToArray()) m_showInfoToSenderDic.Remove(name);
        return Preview(text);
    }

    /// <summary>What a text that may still change would be sent as.</summary>
    public string Preview(string text)
    {
        foreach (var (at, name) in Find(text).OrderDescending()) text = text[..at] + m_showInfoToSenderDic[name] + text[(at + name.Length)..];
        return text;
    }

    /// <summary>How many letters stand for a face or link where the player writes.</summary>
    public int LettersOf(TextGrammarData run) => run.type switch
    {
        TextFormatType.Icon => RichTextCfgHelper.m_iconPrefix.Length + run.formatString.Length + 1,
        TextFormatType.Link when m_showInfoToSenderDic.FirstOrDefault(named => named.Value == run.formatString) is { Key: { } name } => name.Length,
        _ => run.formatString.Length,
    };

    private List<(int At, string Name)> Find(string text)
    {
        var found = new List<(int At, string Name)>();
        foreach (var name in m_showInfoToSenderDic.Keys.OrderByDescending(static name => name.Length))
        {
            // One name may be part of another.
            var at = text.IndexOf(name, StringComparison.Ordinal);
            while (at >= 0 && found.Exists(taken => at < taken.At + taken.Name.Length && taken.At < at + name.Length))
                at = text.IndexOf(name, at + 1, StringComparison.Ordinal);
            if (at >= 0) found.Add((at, name));
        }

        return found;
    }
}
