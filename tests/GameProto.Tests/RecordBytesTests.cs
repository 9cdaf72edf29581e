/*
 * Compares small records with bytes written out by hand, which pins the wire format independently
 * of the reader. It also covers default values, the reuse of a record, and impossible list
 * lengths.
 */
using net;
using ProtoBase;
using static ProtoBase.PbError;

namespace GameProto.Tests;

public class RecordBytesTests
{
    /// <summary>
    /// In the second row FFFFFFFB is -5 and 02 the count; each text has its length with the zero
    /// byte, and null is sent like an empty text. In the third row nine entries are too many, but
    /// the count 09 has been written before packing stops.
    /// </summary>
    public static TheoryData<BProtoBaseStruct, string, ErrorType> Records => new()
    {
        { new ProtoResult(), "00000000 00", ErrorType.PB_NO_ERROR },
        { new ProtoResult { Ret = -5, Params = ["ab", null!] }, "FFFFFFFB 02 00000003 616200 00000001 00", ErrorType.PB_NO_ERROR },
        { new ProtoResult { Ret = -5, Params = [.. Enumerable.Repeat("", 9)] }, "FFFFFFFB 09", ErrorType.PB_ERR_REF_LEN_TOO_BIG },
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
        // The value checked belongs to the nested head, so create must reach inside.
        part.create();
        Assert.Equal(12869, part.Head.Magic);
    }

    [Fact]
    public void A_reused_record_has_only_the_entries_that_came()
    {
        var received = new ProtoResult { Params = ["older", "older"] };

        Assert.Equal(ErrorType.PB_NO_ERROR, Wire.Unpack(received, Wire.Hex("00000000 01 00000002 6100")));

        Assert.Equal(["a"], received.Params);
    }

    /// <summary>
    /// The count is a signed 32-bit number: FFFFFFFF is -1, and 7FFFFFFF is 2147483647.
    /// </summary>
    [Theory]
    [InlineData("FFFFFFFF", ErrorType.PB_ERR_REF_LEN_TOO_SMALL)]
    [InlineData("7FFFFFFF", ErrorType.PB_ERR_REF_LEN_TOO_BIG)]
    public void A_list_of_an_impossible_length_is_refused(string hex, ErrorType expected) =>
        Assert.Equal(expected, Wire.Unpack(new CSLanguageConfigNotify(), Wire.Hex(hex)));
}
