namespace Engine;

/// <summary>How a sprite fills the rectangle of its image.</summary>
public enum ImageType
{
    /// <summary>Stretched, except for the sprite's borders.</summary>
    Sliced,

    /// <summary>Stretched as a whole.</summary>
    Simple,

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
    private Sprite? m_sprite;
    private ImageType m_type;
    private FillMethod m_fillMethod;
    private float m_fillAmount = 1;
    private bool m_keepAspect;

    /// <summary>Null also once the sprite has been destroyed.</summary>
    public Sprite? Sprite
    {
        get => m_sprite.OrNull();
        set
        {
            if (!ReferenceEquals(m_sprite, value))
            {
                m_sprite = value;
                MarkMesh();
                Layout.MarkDirty(Rect);
            }
        }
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

    /// <summary>Whether the sprite keeps its proportions, with empty room at two sides.</summary>
    public bool KeepAspect
    {
        get => m_keepAspect;
        set => Set(ref m_keepAspect, value);
    }

    public override Texture? MainTexture => Sprite?.Texture;

    /// <summary>Makes the rectangle as large as the sprite.</summary>
    public void SetNativeSize()
    {
        if (Sprite is { } sprite)
            Rect.Size = sprite.Size;
    }

    public LayoutSize GetSize(int axis) =>
        Sprite is { } sprite ? LayoutSize.None with { Preferred = sprite.Size[axis] } : LayoutSize.None;

    protected override void BuildMesh(MeshBuilder mesh) => ImageMesh.Build(this, DrawnArea(), mesh);

    private Rect DrawnArea()
    {
        var rect = Rect.Rect;
        if (!m_keepAspect || Sprite is not { } sprite)
            return rect;

        var scale = Math.Min(rect.Width / sprite.Size.X, rect.Height / sprite.Size.Y);
        return new Rect(rect.Center - (sprite.Size * scale / 2), sprite.Size * scale);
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
