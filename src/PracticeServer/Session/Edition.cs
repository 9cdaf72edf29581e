namespace PracticeServer;

/// <summary>Which build of the game a player runs, and who invited him to it.</summary>
/// <param name="ChannelId">0 for a game that no channel stands behind: nobody there shares it, binds a phone or reads reviews.</param>
/// <param name="Platform">0 for a program of its own.</param>
public sealed record Edition(string Channel, int ChannelId, int Platform, ulong Inviter)
{
    public bool HasChannel => ChannelId != 0 || IsHosted;

    public bool IsHosted => Platform != 0;

    public bool IsInChatHost => Platform == 1;

    public bool IsInVideoHost => Platform == 2;
}
