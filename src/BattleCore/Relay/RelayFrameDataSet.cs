using ZorGame;

namespace BattleCore;

/// <summary>
/// Stores the frames from the relay, which can arrive in bursts, repeatedly or out of order, and returns them in order without
/// gaps. It also knows the last received and the last run frame.
/// </summary>
public sealed class RelayFrameDataSet
{
    private readonly FDataPool<CSRelaySyncOneFrameData> m_framePool = new();
    private readonly List<CSRelayRoomPlayerInfo> m_listPlayer = [];
    private readonly List<CSRelaySyncOneFrameData> m_waitToSort = [];
    private readonly Queue<CSRelaySyncOneFrameData> m_listToRunFrame = new();

    /// <summary>The latest frame of the relay.</summary>
    public uint SvrFrameId;

    /// <summary>All frames up to this one have been received.</summary>
    public uint RecvedRunFrameId { get; private set; }

    /// <summary>The last frame that was passed to the battle.</summary>
    public uint ClientRunFrameId { get; private set; }

    public int FrameCountInQueue => m_listToRunFrame.Count;

    public void UpdateListPlayer(int playerCnt, CSRelayRoomPlayerInfo[] allPlayer)
    {
        m_listPlayer.Clear();
        for (var i = 0; i < playerCnt; i++)
        {
            var player = new CSRelayRoomPlayerInfo();
            allPlayer[i].CopyTo(ref player);
            m_listPlayer.Add(player);
        }
    }

    /// <summary>Stores a copy of a received frame, unless it is stored already.</summary>
    public void ProcessFrameData(CSRelaySyncOneFrameData frameData)
    {
        if (frameData.FrameID <= RecvedRunFrameId)
            return;

        if (frameData.FrameID == RecvedRunFrameId + 1)
            Enqueue(Copy(frameData));
        else if (!IsWaiting(frameData.FrameID))
            m_waitToSort.Add(Copy(frameData));
    }

    public bool CanRunNextFrame(uint frameId) => RecvedRunFrameId >= frameId;

    /// <summary>Returns the next frame to run, and notes its number as the running one. Call it only if CanRunNextFrame allows it.</summary>
    public CSRelaySyncOneFrameData GetFrameData(uint frameId)
    {
        ClientRunFrameId = frameId;
        return m_listToRunFrame.Peek();
    }

    /// <summary>Releases the frame that has run, and queues received frames whose missing predecessors have arrived.</summary>
    public void EndFrame(uint frameId)
    {
        ClientRunFrameId = frameId;
        m_framePool.Free(m_listToRunFrame.Dequeue());

        for (var i = 0; i < m_waitToSort.Count;)
        {
            var frame = m_waitToSort[i];
            if (frame.FrameID > RecvedRunFrameId + 1)
            {
                i++;
                continue;
            }

            m_waitToSort.RemoveAt(i);
            if (frame.FrameID == RecvedRunFrameId + 1)
                Enqueue(frame);
            else
                m_framePool.Free(frame); // it was received again in the meantime
        }
    }

    /// <summary>Returns the role id of a player in the room; 0 for none.</summary>
    public ulong GetRoleId(uint playerId)
    {
        foreach (var player in m_listPlayer)
        {
            if (player.PlayId == (byte)playerId)
                return player.RoleID;
        }

        BLogger.Warning("GetRoleId failed, PlayerId: {0}", playerId);
        return 0;
    }

    private void Enqueue(CSRelaySyncOneFrameData frame)
    {
        m_listToRunFrame.Enqueue(frame);
        RecvedRunFrameId = frame.FrameID;
    }

    private bool IsWaiting(uint frameId)
    {
        foreach (var frame in m_waitToSort)
        {
            if (frame.FrameID == frameId)
                return true;
        }

        return false;
    }

    private CSRelaySyncOneFrameData Copy(CSRelaySyncOneFrameData source)
    {
        var frame = m_framePool.Alloc();
        source.CopyTo(ref frame);
        return frame;
    }
}
