using net;

namespace PracticeServer;

/// <summary>The heroes of a team battle, while its relay room is open.</summary>
/// <param name="seats">The data with which each hero joins the relay room, by role id. It must be sent to that hero only.</param>
/// <param name="pausesForSkills">The battle pauses while a person chooses a skill.</param>
/// <param name="hold">Pauses the battle until a skill offer is answered.</param>
public sealed class Party(Dictionary<ulong, CSRoomInfo> seats, IEnumerable<ulong> players, bool pausesForSkills, Action<uint> hold)
{
    private volatile bool m_isOver;

    public uint RoomId { get; } = seats.Values.First().RoomID;

    public CSRoomInfo SeatOf(ulong roleId) => seats[roleId];

    /// <summary>The players who have neither submitted the battle nor given it up.</summary>
    public HashSet<ulong> Fighting { get; } = [.. players];

    public HashSet<ulong> RanAway { get; } = [];

    /// <summary>A player was offered skills. If all others are bots, the battle pauses until he has chosen, unless its level never does.</summary>
    public void OnSkillOffer(ulong roleId, uint offer)
    {
        if (pausesForSkills && !Bots.IsBot(roleId)) hold(offer);
    }

    /// <summary>When the first player submitted the battle, which is its end for all.</summary>
    public uint? EndTime { get; set; }

    /// <summary>Whether the battle is over. The bots' threads read it.</summary>
    public bool IsOver
    {
        get => m_isOver;
        set => m_isOver = value;
    }
}
