using BattleCore;
using ProtoBase;

namespace PracticeServer;

/// <summary>All frames of a room as their bytes, so that any client can go on from wherever it stands.</summary>
internal sealed class RelayFrameHistory
{
    /// <summary>Larger datagrams are cut up on their way, and one lost piece loses all.</summary>
    private const int MaxDatagram = 1200;

    private readonly List<byte[]> m_frames = [];
    private readonly PbWriteBuf m_writeBuf = new(65536);
    private readonly PbStack m_stack = new();

    /// <summary>Frames count from 1.</summary>
    public uint NewestFrameId => (uint)m_frames.Count;

    public void Add(CSRelaySyncOneFrameData frame)
    {
        m_writeBuf.clearUsedData();
        frame.pack(m_writeBuf, 0, m_stack);
        m_frames.Add(m_writeBuf.getBeginPtr().AsSpan(0, m_writeBuf.getUsedSize()).ToArray());
    }

    /// <summary>The broadcast of the frames after the given one: as many as a datagram should hold, at least one.</summary>
    public ArraySegment<byte> Broadcast(CSRelayRoomInfo room, uint afterFrameId)
    {
        PbWriteBuf buf = m_writeBuf;
        buf.clearUsedData();
        var head = new CSRelayPkgHead();
        head.create();
        head.Cmd = (byte)RelayCmd.BroadcastFrameData;
        head.pack(buf, 0, m_stack);
        room.pack(buf, 0, m_stack);
        buf.writeUInt32(NewestFrameId);

        int countAt = buf.getUsedSize();
        byte count = 0;
        buf.writeUInt8(count);
        for (int i = (int)afterFrameId; i < m_frames.Count && count < CSRelayBroadcastFrameData.MaxFrameCount; i++)
        {
            if (count > 0 && buf.getUsedSize() + m_frames[i].Length > MaxDatagram)
                break;
            buf.writeArray<byte>(m_frames[i]);
            count++;
        }

        byte[] bytes = buf.getBeginPtr()!;
        bytes[countAt] = count;
        buf.writeUInt16((ushort)buf.getUsedSize(), 2);
        return new ArraySegment<byte>(bytes, 0, buf.getUsedSize());
    }
}
