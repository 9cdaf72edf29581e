/*
 * Tests PbWriteBuf and PbReadBuf through their bytes and error codes. The rows of Values go
 * through one theory that writes a value, compares the bytes as hex and reads them back. The other
 * tests cover lack of room, invalid texts, reads beyond the end and patching, and often compare
 * the error code together with the size used or the value read.
 */
using ZorGame;
using static ProtoBase.PbError;

namespace ProtoBase.Tests;

public class BufferTests
{
    /// <summary>
    /// Numbers lie with the high byte first. A text begins with a four-byte length that counts its
    /// closing zero: "ab" gives 3, then 61 62 00. Null is written as the empty text, and a lone
    /// surrogate as the replacement character EF BF BD. An array is written without a count, so the
    /// reader must know how many values to expect.
    /// </summary>
    public static TheoryData<string, Func<PbWriteBuf, ErrorType>, Func<PbReadBuf, object>, object> Values => new()
    {
        { "00000102", b => b.writeInt32(258), b => (b.readInt32(out var v), v).v, 258 },
        { "FFFFFFFE", b => b.writeInt32(-2), b => (b.readInt32(out var v), v).v, -2 },
        { "FFFF", b => b.writeUInt16(0xFFFF), b => (b.readInt16(out var v), v).v, (short)-1 },
        { "8000000000000001", b => b.writeUInt64((1ul << 63) + 1), b => (b.readUInt64(out var v), v).v, (1ul << 63) + 1 },
        { "3F800000", b => b.writeFloat(1), b => (b.readFloat(out var v), v).v, 1f },
        { "00000003616200", b => b.writeString("ab", 64), b => (b.readString(out var v, 64), v).v, "ab" },
        { "0000000100", b => b.writeString(null, 64), b => (b.readString(out var v, 64), v).v, "" },
        { "00000003616200", b => b.writeString("ab\0", 64), b => (b.readString(out var v, 64), v).v, "ab" },
        { "00000004EFBFBD00", b => b.writeString("\ud800", 64), b => (b.readString(out var v, 64), v).v, "\ufffd" },
        { "00010002", b => b.writeArray<ushort>([1, 2]), ReadThree, new ushort[] { 1, 2, 0 } },
    };

    [Theory, MemberData(nameof(Values))]
    public void Values_are_written_and_read_as_the_expected_bytes(string hex, Func<PbWriteBuf, ErrorType> write, Func<PbReadBuf, object> read, object value)
    {
        foreach (var mode in new[] { ProtoUnsafeBitMode.UnSafeModeAlign, ProtoUnsafeBitMode.UnsafeModeNoAlign })
        {
            // The mode is static, so it is set anew in each round; both modes must give the same
            // bytes.
            UnsafeBitConvert.BitMode = mode;
            var buffer = new PbWriteBuf(16);
            Assert.Equal(ErrorType.PB_NO_ERROR, write(buffer));
            Assert.Equal(hex, Convert.ToHexString(buffer.getBeginPtr()!, 0, buffer.getUsedSize()));
            Assert.Equal(value, read(new PbReadBuf(buffer.getBeginPtr(), buffer.getUsedSize())));
        }
    }

