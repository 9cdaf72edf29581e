/*
 * Checks the exact bytes of a packed record and that unpacking them restores the value.
 */
using ProtoBase;

namespace BattleCore.Tests.Records;

public class ResAttrImpactDataTests
{
    [Fact]
    public void Fixed_point_numbers_are_sent_as_raw_bits()
    {
        var bytes = new byte[11];
        var written = new ResAttrImpactData { DataType = 2, AddType = 1, Value = FP.EN1 };
        written.pack(new PbWriteBuf(bytes, bytes.Length), 0, new PbStack());
        // Big-endian: two bytes of DataType, one of AddType, eight of Value. 0.1 times 2 to the
        // 32nd is 429496729.6, rounded to 1999999A in hexadecimal.
        Assert.Equal("0002010000000019" + "99999A", Convert.ToHexString(bytes));

        var read = new ResAttrImpactData();
        read.unpack(new PbReadBuf(bytes, bytes.Length), 0, new PbStack());
        Assert.Equal(FP.EN1, read.Value);
    }
}
