using System.Text;
using ZorGame;

namespace ZorGameLib.Tests.Bundles;

public class FastXXTEATests
{
    private static readonly uint[] s_key = FastXXTEA.ToUInt32Array(Encoding.UTF8.GetBytes("Twenty characters..!"), false);

    /// <summary>The expected bytes come from another implementation of the published algorithm.</summary>
    [Theory]
    [InlineData(15, "000102030405060708090a0b0c0d0e")]
    [InlineData(16, "33fdf54ae019ad4ad0d59267dfc95a55")]
    [InlineData(37, "57b41d22c1a1af283f61331b28d536a3d4c6a18d7fcc1a3ca1ce672cd5a22a222021222324")]
    public void Encryption_works_on_whole_blocks_of_16_bytes(int length, string enciphered)
    {
        byte[] plain = [.. Enumerable.Range(0, length).Select(i => (byte)i)];
        byte[] around = [7, .. plain, 7];

        FastXXTEA.DoxxV2(around, 1, length, s_key);
        Assert.Equal($"07{enciphered}07", Convert.ToHexStringLower(around));

        FastXXTEA.DexxV2(around, 1, length, s_key);
        Assert.Equal([7, .. plain, 7], around);
    }
}
