using System.Buffers.Binary;
using System.Globalization;
using System.Numerics;

namespace BattleCore;

/// <summary>
/// Computes the file that <see cref="Fix64LutData"/> loads, with whole numbers only: any machine writes the same bytes.
/// </summary>
public static class Fix64LutWriter
{
    /// <summary>Fraction bits of the numbers from which the table is computed.</summary>
    private const int c_bits = 192;
    private const int c_piDecimals = 70;
    private const string c_piDigits = "31415926535897932384626433832795028841971693993751058209749445923078164";

    /// <summary>Computes the sines of equal steps from 0 to a right angle. Nothing reads tangents, so their table is empty.</summary>
    public static byte[] Write()
    {
        const int headerSize = 2 * sizeof(int); // the counts of sines and of tangents
        var bytes = new byte[headerSize + FP.LUT_SIZE * sizeof(long)];
        BinaryPrimitives.WriteInt32BigEndian(bytes, FP.LUT_SIZE);

        var (stepSin, stepCos) = SinCosOfStep();
        var sin = BigInteger.Zero;
        var cos = BigInteger.One << c_bits;
        var roundUp = BigInteger.One << (c_bits - FP.FRACTIONAL_PLACES - 1);
        for (var i = 0; i < FP.LUT_SIZE; i++)
        {
            var raw = (long)((sin + roundUp) >> (c_bits - FP.FRACTIONAL_PLACES));
            BinaryPrimitives.WriteInt64BigEndian(bytes.AsSpan(headerSize + i * sizeof(long)), raw);
            (sin, cos) = ((sin * stepCos + cos * stepSin) >> c_bits, (cos * stepCos - sin * stepSin) >> c_bits);
        }

        return bytes;
    }

    private static (BigInteger Sin, BigInteger Cos) SinCosOfStep()
    {
        var pi = (BigInteger.Parse(c_piDigits, CultureInfo.InvariantCulture) << c_bits) / BigInteger.Pow(10, c_piDecimals);
        var step = pi / (2 * (FP.LUT_SIZE - 1));
        BigInteger sin = 0, cos = 0;
        var term = BigInteger.One << c_bits;
        for (var power = 0; !term.IsZero; term = ((term * step) >> c_bits) / ++power)
        {
            var signed = (power & 2) == 0 ? term : -term;
            if ((power & 1) == 0)
                cos += signed;
            else
                sin += signed;
        }

        return (sin, cos);
    }
}
