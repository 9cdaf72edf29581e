using net;

namespace PracticeServer;

/// <summary>The heroes of a team battle, while its relay room is open.</summary>
/// <param name="seats">The data with which each hero joins the relay room, by role id. It must be sent to that hero only.</param>
/// <param name="players">Role ids of the heroes who aren't bots.</param>
/// <param name="pause">Pauses the battle until a player answers a skill offer; null if its level never pauses.</param>
public sealed class Party(Dictionary<ulong, CSRoomInfo> seats, IEnumerable<ulong> players, Action<ulong, uint>? pause)
{
    private volatile bool m_isOver;

    public uint RoomId { get; } = seats.Values.First().RoomID;

    public CSRoomInfo SeatOf(ulong roleId) => seats[roleId];

    /// <summary>The players who have neither submitted the battle nor given it up.</summary>
    public HashSet<ulong> Fighting { get; } = [.. players];

    /// <summary>The players who have given it up while the others fought on.</summary>
    public HashSet<ulong> RanAway { get; } = [];

    /// <summary>
    /// Called when a bot's simulation offers a hero skills: the battle pauses until he has chosen, unless he is a bot or the level never pauses. Players'
    /// clients report no offers, so a battle without a bot isn't paused.
    /// </summary>
    public void OnSkillOffer(ulong roleId, uint offer)
    {
        if (!Bots.IsBot(roleId))
            pause?.Invoke(roleId, offer);
    }

    /// <summary>
    /// Whether the battle has begun again after a restart of the server. Its players may still submit the one before, of which the relay has no frames.
    /// </summary>
    public bool IsReopened { get; set; }

    /// <summary>When the first player submitted the battle, which is its end for all.</summary>
    public uint? EndTime { get; set; }

    /// <summary>Whether the battle is over. The bots' threads read it.</summary>
    public bool IsOver
    {
        get => m_isOver;
        set => m_isOver = value;
    }
}
