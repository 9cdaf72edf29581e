namespace Q9Game;

/// <summary>Handles a client command. <paramref name="args"/> are the words after its name.</summary>
public delegate void HandleGM(List<string> args);

/// <summary>Runs the testers' client commands, and holds the settings that these change.</summary>
public sealed class ClientGm : Singleton<ClientGm>
{
    private readonly Dictionary<string, HandleGM> m_dictCmd = [];

    /// <summary>Command history of the panel, newest first.</summary>
    private readonly List<string> m_commendList = [];

    /// <summary>Lays out the windows as for a screen with a notch, or for a mini-game host.</summary>
    public bool debugNotchScreen, debugWXScreen;

    /// <summary>Whether battles are recorded to files from which they can be replayed.</summary>
    public bool SaveBattleRecord;

    /// <summary>Whether the testers' buttons in battles are hidden.</summary>
    public bool HideBattleGm = true;

    public void Init()
    {
        new GmCmdHandle().Init();
        HideBattleGm = true;
    }

    /// <summary>Registers a command. If the name is already registered, the first handler stays.</summary>
    public void RegGmCmd(string name, HandleGM handler) => m_dictCmd.TryAdd(name, handler);

    /// <summary>Runs a client command.</summary>
    /// <param name="text">The command without its "$". Unknown commands are ignored.</param>
    public void HandleClientGM(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).ToList();
        if (words.Count > 0 && m_dictCmd.TryGetValue(words[0], out var handler))
            handler(words[1..]);
    }

    public void AddCommend(string line) => m_commendList.Insert(0, line);

    /// <returns>False when the history has no such entry; <paramref name="commend"/> is then the newest command, or empty.</returns>
    public bool GetCommendByIndex(int index, out string commend)
    {
        var isThere = (uint)index < (uint)m_commendList.Count;
        commend = isThere ? m_commendList[index] : index >= 0 ? m_commendList.FirstOrDefault("") : "";
        return isThere;
    }
}
