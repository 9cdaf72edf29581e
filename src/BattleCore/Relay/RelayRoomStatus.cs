namespace BattleCore;

/// <summary>How a room stands; any other value means that it has finished.</summary>
public static class RelayRoomStatus
{
    public const int WaitOthers = 2;
    public const int Battle = 3;

    /// <summary>The room lives, but answers no ready yet.</summary>
    public const int Alive = 4;
    public const int BattleLate = 5;
    public const int Finished = 6;

    public static bool IsLive(int status) => status is >= WaitOthers and <= BattleLate;
}
