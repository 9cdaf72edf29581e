using System.Text.Json.Serialization;

namespace PracticeServer;

/// <summary>A player's account with its heroes.</summary>
public sealed class Account
{
    [JsonRequired] public uint Uin;
    [JsonRequired] public string Name = "";
    /// <summary>The password's hash, made with the salt.</summary>
    [JsonRequired] public byte[] Salt = [], Password = [];

    /// <summary>The account's heroes by server id; one on each server.</summary>
    public Dictionary<int, Role> Roles = [];

    /// <summary>Id of the server that one of the heroes entered last.</summary>
    public int LastServer;

    /// <summary>
    /// Whether the client's texts are Chinese, as it has told with the account's last login; null when it hasn't. A role login names the language that the
    /// player has chosen, but the texts change with the client's next start.
    /// </summary>
    public bool? IsChinese;
}
