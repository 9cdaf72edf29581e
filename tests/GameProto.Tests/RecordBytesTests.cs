using net;
using ProtoBase;
using static ProtoBase.PbError;

namespace GameProto.Tests;

public class RecordBytesTests
{
    public static TheoryData<BProtoBaseStruct, string, ErrorType> Records => new()
    {
        { new ProtoResult(), "00000000 00", ErrorType.PB_NO_ERROR },
        { new ProtoResult { Ret = -5, ParamCnt = 2, Params = ["ab", null!] }, "FFFFFFFB 02 00000003 616200 00000001 00", ErrorType.PB_NO_ERROR },
        { new ProtoResult { Ret = -5, ParamCnt = 9 }, "FFFFFFFB 09", ErrorType.PB_ERR_REF_LEN_TOO_BIG },
        { new CSLanguageConfigNotify { LanguageCfgLen = -1 }, "FFFFFFFF", ErrorType.PB_ERR_REF_LEN_TOO_SMALL },
        { new CSSecPkgPartEx { Head = { Magic = 12869, PkgLen = 38 }, Body = { Crc = 1, Seq = 2 } }, "3245 00000026 00000001 0002", ErrorType.PB_NO_ERROR },
    };

    [Theory, MemberData(nameof(Records))]
    public void Records_are_packed_to_the_expected_bytes(BProtoBaseStruct record, string hex, ErrorType expected)
    {
        var (code, bytes) = Wire.Pack(record);

        Assert.Equal(expected, code);
        Assert.Equal(Wire.Hex(hex), bytes);
    }

    [Fact]
    public void Create_sets_the_default_values_inside()
    {
        var part = new CSSecPkgPartEx();
        part.create();
        Assert.Equal(12869, part.Head.Magic);
    }

    [Fact]
    public void A_reused_record_keeps_entries_beyond_a_shorter_list()
    {
        var received = new ProtoResult();
        received.Params[1] = "older";

        Assert.Equal(ErrorType.PB_NO_ERROR, Wire.Unpack(received, Wire.Hex("00000000 01 00000002 6100")));

        Assert.Equal(["a", "older"], received.Params[..2]);
    }
}
