/*
 * Tests how a CSPkg is packed and unpacked: the head with its length and version, and a body whose
 * record is chosen by the command. Incomplete and too short packages are covered, as is the reuse
 * of body records.
 */
using net;
using ProtoBase;
using static ProtoBase.PbError;

namespace GameProto.Tests;

public class PackageTests
{
    private const ushort c_setLang = 2052, c_setLangRes = 2053, c_unknown = 2011;

    [Fact]
    public void A_package_contains_its_length_and_version()
    {
        var request = Request(c_setLang);
        request.Body.SetLangReq.Lang = 2;

        var (code, bytes) = Wire.Pack(request);

        Assert.Equal(ErrorType.PB_NO_ERROR, code);
        // 0x3243 is 12867, 0x0804 the command 2052, 0x16 the length of 22 bytes; version 1, Echo
        // 7, four zero bytes and Lang 2 follow. The head takes 18 bytes and the body 4.
        Assert.Equal("3243" + "0804" + "00000016" + "0001" + "00000007" + "00000000" + "00000002", Convert.ToHexString(bytes));
        // Packing puts length and version into the bytes only; the record's own fields remain 0.
        Assert.Equal((0u, 0), (request.Head.PkgLen, request.Head.Ver));

        var mini = new CSMiniPkgHead();
        Wire.Unpack(mini, bytes);
        Assert.Equal((12867, c_setLang, 22u, 1), (mini.Magic, mini.Cmd, mini.PkgLen, mini.Ver));
    }

    [Theory]
    [InlineData(7, ErrorType.PB_ERR_NET_CUTVER_INVALID)]
    [InlineData(9, ErrorType.PB_NO_ERROR)]
    [InlineData(21, ErrorType.PB_NO_ERROR)]
    public void Truncated_packages_are_refused(int length, ErrorType expected)
    {
        var bytes = Wire.Pack(Request(c_setLang)).Bytes;
        var buffer = new PbReadBuf(bytes, length);
        var received = new CSPkg();

        // The whole package has 22 bytes. For an incomplete one of 9 or 21 bytes there is no
        // error, so a caller can recognise it only by the used size of 0.
        Assert.Equal(expected, received.unpack(buffer, 0, new PbStack()));
        Assert.Equal((0, 0), (buffer.getUsedSize(), received.Head.Cmd));
    }

    [Fact]
    public void A_body_shorter_than_declared_doesnt_read_into_the_next_package()
    {
        var whole = Wire.Pack(Request(c_setLang)).Bytes;
        var headOnly = whole[..18];
        // Byte 7 is the lowest of the big-endian length, which now declares a head without a body.
        // Lang must then be 0, though the buffer goes on with the next package's bytes.
        headOnly[7] = 18;
        var buffer = new PbReadBuf([.. headOnly, .. whole], 18 + 22);
        var received = new CSPkg();

        Assert.Equal(ErrorType.PB_NO_ERROR, received.unpack(buffer, 0, new PbStack()));
        Assert.Equal((18, 0), (buffer.getUsedSize(), received.Body.SetLangReq.Lang));
        Assert.Equal(22, buffer.getLeftSize());
    }

    [Fact]
    public void A_package_body_creates_its_records_once_and_reuses_them()
    {
        var body = new CSPkgBody();
        Assert.Null(body.SetLangReq);
        Assert.Equal(ErrorType.PB_ERR_ARG_IS_NULL, Pack(body, c_setLang));

        body.create(c_setLang);
        var request = body.SetLangReq;
        body.create(c_setLang);
        Assert.Same(request, body.SetLangReq);
        Assert.Equal(ErrorType.PB_NO_ERROR, Pack(body, c_setLang));

        // Unpacking creates the record it needs without a call to create, and leaves the other
        // command's record alone.
        body.unpack(c_setLangRes, new PbReadBuf([0, 0, 0, 1], 4), 1, new PbStack());
        Assert.Equal(1, body.SetLangRes.Result.Ret);
        Assert.Same(request, body.SetLangReq);

        body.create(c_unknown);
        Assert.Null(body.Find(c_unknown));
        Assert.Equal(ErrorType.PB_NO_ERROR, Pack(body, c_unknown));
    }

    private static CSPkg Request(ushort command)
    {
        var request = new CSPkg();
        request.Head.create();
        request.Head.Cmd = command;
        request.Head.Echo = 7;
        // The command must be the one in the head, or packing finds no record for it and fails.
        request.Body.create(command);
        return request;
    }

    private static ErrorType Pack(CSPkgBody body, int command) => body.pack(command, new PbWriteBuf(64), 1, new PbStack());
}
