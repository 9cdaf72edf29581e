namespace ProtoBase;

/// <summary>A record that can be packed and unpacked.</summary>
public interface BProtoBaseStruct
{
    PbError.ErrorType pack(PbWriteBuf destBuf, uint cutVer, PbStack stack);

    PbError.ErrorType unpack(PbReadBuf srcBuf, uint cutVer, PbStack stack);
}

/// <summary>A record that the package trace can also ask for its text.</summary>
public interface ProtoBaseStruct : BProtoBaseStruct
{
    /// <summary>Records keep their content out of the log: they print nothing.</summary>
    PbError.ErrorType print(PbPrintBuf destBuf, int indent, char separator) => PbError.ErrorType.PB_NO_ERROR;
}

/// <summary>A record that is the body of a package.</summary>
public interface ProtoBaseMessage : ProtoBaseStruct
{
    /// <summary>Makes the record ready to be filled and sent.</summary>
    void create();
}
