using System.Net;
using BattleCore;

namespace PracticeServer;

/// <summary>One seat of a room.</summary>
/// <param name="room">With a number that only this player knows.</param>
internal sealed class RelayPlayer(ulong roleId, byte playId, CSRelayRoomInfo room)
{
    /// <summary>Some frames' worth. A player who sends more than that would fill the memory.</summary>
    private const int MaxWaiting = 8 * CSRelayOnePlayerFrameCmd.MaxFrameCmdCount;

    private readonly Queue<BattleFrameCmd> m_waiting = new();
    private BattleFrameCmd? m_move;

    public ulong RoleId { get; } = roleId;

    public byte PlayId { get; } = playId;

    public CSRelayRoomInfo Room { get; } = room;

    /// <summary>Who took the seat: nobody else speaks for it.</summary>
    public IPEndPoint? Address { get; set; }

    public bool IsReady { get; set; }

    /// <summary>The player has left for good, so the others may end their hero's battle.</summary>
    public bool IsGone { get; set; }

    /// <summary>The client holds every frame up to this one.</summary>
    public uint ReceivedFrameId { get; set; }

    /// <summary>When his last commands came, on the room's clock.</summary>
    public double HeardTime { get; set; } = double.NegativeInfinity;

    public void Stop() => m_move = null;

    public void Take(BattleFrameCmd cmd)
    {
        if (cmd.Type == (byte)FrameCmdType.FRAME_CMD_STOP_MOVE)
        {
            Stop();
            return;
        }

        BattleFrameCmd own = null!;
        cmd.CopyTo(ref own);
        if (cmd.Type == (byte)FrameCmdType.FRAME_CMD_MOVE)
            m_move = own;
        else if (m_waiting.Count < MaxWaiting)
            m_waiting.Enqueue(own);
    }

    /// <summary>Fills the player's part of a frame. A frame without a move stops the hero, so the last one goes into each.</summary>
    public void Fill(CSRelayOnePlayerFrameCmd part)
    {
        part.PlayerID = PlayId;
        part.FrameCmdCount = 0;
        if (m_move != null)
            m_move.CopyTo(ref part.FrameCmdData[part.FrameCmdCount++]);
        while (m_waiting.Count > 0 && part.FrameCmdCount < CSRelayOnePlayerFrameCmd.MaxFrameCmdCount)
            m_waiting.Dequeue().CopyTo(ref part.FrameCmdData[part.FrameCmdCount++]);
    }
}
