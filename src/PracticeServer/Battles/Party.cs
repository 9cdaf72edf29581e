using net;

namespace PracticeServer.Battles;

/// <summary>Heroes in one battle, while its room at the relay is open.</summary>
public sealed class Party(CSRoomInfo room, IEnumerable<ulong> players)
{
    private volatile bool m_isOver;

    public CSRoomInfo Room => room;

    /// <summary>The players who have neither handed the battle in nor given it up.</summary>
    public HashSet<ulong> Fighting { get; } = [.. players];

    public HashSet<ulong> RanAway { get; } = [];

    /// <summary>When the first of them told of its end; it counts for all.</summary>
    public uint? EndTime { get; set; }

    /// <summary>Is read by the townsfolk's threads.</summary>
    public bool IsOver
    {
        get => m_isOver;
        set => m_isOver = value;
    }
}
