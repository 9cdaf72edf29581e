using ProtoBase;
using ZorGame;

namespace ZorGameLib.Tests.Transport;

public class PackageFrameTests
{
    private const string c_package = "324307d900000016000100000001000000003fc00000";

    private readonly byte[] m_frame = new byte[256];
    private readonly PackageFrame m_sender = CreateFrame(), m_receiver = CreateFrame();

    [Theory]
    [InlineData(false, "32450000002644de1ca968e3ef0223c0051bb16ad03fd2bf29aeecbf8df7039ebda6f6318ba4")]
    [InlineData(true, "3246000000224722a0040102314706db03040114030501020305010203043ec20304")]
    public void Frames_have_the_expected_bytes(bool isSimple, string expected)
    {
        var length = m_sender.Wrap(CreateBuffer(Convert.FromHexString(c_package)), m_frame, isSimple);

        Assert.Equal(expected, Convert.ToHexStringLower(m_frame.AsSpan(0, length)));
        Assert.Equal(length, m_receiver.Unwrap(m_frame, 0, length));
        Assert.Equal(c_package, Convert.ToHexStringLower(m_frame.AsSpan(PackageFrame.PackageAt, 22)));
    }

    [Fact]
    public void Frame_bodies_are_padded_to_whole_blocks()
    {
        Assert.Equal(118, m_sender.Wrap(CreateBuffer(new byte[100]), m_frame, simpleEnc: false));
        Assert.Equal(114, m_sender.Wrap(CreateBuffer(new byte[100]), m_frame, simpleEnc: true));
        Assert.Equal(0, m_sender.Wrap(CreateBuffer(new byte[250]), m_frame, simpleEnc: true));
    }

    private static PackageFrame CreateFrame()
    {
        var frame = new PackageFrame();
        frame.SetEncryptKey("0123456789abcdef and more");
        frame.SetSimpleEncKey(0x01020304);
        return frame;
    }

    private static PbWriteBuf CreateBuffer(byte[] package)
    {
        var buffer = new PbWriteBuf(package, package.Length);
        buffer.reserve(package.Length);
        return buffer;
    }
}
