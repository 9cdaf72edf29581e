namespace ProtoBase;

/// <summary>Header of a config table's file.</summary>
[Record]
public partial class ResFileHead
{
    /// <summary>First number of every table's file.</summary>
    public const uint Tag = 11759;
    /// <summary>Length of the header in bytes.</summary>
    public const int Size = 20;

    /// <summary>"len" is the length of all rows in bytes, "resnum" their number. Nothing checks the version and the checksum.</summary>
    public uint tag, len, version, resnum, crc32;

    /// <summary>Reads the header; null if the file isn't a config table.</summary>
    public static ResFileHead? Read(PbReadBuf buf)
    {
        if (buf.getLeftSize() < Size)
            return null;

        var head = new ResFileHead();
        head.unpack(buf, 0, new PbStack());
        return head.tag == Tag ? head : null;
    }

    /// <summary>Reads the rows after the header, up to the first damaged or missing one.</summary>
    public PbError.ErrorType ReadRows<T>(PbReadBuf buf, List<T> rows, PbStack stack) where T : BProtoBaseStruct, new()
    {
        for (uint i = 0; i < resnum; i++)
        {
            // Numbers beyond the end are read as 0, so a damaged header would otherwise give billions of rows.
            if (buf.getLeftSize() == 0)
                return PbError.ErrorType.PB_ERR_INVALID_FORMAT;

            var row = new T();
            var code = row.unpack(buf, 0, stack);
            if (code != PbError.ErrorType.PB_NO_ERROR)
                return code;

            rows.Add(row);
        }

        return PbError.ErrorType.PB_NO_ERROR;
    }
}
