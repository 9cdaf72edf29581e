namespace Engine;

/// <summary>Sets the rectangle to the size that its content requests.</summary>
public sealed class FitContent : SelfSizer
{
    private bool m_width, m_height;

    public bool Width
    {
        get => m_width;
        set => Set(ref m_width, value);
    }

    public bool Height
    {
        get => m_height;
        set => Set(ref m_height, value);
    }

    internal bool IsOn(int axis) => Enabled && (axis == 0 ? m_width : m_height);

    protected internal override void SetSize(int axis)
    {
        // A group above that sets sizes has done so already.
        var isSetAbove = Rect.SceneObject.Get<LayoutElement>() is not { Ignore: true } &&
            Rect.ParentRect?.SceneObject.Get<LineLayout>() is { Enabled: true } group && group.SetsSize(axis);
        if (IsOn(axis) && !isSetAbove)
            SetSize(Rect, axis, Layout.SizeOf(Rect, axis).Preferred);
    }
}
