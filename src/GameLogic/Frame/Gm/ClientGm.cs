namespace Q9Game;

/// <summary>Runs a client command with the words that followed its name.</summary>
public delegate void HandleGM(List<string> args);

/// <summary>The commands by which testers drive the client, and the switches that they turn.</summary>
public sealed class ClientGm : Singleton<ClientGm>
{
    private readonly Dictionary<string, HandleGM> m_dictCmd = [];

    /// <summary>What was written in the panel, newest first.</summary>
    private readonly List<string> m_commendList = [];

    /// <summary>The screen counts as one with a notch, or as that of a mini-game host.</summary>
    public bool debugNotchScreen, debugWXScreen;

    /// <summary>Battles are written to files from which they can be played again.</summary>
    public bool SaveBattleRecord;

    public bool HideBattleGm = true;

    public void Init()
    {
        new GmCmdHandle().Init();
        HideBattleGm = true;
    }

    /// <summary>The first to take a name keeps it.</summary>
    public void RegGmCmd(string name, HandleGM handler) => m_dictCmd.TryAdd(name, handler);

    /// <param name="text">Without its "$". A command that isn't known does nothing.</param>
    public void HandleClientGM(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).ToList();
        if (words.Count > 0 && m_dictCmd.TryGetValue(words[0], out var handler)) handler(words[1..]);
    }

    public void AddCommend(string line) => m_commendList.Insert(0, line);

    /// <returns>False when the history is shorter; its newest line comes then.</returns>
    public bool GetCommendByIndex(int index, out string commend)
    {
        var isThere = (uint)index < (uint)m_commendList.Count;
        commend = isThere ? m_commendList[index] : index >= 0 ? m_commendList.FirstOrDefault("") : "";
        return isThere;
    }
}
