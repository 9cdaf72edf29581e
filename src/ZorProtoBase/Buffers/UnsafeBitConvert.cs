namespace ZorGame;

/// <summary>Whether numbers are written with unaligned stores or, for processors without them, byte by byte.</summary>
public enum ProtoUnsafeBitMode
{
    /// <summary>For processors with unaligned stores.</summary>
    UnsafeModeNoAlign = 0,

    /// <summary>For all processors.</summary>
    UnSafeModeAlign = 1,
}

/// <summary>Writes numbers at any index of a byte array, with or without unaligned stores.</summary>
public static class UnsafeBitConvert
{
    private static IBitOper m_oper = new UnsafeBitOper();
    private static ProtoUnsafeBitMode m_bitMode;

    public static ProtoUnsafeBitMode BitMode
    {
        set
        {
            if (value == m_bitMode)
                return;

            m_bitMode = value;
            m_oper = value switch
            {
                ProtoUnsafeBitMode.UnSafeModeAlign => new SafeBitOper(),
                ProtoUnsafeBitMode.UnsafeModeNoAlign => new UnsafeBitOper(),
                _ => m_oper,
            };
        }
    }

    public static void WriteBytes(int val, byte[]? dest, ref int offset) => m_oper.WriteBytes(val, dest, ref offset);

    public static void WriteBytes(short val, byte[]? dest, ref int offset) => m_oper.WriteBytes(val, dest, ref offset);

    public static void WriteBytes(long val, byte[]? dest, ref int offset) => m_oper.WriteBytes(val, dest, ref offset);

    public static void FloatToInt(float val, out int iVal) => m_oper.FloatToInt(val, out iVal);
}
