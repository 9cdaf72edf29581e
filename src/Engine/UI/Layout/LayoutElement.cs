namespace Engine;

/// <summary>Overrides the size that a rectangle requests from its layout group; negative values override nothing.</summary>
public sealed class LayoutElement : LayoutComponent, ILayoutSize
{
    private float m_minWidth = -1, m_minHeight = -1, m_width = -1, m_height = -1, m_flexibleWidth = -1, m_flexibleHeight = -1;
    private bool m_ignore;

    public float MinWidth
    {
        get => m_minWidth;
        set => Set(ref m_minWidth, value);
    }

    public float MinHeight
    {
        get => m_minHeight;
        set => Set(ref m_minHeight, value);
    }

    public float Width
    {
        get => m_width;
        set => Set(ref m_width, value);
    }

    public float Height
    {
        get => m_height;
        set => Set(ref m_height, value);
    }

    /// <summary>Share of the width that is left over in a row.</summary>
    public float FlexibleWidth
    {
        get => m_flexibleWidth;
        set => Set(ref m_flexibleWidth, value);
    }

    public float FlexibleHeight
    {
        get => m_flexibleHeight;
        set => Set(ref m_flexibleHeight, value);
    }

    /// <summary>Whether layout groups ignore the object: it keeps its place and takes no room.</summary>
    public bool Ignore
    {
        get => m_ignore;
        set => Set(ref m_ignore, value);
    }

    public LayoutSize GetSize(int axis) => axis == 0
        ? new LayoutSize(m_minWidth, m_width, m_flexibleWidth)
        : new LayoutSize(m_minHeight, m_height, m_flexibleHeight);
}
