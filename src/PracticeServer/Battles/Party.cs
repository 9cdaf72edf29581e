using net;

namespace PracticeServer;

/// <summary>The heroes of a team battle, while its relay room is open.</summary>
/// <param name="seats">The data with which each hero joins the relay room, by role id. It must be sent to that hero only.</param>
/// <param name="players">Role ids of the heroes who aren't bots.</param>
public sealed class Party(Dictionary<ulong, CSRoomInfo> seats, IEnumerable<ulong> players)
{
    private volatile bool m_isLost, m_isOver;

    public uint RoomId { get; } = seats.Values.First().RoomID;

    public CSRoomInfo SeatOf(ulong roleId) => seats[roleId];

    /// <summary>The players who have neither submitted the battle nor given it up.</summary>
    public HashSet<ulong> Fighting { get; } = [.. players];

    /// <summary>The players who have given it up while the others fought on.</summary>
    public HashSet<ulong> RanAway { get; } = [];

    /// <summary>
    /// Whether the battle has begun again after a restart of the server. Its players may still submit the one before, of which the relay has no frames.
    /// </summary>
    public bool IsReopened { get; set; }

    /// <summary>When the first player submitted the battle, which is its end for all.</summary>
    public uint? EndTime { get; set; }

    /// <summary>Whether the bots have seen the team lose. Nobody may have submitted that. The bots' threads write it.</summary>
    public bool IsLost
    {
        get => m_isLost;
        set => m_isLost = value;
    }

    /// <summary>Whether the battle is over. The bots' threads read it.</summary>
    public bool IsOver
    {
        get => m_isOver;
        set => m_isOver = value;
    }
}
