using static ProtoBase.PbError;

namespace net;

/// <summary>A package: a head, and the body that the head's command selects.</summary>
public abstract class Pkg<THead> : ProtoBaseStruct where THead : IPkgHead, new()
{
    private const int c_lengthAt = 4, c_versionAt = 8;
    private const ushort c_version = 1;

    public THead Head = new();
    public CSPkgBody Body = new();

    /// <summary>Writes the package with its actual length and version, whatever the head contains.</summary>
    public ErrorType pack(PbWriteBuf destBuf, uint cutVer, PbStack stack)
    {
        var start = destBuf.getUsedSize();
        var code = Head.pack(destBuf, c_version, stack);
        if (code == 0)
            code = Body.pack(Head.Command, destBuf, c_version, stack);

        if (code == 0)
            code = destBuf.writeUInt16(c_version, start + c_versionAt);

        return code == 0 ? destBuf.writeUInt32((uint)(destBuf.getUsedSize() - start), start + c_lengthAt) : code;
    }

    /// <summary>Reads a complete package. Reads nothing from an incomplete one, without an error.</summary>
    public ErrorType unpack(PbReadBuf srcBuf, uint cutVer, PbStack stack)
    {
        var start = srcBuf.getUsedSize();
        var code = srcBuf.readUInt32(out var length, start + c_lengthAt);
        if (code != 0 || srcBuf.getLeftSize() < length)
            return code;

        srcBuf.readUInt16(out var version, start + c_versionAt);
        if (version != c_version)
            return ErrorType.PB_ERR_NET_CUTVER_INVALID;

        // Limits the body to this package, so that it doesn't read into the next one.
        var end = srcBuf.setTotalSize(start + (int)length);
        code = Head.unpack(srcBuf, c_version, stack);
        if (code == 0)
            code = Body.unpack(Head.Command, srcBuf, c_version, stack);

        srcBuf.setTotalSize(end);
        return code;
    }

    public ErrorType print(PbPrintBuf destBuf, int indent, char separator) => ErrorType.PB_NO_ERROR;
}
