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
        var found = new List<(int At, string Name)>();
        foreach (var name in m_showInfoToSenderDic.Keys.OrderByDescending(static name => name.Length).ToArray())
        {
            // One name may be part of another.
            var at = text.IndexOf(name, StringComparison.Ordinal);
            while (at >= 0 && found.Exists(taken => at < taken.At + taken.Name.Length && taken.At < at + name.Length))
                at = text.IndexOf(name, at + 1, StringComparison.Ordinal);
            if (at < 0) m_showInfoToSenderDic.Remove(name);
            else found.Add((at, name));
        }

        foreach (var (at, name) in found.OrderDescending()) text = text[..at] + m_showInfoToSenderDic[name] + text[(at + name.Length)..];
        return text;
    }
}
