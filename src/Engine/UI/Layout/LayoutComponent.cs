namespace Engine;

/// <summary>Base of components that affect the layout, which is updated after each of their changes.</summary>
public abstract class LayoutComponent : Component
{
    public RectTransform Rect => (RectTransform)Transform;

    private protected override void OnLiveChanged()
    {
        Rect.LayoutCount += IsLive ? 1 : -1;
        Layout.MarkDirty(Rect);
        if (Rect.ParentRect is { } parent)
            Layout.MarkDirty(parent);
    }

    private protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            if (SceneObject is not null)
                Layout.MarkDirty(Rect);
        }
    }
}

/// <summary>Sets the size of its own rectangle.</summary>
public abstract class SelfSizer : LayoutComponent
{
    protected internal abstract void SetSize(int axis);

    private protected static void SetSize(RectTransform rect, int axis, float value)
    {
        var size = rect.Size;
        size[axis] = value;
        rect.Size = size;
    }
}
