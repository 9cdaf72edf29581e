using net;

namespace PracticeServer;

/// <summary>Heroes in one battle, while its room at the relay is open.</summary>
/// <param name="seats">How each hero gets into its room, by his id. Nobody else may know it.</param>
/// <param name="onlyPerson">Role id of the only human player; 0 when there are several.</param>
/// <param name="hold">Lets the battle wait until an offer is answered.</param>
public sealed class Party(Dictionary<ulong, CSRoomInfo> seats, IEnumerable<ulong> players, ulong onlyPerson, Action<uint> hold)
{
    private volatile bool m_isOver;

    public uint RoomId { get; } = seats.Values.First().RoomID;

    public CSRoomInfo SeatOf(ulong roleId) => seats[roleId];

    /// <summary>The players who have neither handed the battle in nor given it up.</summary>
    public HashSet<ulong> Fighting { get; } = [.. players];

    public HashSet<ulong> RanAway { get; } = [];

    /// <summary>A player was offered skills. The battle pauses until he has chosen, if all others in it are bots.</summary>
    public void OnSkillOffer(ulong roleId, uint offer)
    {
        if (roleId == onlyPerson) hold(offer);
    }

    /// <summary>When the first of them told of its end; it counts for all.</summary>
    public uint? EndTime { get; set; }

    /// <summary>Is read by the townsfolk's threads.</summary>
    public bool IsOver
    {
        get => m_isOver;
        set => m_isOver = value;
    }
}