    [Fact]
    public void Values_that_dont_fit_are_refused()
    {
        // The number beside the code is the size used after the attempt. A text limit of 64
        // includes the closing zero: 64 letters are refused, while 63 take 4 + 63 + 1 = 68 bytes.
        // A text or array that breaks off midway leaves its first part written: "ab" in 6 bytes
        // leaves the 4 of its length.
        Assert.Equal((ErrorType.PB_ERR_WRITE_BUFF_INSUFFIX, 0), Try(3, b => b.writeInt32(1)));
        Assert.Equal((ErrorType.PB_ERR_STR_LEN_TOO_BIG, 0), Try(99, b => b.writeString(new('a', 64), 64)));
        Assert.Equal((ErrorType.PB_NO_ERROR, 68), Try(68, b => b.writeString(new('a', 63), 64)));
        Assert.Equal((ErrorType.PB_ERR_WRITE_BUFF_INSUFFIX, 4), Try(6, b => b.writeString("ab", 64)));
        Assert.Equal((ErrorType.PB_ERR_WRITE_BUFF_INSUFFIX, 4), Try(7, b => b.writeArray<int>([1, 2])));
        Assert.Equal((ErrorType.PB_ERR_WRITE_BUFF_INSUFFIX, 0), Try(1, b => b.reserve(2)));
        Assert.Equal(ErrorType.PB_ERR_ARG_IS_NULL, new PbWriteBuf().writeUInt8(1));
        Assert.Equal(ErrorType.PB_ERR_WRITE_BUFF_INSUFFIX, new PbWriteBuf().writeString("a", 64));
        Assert.Equal(ErrorType.PB_ERR_ARG_IS_NULL, new PbReadBuf().readUInt8(out _));

        static (ErrorType, int) Try(int room, Func<PbWriteBuf, ErrorType> write)
        {
            var buffer = new PbWriteBuf(room);
            return (write(buffer), buffer.getUsedSize());
        }
    }

    /// <summary>
    /// A length must be at least 1, for the closing zero, and exceed neither the limit nor the
    /// bytes that are left. 0000 is too short for a length, which then reads as 0. With
    /// int.MaxValue as the limit, it is the bytes left that refuse the text.
    /// </summary>
    [Theory]
    [InlineData("00000009", 8, ErrorType.PB_ERR_STR_LEN_TOO_BIG)]
    [InlineData("0000000361", 8, ErrorType.PB_ERR_STR_LEN_TOO_BIG)]
    [InlineData("7FFFFFFF61", int.MaxValue, ErrorType.PB_ERR_STR_LEN_TOO_BIG)]
    [InlineData("00000000", 8, ErrorType.PB_ERR_STR_LEN_TOO_SMALL)]
    [InlineData("FFFFFFFF", 8, ErrorType.PB_ERR_STR_LEN_TOO_SMALL)]
    [InlineData("0000", 8, ErrorType.PB_ERR_STR_LEN_TOO_SMALL)]
    public void Invalid_texts_return_their_error_code(string hex, int limit, ErrorType expected)
    {
        var bytes = Convert.FromHexString(hex);

        Assert.Equal(expected, new PbReadBuf(bytes, bytes.Length).readString(out var text, limit));
        Assert.Equal("", text);
    }

    [Fact]
    public void A_number_read_beyond_the_end_is_0()
    {
        var buffer = new PbReadBuf([7, 8, 9], 3);

        Assert.Equal((ErrorType.PB_NO_ERROR, 0), (buffer.readInt32(out var number), number));
        // After both calls the reader stands at the start, as the 7 shows.
        buffer.setUsedSize(3);
        buffer.setUsedSize(-1);
        Assert.Equal((ErrorType.PB_NO_ERROR, 7), (buffer.readUInt8(out var first), first));
    }

    [Fact]
    public void Patching_a_value_keeps_the_write_position()
    {
        var buffer = new PbWriteBuf(16);
        buffer.reserve(10);

        // The value takes bytes 4 to 7 with its low byte last, so the 7 is in byte 7 and the size
        // stays 10.
        Assert.Equal(ErrorType.PB_NO_ERROR, buffer.writeUInt32(7, 4));

        Assert.Equal((10, 7), (buffer.getUsedSize(), buffer.getBeginPtr()![7]));
        Assert.Throws<ArgumentNullException>("offset", () => buffer.writeUInt32(7, -1));
    }

    [Fact]
    public void Error_codes_have_names()
    {
        Assert.Equal("PB_ERR_REF_LEN_TOO_BIG", getErrorString((ErrorType)(-7)));
        Assert.Equal("-2", getErrorString((ErrorType)(-2)));
    }

    private static ushort[] ReadThree(PbReadBuf buffer)
    {
        var values = new ushort[3];
        buffer.readArray<ushort>(values);
        return values;
    }
}
