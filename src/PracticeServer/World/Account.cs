using System.Text.Json.Serialization;

namespace PracticeServer;

public sealed class Account
{
    [JsonRequired] public uint Uin;
    [JsonRequired] public string Name = "";
    [JsonRequired] public byte[] Salt = [], Password = [];

    /// <summary>At most one on each server, by the server's id.</summary>
    public Dictionary<int, Role> Roles = [];

    public int LastServer;
}
