namespace Q9Game;

/// <summary>Up to three values that the pages of a window share. Only the first two are read.</summary>
public sealed class ChildPageSharData
{
    private readonly object?[] m_arrParams = new object?[3];

    public object? Param1 => m_arrParams[0];

    public object? Param2 => m_arrParams[1];

    public void SetParam(int paramIdx, object? param)
    {
        if ((uint)paramIdx < (uint)m_arrParams.Length)
            m_arrParams[paramIdx] = param;
    }
}
