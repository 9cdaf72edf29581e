/*
 * Checks the exact bytes of a ProtoResult with parameters, and that unpacking them restores what
 * was sent.
 */
using net;
using ProtoBase;
using static ProtoBase.PbError;

namespace GameProto.Tests;

public class SharedRecordTests
{
    [Fact]
    public void A_result_with_parameters_has_its_bytes()
    {
        var result = new ProtoResult { Ret = -5, ParamCnt = 2 };
        result.Params[0] = "ab";
        // This is -5 in two's complement, the count 2, then the texts, whose lengths include the
        // closing zero: 3 for "ab" and 1 for the empty one.
        var expected = Wire.Hex("FFFFFFFB 02 00000003 616200 00000001 00");

        var (code, bytes) = Wire.Pack(result);
        Assert.Equal((ErrorType.PB_NO_ERROR, Convert.ToHexString(expected)), (code, Convert.ToHexString(bytes)));

        var received = new ProtoResult();
        // The count is 2, so unpacking leaves this third slot as it was.
        received.Params[2] = "older";
        Assert.Equal(ErrorType.PB_NO_ERROR, Wire.Unpack(received, bytes));
        Assert.Equal(-5, received.Ret);
        Assert.Equal(["ab", "", "older"], received.Params[..3]);
    }
}
