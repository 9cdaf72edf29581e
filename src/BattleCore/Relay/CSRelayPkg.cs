using ProtoBase;

namespace BattleCore;

/// <summary>A package between a client and the relay, sent as one datagram.</summary>
public sealed class CSRelayPkg : BProtoBaseStruct
{
    /// <summary>Position of the package's length in its header.</summary>
    public const int PkgLenOffset = 2;

    public CSRelayPkgHead Head = new();
    public CSRelayPkgBody Body = new();

    public static CSRelayPkg Create(RelayCmd cmd)
    {
        var pkg = new CSRelayPkg();
        pkg.Head.create();
        pkg.Head.Cmd = (byte)cmd;
        pkg.Body.create((int)cmd);
        return pkg;
    }

    /// <summary>Writes the package with its real length, whatever the header contains. Packages have one version only, so cutVer is ignored.</summary>
    public PbError.ErrorType pack(PbWriteBuf destBuf, uint cutVer, PbStack stack)
    {
        var start = destBuf.getUsedSize();
        var code = Head.pack(destBuf, 1, stack);
        if (code == PbError.ErrorType.PB_NO_ERROR)
            code = Body.pack(Head.Cmd, destBuf, 1, stack);

        return code == PbError.ErrorType.PB_NO_ERROR
            ? destBuf.writeUInt16((ushort)(destBuf.getUsedSize() - start), start + PkgLenOffset)
            : code;
    }

    /// <summary>Reads a package. If it is incomplete, nothing is read and no error is returned. cutVer is ignored.</summary>
    public PbError.ErrorType unpack(PbReadBuf srcBuf, uint cutVer, PbStack stack)
    {
        srcBuf.readUInt16(out var pkgLen, srcBuf.getUsedSize() + PkgLenOffset);
        if (srcBuf.getLeftSize() < pkgLen)
            return PbError.ErrorType.PB_NO_ERROR;

        var code = Head.unpack(srcBuf, 1, stack);
        return code == PbError.ErrorType.PB_NO_ERROR ? Body.unpack(Head.Cmd, srcBuf, 1, stack) : code;
    }
}
