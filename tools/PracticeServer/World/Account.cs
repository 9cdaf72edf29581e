namespace PracticeServer.World;

public sealed class Account
{
    public uint Uin;
    public string Name = "";
    public byte[] Salt = [], Password = [];

    /// <summary>At most one on each server, by the server's id.</summary>
    public Dictionary<int, Role> Roles = [];

    public int LastServer;
}
