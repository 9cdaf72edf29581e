using Engine;

namespace Q9Game;

/// <summary>A bar that fills as far as a value has come. What it is made of has its full width at first.</summary>
public sealed class ProgressBarUI : UIWindowWidget
{
    private RectTransform m_rectProgress;
    [Child] private ZorText? m_textProgress;
    private float m_maxWidth;

    public void SetVale(float curVal, float maxVal)
    {
        m_textProgress?.Text = $"{curVal}/{maxVal}";
        if (maxVal == 0) maxVal = curVal;
        m_rectProgress.Width = maxVal == 0 ? 0 : curVal / maxVal * m_maxWidth;
    }

    protected override void BindMemberProperty() => m_maxWidth = m_rectProgress.Width;
}
