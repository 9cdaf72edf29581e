namespace ProtoBase;

/// <summary>A record that can be packed and unpacked. There is only one encoding version, so records ignore "cutVer".</summary>
public interface BProtoBaseStruct
{
    PbError.ErrorType pack(PbWriteBuf destBuf, uint cutVer, PbStack stack);

    PbError.ErrorType unpack(PbReadBuf srcBuf, uint cutVer, PbStack stack);
}

/// <summary>A record that can also be printed.</summary>
public interface ProtoBaseStruct : BProtoBaseStruct
{
    /// <summary>Prints nothing by default, so that the content of records isn't logged.</summary>
    PbError.ErrorType print(PbPrintBuf destBuf, int indent, char separator) => PbError.ErrorType.PB_NO_ERROR;
}

/// <summary>A record that is the body of a package.</summary>
public interface ProtoBaseMessage : ProtoBaseStruct
{
    /// <summary>Initializes the record before it is filled: sets default values and creates the records of unions.</summary>
    void create();
}
