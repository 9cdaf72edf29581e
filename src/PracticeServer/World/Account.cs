using System.Text.Json.Serialization;

namespace PracticeServer;

public sealed class Account
{
    [JsonRequired] public uint Uin;
    [JsonRequired] public string Name = "";
    [JsonRequired] public byte[] Salt = [], Password = [];

    /// <summary>The account's heroes by server id; one on each server.</summary>
    public Dictionary<int, Role> Roles = [];

    public int LastServer;
}
