namespace Engine;

/// <summary>Which side of a rectangle decides the other.</summary>
public enum AspectRule
{
    /// <summary>The width decides the height.</summary>
    FromWidth,
    FromHeight,

    /// <summary>The largest size that fits into the parent.</summary>
    Inside,

    /// <summary>The smallest size that covers the parent.</summary>
    Cover,
}

/// <summary>Keeps the rectangle's width in a fixed relation to its height.</summary>
public sealed class FitAspect : SelfSizer
{
    private AspectRule m_rule;
    private float m_ratio = 1;

    public AspectRule Rule
    {
        get => m_rule;
        set => Set(ref m_rule, value);
    }

    /// <summary>Width divided by height.</summary>
    public float Ratio
    {
        get => m_ratio;
        set => Set(ref m_ratio, value);
    }

    protected internal override void SetSize(int axis)
    {
        if (m_ratio <= 0)
            return;

        switch (m_rule)
        {
            case AspectRule.FromWidth when axis == 1:
                Rect.Height = Rect.Width / m_ratio;
                break;
            case AspectRule.FromHeight when axis == 0:
                Rect.Width = Rect.Height * m_ratio;
                break;
            case AspectRule.Inside or AspectRule.Cover when Rect.ParentRect is { } parent:
                var isParentNarrower = parent.Width < parent.Height * m_ratio;
                var fromWidth = m_rule == AspectRule.Inside ? isParentNarrower : !isParentNarrower;
                var width = fromWidth ? parent.Width : parent.Height * m_ratio;
                SetSize(Rect, axis, axis == 0 ? width : width / m_ratio);
                break;
        }
    }
}
