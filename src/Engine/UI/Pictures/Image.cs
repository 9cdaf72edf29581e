namespace Engine;

/// <summary>How a sprite fills the rectangle of its image.</summary>
public enum ImageType
{
    /// <summary>Stretched, except for the sprite's borders.</summary>
    Sliced,

    /// <summary>Stretched as a whole.</summary>
    Simple,
    Tiled,

    /// <summary>Shown as far as <see cref="Image.FillAmount"/> says.</summary>
    Filled,
}

/// <summary>The side or centre from which a filled image grows.</summary>
public enum FillMethod
{
    Left,
    Right,
    Bottom,
    Top,

    /// <summary>Around the centre, clockwise from the top.</summary>
    Radial,
}

/// <summary>Shows a sprite, or a plain colour without one.</summary>
public class Image : Graphic, ILayoutSize
{
    private Sprite? m_sprite, m_overrideSprite;
    private ImageType m_type;
    private FillMethod m_fillMethod;
    private float m_fillAmount = 1;
    private bool m_isCounterClockwise, m_keepAspect;

    public Sprite? Sprite
    {
        get => m_sprite;
        set => SetSprite(ref m_sprite, value);
    }

    /// <summary>Shown in place of the sprite while it is set.</summary>
    public Sprite? OverrideSprite
    {
        get => m_overrideSprite;
        set => SetSprite(ref m_overrideSprite, value);
    }

    public ImageType Type
    {
        get => m_type;
        set => Set(ref m_type, value);
    }

    public FillMethod FillMethod
    {
        get => m_fillMethod;
        set => Set(ref m_fillMethod, value);
    }

    /// <summary>The part of the image that is shown when its type is Filled, from 0 to 1.</summary>
    public float FillAmount
    {
        get => m_fillAmount;
        set => Set(ref m_fillAmount, value >= 0 ? Math.Min(value, 1) : 0);
    }

    public bool IsCounterClockwise
    {
        get => m_isCounterClockwise;
        set => Set(ref m_isCounterClockwise, value);
    }

    /// <summary>Whether the sprite keeps its proportions, with empty room at two sides.</summary>
    public bool KeepAspect
    {
        get => m_keepAspect;
        set => Set(ref m_keepAspect, value);
    }

    public Sprite? ShownSprite => m_overrideSprite.OrNull() ?? m_sprite.OrNull();

    public override Texture? MainTexture => ShownSprite?.Texture;

    /// <summary>Makes the rectangle as large as the sprite.</summary>
    public void SetNativeSize()
    {
        if (ShownSprite is { } sprite)
            Rect.Size = sprite.Size;
    }

    public LayoutSize GetSize(int axis) =>
        ShownSprite is { } sprite ? LayoutSize.None with { Preferred = sprite.Size[axis] } : LayoutSize.None;

    protected override void BuildMesh(MeshBuilder mesh) => ImageMesh.Build(this, DrawnArea(), mesh);

    private Rect DrawnArea()
    {
        var rect = Rect.Rect;
        if (!m_keepAspect || ShownSprite is not { } sprite)
            return rect;

        var scale = Math.Min(rect.Width / sprite.Size.X, rect.Height / sprite.Size.Y);
        return new Rect(rect.Center - (sprite.Size * scale / 2), sprite.Size * scale);
    }

    private void SetSprite(ref Sprite? field, Sprite? value)
    {
        if (!ReferenceEquals(field, value))
        {
            field = value;
            MarkMesh();
            Layout.MarkDirty(Rect);
        }
    }

    private void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            MarkMesh();
        }
    }
}
