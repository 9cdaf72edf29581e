using ZorGame;

namespace BattleCore;

/// <summary>
/// Relayed frames arrive in bursts, twice, or out of order. This store hands them on in order and without gaps, and remembers
/// how far the client has received and run.
/// </summary>
public sealed class RelayFrameDataSet
{
    private readonly FDataPool<CSRelaySyncOneFrameData> m_framePool = new();
    private readonly List<CSRelayRoomPlayerInfo> m_listPlayer = [];
    private readonly List<CSRelaySyncOneFrameData> m_waitToSort = [];
    private readonly Queue<CSRelaySyncOneFrameData> m_listToRunFrame = new();

    /// <summary>The relay's newest frame.</summary>
    public uint SvrFrameId;

    /// <summary>Every frame up to this one has been received.</summary>
    public uint RecvedRunFrameId { get; private set; }

    /// <summary>The frame handed to the battle last.</summary>
    public uint ClientRunFrameId { get; private set; }

    public int FrameCountInQueue => m_listToRunFrame.Count;

    public void UpdateListPlayer(int playerCnt, CSRelayRoomPlayerInfo[] allPlayer)
    {
        m_listPlayer.Clear();
        for (int i = 0; i < playerCnt; i++)
        {
            var player = new CSRelayRoomPlayerInfo();
            allPlayer[i].CopyTo(ref player);
            m_listPlayer.Add(player);
        }
    }

    /// <summary>Takes a copy of a received frame, unless it is there already.</summary>
    public void ProcessFrameData(CSRelaySyncOneFrameData frameData)
    {
        if (frameData.FrameID <= RecvedRunFrameId)
            return;
        if (frameData.FrameID == RecvedRunFrameId + 1)
            Enqueue(CopyOf(frameData));
        else if (!IsWaiting(frameData.FrameID))
            m_waitToSort.Add(CopyOf(frameData));
    }

    public bool CanRunNextFrame(uint frameId) => RecvedRunFrameId >= frameId;

    /// <summary>The next frame to run. Ask only for one that can run.</summary>
    public CSRelaySyncOneFrameData GetFrameData(uint frameId)
    {
        ClientRunFrameId = frameId;
        return m_listToRunFrame.Peek();
    }

    /// <summary>Lets go of the frame that has run, and lets waiting ones follow whose gap has closed.</summary>
    public void EndFrame(uint frameId)
    {
        ClientRunFrameId = frameId;
        m_framePool.Free(m_listToRunFrame.Dequeue());

        for (int i = 0; i < m_waitToSort.Count;)
        {
            CSRelaySyncOneFrameData frame = m_waitToSort[i];
            if (frame.FrameID > RecvedRunFrameId + 1)
            {
                i++;
                continue;
            }

            m_waitToSort.RemoveAt(i);
            if (frame.FrameID == RecvedRunFrameId + 1)
                Enqueue(frame);
            else
                m_framePool.Free(frame); // It came again meanwhile, in order.
        }
    }

    /// <summary>The role behind a player's number in the room, 0 for nobody.</summary>
    public ulong GetRoleId(uint playerId)
    {
        foreach (CSRelayRoomPlayerInfo player in m_listPlayer)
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
        foreach (CSRelaySyncOneFrameData frame in m_waitToSort)
        {
            if (frame.FrameID == frameId)
                return true;
        }

        return false;
    }

    private CSRelaySyncOneFrameData CopyOf(CSRelaySyncOneFrameData source)
    {
        CSRelaySyncOneFrameData frame = m_framePool.Alloc();
        source.CopyTo(ref frame);
        return frame;
    }
}
