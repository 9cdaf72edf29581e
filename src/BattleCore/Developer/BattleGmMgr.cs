namespace BattleCore;

/// <summary>Handles a developer command. The parameters are the words after the command.</summary>
public delegate void HandleGM(List<string> parms);

/// <summary>Parses developer commands and calls their handlers.</summary>
public sealed partial class BattleGmMgr : BattleSystem
{
    private readonly Dictionary<string, HandleGM> m_dictCmd = [];

    /// <summary>The actor whose command is being run.</summary>
    public ActorEntity? CurrActor { get; private set; }

    public void RegCommand(string word, HandleGM handler) => m_dictCmd.Add(word, handler);

    public void HandleClientGM(string gmText, ActorEntity? bindActor)
    {
        var pieces = gmText.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        if (pieces.Length == 0 || !m_dictCmd.TryGetValue(pieces[0], out var handler))
            return;

        CurrActor = bindActor;
        handler([.. pieces.AsSpan(1)]);
        CurrActor = null;
    }
}
