using ProtoBase;
using ZorGame;

namespace BattleCore;

/// <summary>
/// Turns relay packages into datagrams and back. One package object a command is kept and used again, so what is received
/// holds until the next datagram of its command.
/// </summary>
public sealed class RelayPkgCodec
{
    private const int BufferSize = 2048;

    private readonly CSRelayPkg?[] m_cachePkg = new CSRelayPkg?[(int)RelayCmd.CloseReq + 1];
    private readonly CSRelayPkgHead m_tmpHead = new();
    private readonly PbWriteBuf m_writeBuf = new(BufferSize);
    private readonly PbReadBuf m_readBuf = new();
    private readonly PbStack m_stack = new();

    /// <summary>The kept package of a command, to be filled and sent.</summary>
    public CSRelayPkg GetCached(RelayCmd cmd) => m_cachePkg[(int)cmd] ??= CSRelayPkg.Create(cmd);

    /// <summary>The package's bytes, which hold until the next call; empty when it doesn't fit into a datagram.</summary>
    public ArraySegment<byte> Pack(CSRelayPkg pkg)
    {
        m_writeBuf.clearUsedData();
        PbError.ErrorType code = pkg.pack(m_writeBuf, 0, m_stack);
        if (!FProtoUtil.Check(code))
            return new ArraySegment<byte>(m_writeBuf.getBeginPtr()!, 0, m_writeBuf.getUsedSize());
        BLogger.Warning("pack udp data failed: {0}, cmd: {1}", PbError.getErrorString(code), pkg.Head.Cmd);
        return ArraySegment<byte>.Empty;
    }

    /// <summary>The received package, or null for anything that isn't a whole and known one.</summary>
    public CSRelayPkg? Unpack(byte[] data, int dataLen)
    {
        m_readBuf.set(data, dataLen);
        m_tmpHead.unpack(m_readBuf, 0, m_stack);
        if (m_tmpHead.Magic != CSRelayPkgHead.MagicValue)
        {
            BLogger.Warning("unpack udp magic failed: {0}", m_tmpHead.Magic);
            return null;
        }

        if (m_tmpHead.PkgLen > dataLen || m_tmpHead.PkgLen < CSRelayPkgHead.Size)
        {
            BLogger.Warning("unpack udp length failed: {0} of {1}", dataLen, m_tmpHead.PkgLen);
            return null;
        }

        if (!Enum.IsDefined<RelayCmd>((RelayCmd)m_tmpHead.Cmd))
            return null;

        CSRelayPkg pkg = GetCached((RelayCmd)m_tmpHead.Cmd);
        m_readBuf.set(data, m_tmpHead.PkgLen);
        PbError.ErrorType code = pkg.unpack(m_readBuf, 0, m_stack);
        if (!FProtoUtil.Check(code) && HasKnownCommands(pkg))
            return pkg;
        BLogger.Warning("unpack udp data failed: {0}, cmd: {1}", PbError.getErrorString(code), m_tmpHead.Cmd);
        return null;
    }

    /// <summary>An unknown command has no readable length: whatever followed it was misread.</summary>
    private static bool HasKnownCommands(CSRelayPkg pkg)
    {
        if (pkg.Head.Cmd == (byte)RelayCmd.SyncFrameDataReq)
            return HasKnownCommands(pkg.Body.RelaySyncFrameDataReq!.FrameData);
        if (pkg.Head.Cmd != (byte)RelayCmd.BroadcastFrameData)
            return true;

        CSRelayBroadcastFrameData broadcast = pkg.Body.RelayBroadcastFrameData!;
        foreach (CSRelaySyncOneFrameData frame in broadcast.FrameList.AsSpan(0, broadcast.FrameCount))
        {
            foreach (CSRelayOnePlayerFrameCmd player in frame.PlayerFrameData.AsSpan(0, frame.PlayerCount))
            {
                if (!HasKnownCommands(player))
                    return false;
            }
        }

        return true;
    }

    private static bool HasKnownCommands(CSRelayOnePlayerFrameCmd player)
    {
        foreach (BattleFrameCmd cmd in player.FrameCmdData.AsSpan(0, player.FrameCmdCount))
        {
            if (!FProtoUtil.IsKnown(cmd))
                return false;
        }

        return true;
    }
}
