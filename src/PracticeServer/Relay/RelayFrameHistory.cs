using BattleCore;
using ProtoBase;

namespace PracticeServer;

/// <summary>All frames of a room in serialized form, so that clients can catch up from any frame.</summary>
internal sealed class RelayFrameHistory
{
    /// <summary>Maximum datagram size. Larger ones are fragmented on the way, and a lost fragment loses the whole datagram.</summary>
    private const int c_maxDatagram = 1200;

    private readonly List<byte[]> m_frames = [];
    private readonly PbWriteBuf m_writeBuf = new(65536);
    private readonly PbStack m_stack = new();

    /// <summary>Number of the latest frame, counted from 1.</summary>
    public uint NewestFrameId => (uint)m_frames.Count;

    public void Add(CSRelaySyncOneFrameData frame)
    {
        m_writeBuf.clearUsedData();
        frame.pack(m_writeBuf, 0, m_stack);
        m_frames.Add(m_writeBuf.getBeginPtr().AsSpan(0, m_writeBuf.getUsedSize()).ToArray());
    }

    public byte[][] ToArray() => [.. m_frames];

    /// <summary>A datagram with the frames after the given one: as many as fit, at least one if there is any.</summary>
    /// <param name="lastFrameId">The frame before the first one to send; receives the last one in the datagram.</param>
    public ArraySegment<byte> BuildDatagram(CSRelayRoomInfo room, ref uint lastFrameId)
    {
        var buf = m_writeBuf;
        buf.clearUsedData();
        var head = new CSRelayPkgHead();
        head.create();
        head.Cmd = (byte)RelayCmd.BroadcastFrameData;
        head.pack(buf, 0, m_stack);
        room.pack(buf, 0, m_stack);
        buf.writeUInt32(NewestFrameId);

        var countAt = buf.getUsedSize();
        byte count = 0;
        buf.writeUInt8(count);
        while (lastFrameId < NewestFrameId && count < CSRelayBroadcastFrameData.MaxFrameCount)
        {
            var frame = m_frames[(int)lastFrameId];
            if (count > 0 && buf.getUsedSize() + frame.Length > c_maxDatagram)
                break;

            buf.writeArray<byte>(frame);
            lastFrameId++;
            count++;
        }

        var bytes = buf.getBeginPtr()!;
        bytes[countAt] = count;
        buf.writeUInt16((ushort)buf.getUsedSize(), CSRelayPkg.PkgLenOffset);
        return new ArraySegment<byte>(bytes, 0, buf.getUsedSize());
    }
}
