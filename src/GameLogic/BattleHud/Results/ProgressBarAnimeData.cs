namespace Q9Game;

/// <summary>A running animation of a progress bar.</summary>
public sealed class ProgressBarAnimeData
{
    private readonly float m_beginTime, m_beginVal, m_sumVal;

    public ProgressBarAnimeData(ProgressBarAnimeParam param)
    {
        Param = param;
        m_beginTime = Now;
        m_beginVal = Math.Clamp(param.BeginValue, 0, 1) * param.MaxWidth;
        m_sumVal = CalcSumVal(param.Count, Math.Clamp(param.BeginValue, 0, 1), Math.Clamp(param.TargetValue, 0, 1), param.MaxWidth);
        SetWidth(m_beginVal);
    }

    public ProgressBarAnimeParam Param { get; }

    /// <summary>Number of times that the bar has restarted.</summary>
    public int CurCount { get; private set; }

    private float Now => Param.isUnscale ? GameTime.unscaledTime : GameTime.time;

    /// <summary>Total change of the width over all bars; negative when the bar empties.</summary>
    public static float CalcSumVal(int count, float beginValue, float targetValue, float maxWidth) => (count + targetValue - beginValue) * maxWidth;

    /// <param name="hasTurned">The bar has restarted in this step.</param>
    /// <returns>True at the end.</returns>
    public bool Step(out bool hasTurned)
    {
        hasTurned = false;
        if (Param.PBarImage.IsDestroyed || Param.SumTime <= 0 || Param.MaxWidth <= 0)
            return true;

        var progress = Math.Clamp((Now - m_beginTime) / Param.SumTime, 0, 1);
        var width = m_beginVal + (progress * m_sumVal);

        // A bar that ends full stays full.
        var turns = progress >= 1 ? Param.Count : (int)MathF.Floor(width / Param.MaxWidth);
        hasTurned = turns != CurCount;
        CurCount = turns;
        SetWidth(width - (turns * Param.MaxWidth));
        return progress >= 1;
    }

    private void SetWidth(float width) => Param.PBarImage.Rect.SizeDelta = Param.PBarImage.Rect.SizeDelta with { X = width };
}
