namespace PracticeServer;

/// <summary>The client's build, and who invited the player to it.</summary>
/// <param name="ChannelId">0 for a client without a channel, which offers no sharing, phone binding or store reviews.</param>
/// <param name="Platform">The app that hosts the client as a mini game; 0 for a normal program.</param>
public sealed record Edition(string Channel, int ChannelId, int Platform, ulong Inviter)
{
    public bool HasChannel => ChannelId != 0 || IsHosted;

    public bool IsHosted => Platform != 0;

    public bool IsInChatHost => Platform == 1;

    public bool IsInVideoHost => Platform == 2;
}
