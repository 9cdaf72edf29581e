namespace BattleCore;

/// <summary>Status of a room. All other values mean that it is closed.</summary>
public static class RelayRoomStatus
{
    /// <summary>Some players are not ready yet.</summary>
    public const int WaitOthers = 2;
    public const int Battle = 3;

    /// <summary>The room exists but doesn't answer ready requests yet.</summary>
    public const int Alive = 4;

    /// <summary>Clients treat it like <see cref="Battle"/>.</summary>
    public const int BattleLate = 5;
    public const int Finished = 6;

    public static bool IsLive(int status) => status is >= WaitOthers and <= BattleLate;
}
