using System.Net;
using BattleCore;

namespace PracticeServer;

/// <summary>A player's place in a relay room.</summary>
/// <param name="room">The room data for this player, with a secret number that only he knows.</param>
/// <param name="filter">Drops commands that he may not give; null to pass on all.</param>
internal sealed class RelayPlayer(ulong roleId, byte playId, CSRelayRoomInfo room, CommandFilter? filter)
{
    /// <summary>Maximum number of queued commands, so that a client can't use up the memory.</summary>
    private const int c_maxWaiting = 8 * CSRelayOnePlayerFrameCmd.MaxFrameCmdCount;

    /// <summary>How many frames a client runs at most for each picture that it draws: in play, and while it catches up.</summary>
    private const uint c_playStep = 2, c_catchUpStep = 50;

    /// <summary>A client that resumes further behind than the first catches up, until it is closer than the second. In frames.</summary>
    private const uint c_catchUpStart = 50, c_catchUpEnd = 20;

    /// <summary>Shortest time between two pictures for which a client runs frames, in seconds.</summary>
    private const double c_shortestPicture = 1 / 30.0;

    private readonly Queue<BattleFrameCmd> m_waiting = new();
    private BattleFrameCmd? m_move;

    /// <summary>The latest frame that the client can have run. It doesn't report that, but sends an upload with each picture.</summary>
    private uint m_runFrameId;
    private double m_pictureTime = double.NegativeInfinity;
    private bool m_isCatchingUp;

    public ulong RoleId { get; } = roleId;

    public byte PlayId { get; } = playId;

    public CSRelayRoomInfo Room { get; } = room;

    /// <summary>Address of the client that has joined. Datagrams from others are ignored.</summary>
    public IPEndPoint? Address { get; set; }

    public bool IsReady { get; set; }

    public bool IsPerson { get; } = !Bots.IsBot(roleId);

    /// <summary>Whether the player has left for good, so that the battle goes on without him.</summary>
    public bool IsGone { get; set; }

    /// <summary>Revivals of his hero that he has paid for, and that his client hasn't sent yet.</summary>
    public int PaidRevives { get; set; }

    /// <summary>The client has received all frames up to this one.</summary>
    public uint ReceivedFrameId { get; private set; }

    /// <summary>When the last commands arrived, on the room's clock.</summary>
    public double HeardTime { get; private set; } = double.NegativeInfinity;

    /// <summary>When the client was told to load the battle, at first or again, on the room's clock; null until the clock runs.</summary>
    public double? LoadTime { get; set; }

    /// <summary>Called when the client starts the battle or returns to it, with all frames up to the given one.</summary>
    public void Resume(uint frameId, uint newestFrameId)
    {
        IsReady = true;
        ReceivedFrameId = m_runFrameId = frameId;
        m_isCatchingUp = frameId + c_catchUpStart < newestFrameId;
    }

    /// <summary>Called when the client has sent commands, and has received all frames up to the given one.</summary>
    public void OnUpload(uint frameId, uint newestFrameId, double now)
    {
        HeardTime = now;

        // Datagrams can arrive out of order.
        ReceivedFrameId = Math.Max(ReceivedFrameId, frameId);
        if (now < m_pictureTime + c_shortestPicture)
            return;

        m_pictureTime = now;
        m_runFrameId = Math.Min(m_runFrameId + (m_isCatchingUp ? c_catchUpStep : c_playStep), ReceivedFrameId);
        m_isCatchingUp &= m_runFrameId + c_catchUpEnd <= newestFrameId;
    }

    /// <summary>Whether the client is more than so many frames behind. False while it catches up, which it does by itself.</summary>
    public bool IsBehind(uint newestFrameId, uint frames) => !m_isCatchingUp && m_runFrameId + frames < newestFrameId;

    /// <summary>Uses up a paid revival. False if there is none.</summary>
    public bool TakeRevive()
    {
        if (PaidRevives <= 0)
            return false;

        PaidRevives--;
        return true;
    }

    public void StopMoving() => m_move = null;

    public void Enqueue(BattleFrameCmd cmd)
    {
        if (cmd.Type == (byte)FrameCmdType.FRAME_CMD_STOP_MOVE)
        {
            StopMoving();
            return;
        }

        BattleFrameCmd own = null!;
        cmd.CopyTo(ref own);
        if (cmd.Type == (byte)FrameCmdType.FRAME_CMD_MOVE)
            m_move = own;
        else if (m_waiting.Count < c_maxWaiting)
            m_waiting.Enqueue(own);
    }

    /// <summary>Fills the player's part of a frame. His last movement is repeated in each frame, because a frame without one stops the hero.</summary>
    public void Fill(CSRelayOnePlayerFrameCmd part, uint frameId)
    {
        part.PlayerID = PlayId;
        part.FrameCmdCount = 0;
        if (m_move is not null)
            m_move.CopyTo(ref part.FrameCmdData[part.FrameCmdCount++]);

        while (m_waiting.Count > 0 && part.FrameCmdCount < CSRelayOnePlayerFrameCmd.MaxFrameCmdCount)
        {
            var cmd = m_waiting.Dequeue();
            if (filter?.Allows(frameId, cmd) != false)
                cmd.CopyTo(ref part.FrameCmdData[part.FrameCmdCount++]);
        }
    }
}
