namespace Q9Game;

/// <summary>The player who is logged in.</summary>
public sealed class PlayerData
{
    public ulong roleid;

    /// <summary>Server seconds when the role was made.</summary>
    public uint CreateTime;
}
