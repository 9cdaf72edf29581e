using ProtoBase;
using ZorGame;

namespace BattleCore;

/// <summary>
/// Converts relay packages to datagrams and back. One package object per command is reused, so a received package is valid until
/// the next one of its command.
/// </summary>
public sealed class RelayPkgCodec
{
    private const int c_bufferSize = 2048;

    private readonly CSRelayPkg?[] m_cachePkg = new CSRelayPkg?[(int)RelayCmd.CloseReq + 1];
    private readonly CSRelayPkgHead m_tmpHead = new();
    private readonly PbWriteBuf m_writeBuf = new(c_bufferSize);
    private readonly PbReadBuf m_readBuf = new();
    private readonly PbStack m_stack = new();

    /// <summary>Returns the reused package of a command, to fill and send.</summary>
    public CSRelayPkg GetCached(RelayCmd cmd) => m_cachePkg[(int)cmd] ??= CSRelayPkg.Create(cmd);

    /// <summary>Returns the package's bytes, which are valid until the next call. Empty when it exceeds the size of a datagram.</summary>
    public ArraySegment<byte> Pack(CSRelayPkg pkg)
    {
        m_writeBuf.clearUsedData();
        var code = pkg.pack(m_writeBuf, 0, m_stack);
        if (code == PbError.ErrorType.PB_NO_ERROR)
            return new ArraySegment<byte>(m_writeBuf.getBeginPtr()!, 0, m_writeBuf.getUsedSize());

        BLogger.Warning("pack udp data failed: {0}, cmd: {1}", PbError.getErrorString(code), pkg.Head.Cmd);
        return ArraySegment<byte>.Empty;
    }

    /// <summary>Returns the received package; null if it is incomplete or unknown.</summary>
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

        var pkg = GetCached((RelayCmd)m_tmpHead.Cmd);
        m_readBuf.set(data, m_tmpHead.PkgLen);
        var code = pkg.unpack(m_readBuf, 0, m_stack);
        if (code == PbError.ErrorType.PB_NO_ERROR && HasKnownCommands(pkg))
            return pkg;

        BLogger.Warning("unpack udp data failed: {0}, cmd: {1}", PbError.getErrorString(code), m_tmpHead.Cmd);
        return null;
    }

    /// <summary>False when the package contains an unknown frame command: its length isn't known, so everything behind it was misread.</summary>
    private static bool HasKnownCommands(CSRelayPkg pkg)
    {
        if (pkg.Head.Cmd == (byte)RelayCmd.SyncFrameDataReq)
            return HasKnownCommands(pkg.Body.RelaySyncFrameDataReq!.FrameData);

        if (pkg.Head.Cmd != (byte)RelayCmd.BroadcastFrameData)
            return true;

        var broadcast = pkg.Body.RelayBroadcastFrameData!;
        foreach (var frame in broadcast.FrameList.AsSpan(0, broadcast.FrameCount))
        {
            foreach (var player in frame.PlayerFrameData.AsSpan(0, frame.PlayerCount))
            {
                if (!HasKnownCommands(player))
                    return false;
            }
        }

        return true;
    }

    private static bool HasKnownCommands(CSRelayOnePlayerFrameCmd player)
    {
        foreach (var cmd in player.FrameCmdData.AsSpan(0, player.FrameCmdCount))
        {
            if (!FProtoUtil.IsKnown(cmd))
                return false;
        }

        return true;
    }
}
