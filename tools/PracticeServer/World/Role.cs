using System.Text.Json;
using net;

namespace PracticeServer.World;

/// <summary>A hero and all that belongs to him.</summary>
public sealed class Role
{
    public CSRoleBaseData Base = new();
    public uint LastLogout;

    /// <summary>What the features keep, by the names of their records.</summary>
    public Dictionary<string, object> Features = [];

    /// <summary>The record in which a feature keeps what is its own.</summary>
    public T Of<T>() where T : class, new()
    {
        var name = typeof(T).Name;
        if (Features.GetValueOrDefault(name) is T known) return known;
        var kept = Features.GetValueOrDefault(name) is JsonElement json ? json.Deserialize<T>(SaveFile.Options) : null;
        Features[name] = kept ??= new();
        return kept;
    }
}
