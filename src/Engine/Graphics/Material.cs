using System.Numerics;

namespace Engine;

/// <summary>A shader with its values. Renderers share materials; for values of its own a renderer gets a copy or a block.</summary>
public sealed class Material : EngineObject
{
    /// <summary>The queue of transparent objects, which are nearly all.</summary>
    public const int TransparentQueue = 3000;

    /// <summary>While it is on, renderers are clipped to the world rectangle <see cref="ClipRectName"/> of their block.</summary>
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

    /// <summary>Draw order among components of one sorting order; higher ones are drawn later.</summary>
    public int Queue
    {
        get => m_queue;
        set
        {
            m_queue = value;
            DrawOrder.MarkStale();
        }
    }

    /// <summary>Selects a part of the main texture: its offset and size, as fractions.</summary>
    public void SetTextureArea(Vector2 offset, Vector2 scale) => Values.Set("_MainTexArea", new Vector4(scale, offset.X, offset.Y));

    /// <summary>Switches a keyword, which is a float in the shader: 1 for on.</summary>
    public void SetKeyword(string keyword, bool on) => Values.Set(keyword, on ? 1 : 0);

    public bool IsKeywordOn(string keyword) => Values.GetFloat(keyword) > 0;
}
