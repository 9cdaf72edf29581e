using System.Net;
using BattleCore;

namespace PracticeServer;

/// <summary>A player's place in a relay room.</summary>
/// <param name="room">The room data for this player, with a secret number that only he knows.</param>
internal sealed class RelayPlayer(ulong roleId, byte playId, CSRelayRoomInfo room)
{
    /// <summary>Maximum number of queued commands, so that a client can't use up the memory.</summary>
    private const int MaxWaiting = 8 * CSRelayOnePlayerFrameCmd.MaxFrameCmdCount;

    private readonly Queue<BattleFrameCmd> m_waiting = new();
    private BattleFrameCmd? m_move;

    public ulong RoleId { get; } = roleId;

    public byte PlayId { get; } = playId;

    public CSRelayRoomInfo Room { get; } = room;

    /// <summary>Address of the client that has joined. Datagrams from others are ignored.</summary>
    public IPEndPoint? Address { get; set; }

    public bool IsReady { get; set; }

    /// <summary>Whether the player has left for good, so that the battle goes on without him.</summary>
    public bool IsGone { get; set; }

    /// <summary>The client has received all frames up to this one.</summary>
    public uint ReceivedFrameId { get; set; }

    /// <summary>The client can't have run more frames than up to this one.</summary>
    public uint RunFrameId { get; set; }

    /// <summary>The client has returned and runs many frames for each picture.</summary>
    public bool IsCatchingUp { get; set; }

    /// <summary>When <see cref="RunFrameId"/> was last raised, on the room's clock.</summary>
    public double RunTime { get; set; } = double.NegativeInfinity;

    /// <summary>When the last commands arrived, on the room's clock.</summary>
    public double HeardTime { get; set; } = double.NegativeInfinity;

    public void Stop() => m_move = null;

    public void Enqueue(BattleFrameCmd cmd)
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

    /// <summary>Fills the player's part of a frame. His last movement is repeated in each frame, because a frame without one stops the hero.</summary>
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
