using System.Numerics;

namespace Engine;

/// <summary>A shader with its values. Renderers share materials; one that needs its own values takes a copy or sets a block.</summary>
public sealed class Material : EngineObject
{
    /// <summary>The queue of everything that lets its background through, which is nearly all.</summary>
    public const int TransparentQueue = 3000;

    /// <summary>While it is on, renderers are cut at the rectangle in the world that their block gives as <see cref="ClipRectName"/>.</summary>
    public const string ClipKeyword = "CLIP_RECT_ON";

    /// <summary>Left, bottom, right and top.</summary>
    public const string ClipRectName = "_ClipRect";

    private int m_queue = TransparentQueue;

    public Material(Shader shader) => Shader = shader;

    public Material(Material source)
    {
        Name = source.Name;
        Shader = source.Shader;
        m_queue = source.m_queue;
        Values.CopyFrom(source.Values);
    }

    public Shader Shader { get; set; }

    public ShaderValues Values { get; } = new();

    /// <summary>Drawn later the higher it is, among things of one sorting order.</summary>
    public int Queue
    {
        get => m_queue;
        set
        {
            m_queue = value;
            DrawOrder.MarkStale();
        }
    }

    /// <summary>Shows a part of the main texture: where it starts and how large it is, as fractions.</summary>
    public void SetTextureArea(Vector2 offset, Vector2 scale) => Values.Set("_MainTexArea", new Vector4(scale, offset.X, offset.Y));

    /// <summary>A shader sees its keywords as numbers, 1 for on.</summary>
    public void SetKeyword(string keyword, bool on) => Values.Set(keyword, on ? 1 : 0);

    public bool IsKeywordOn(string keyword) => Values.GetFloat(keyword) > 0;
}
