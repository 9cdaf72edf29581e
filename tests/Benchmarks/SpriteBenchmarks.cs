/*
 * Times one frame of sprite work in two ways: EngineFrame moves and tints real renderers and has
 * Rendering.Collect build the mesh, while BareLoop writes quads straight into preallocated arrays.
 * MakeScene must run first, since it fills m_sprites and the matching m_items from the same
 * sprites. Both benchmarks advance the shared m_frame, so places and tints change from call to
 * call.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Engine;

namespace Benchmarks;

/// <summary>
/// Creates the vertices of 5,000 moving, tinted sprites with 20 textures as the engine does in a frame, compared with a plain loop over an
/// array. The engine may take three times as long.
/// </summary>
[MemoryDiagnoser]
public class SpriteBenchmarks
{
    private const int c_spriteCount = 5000;
    private const int c_textureCount = 20;

    private readonly Item[] m_items = new Item[c_spriteCount];
    private readonly SpriteRenderer[] m_sprites = new SpriteRenderer[c_spriteCount];
    private readonly Color[] m_tints = [.. Enumerable.Range(0, 64).Select(i => new Color(i / 64f, 1 - (i / 64f), 1, 0.8f))];
    private readonly Vertex[] m_vertices = new Vertex[c_spriteCount * 4];
    private readonly int[] m_indices = new int[c_spriteCount * 6];
    private readonly Batches m_batches = new();
    private Camera m_camera = null!;
    private int m_frame;

    [GlobalSetup]
    public void MakeScene()
    {
        m_camera = new SceneObject("camera").Add<Camera>();
        // The fixed seed gives the same scene in every run, so timings stay comparable.
        var random = new Random(1);
        var textures = Enumerable.Range(0, c_textureCount).Select(_ => new Texture(256, 256)).ToArray();
        for (var i = 0; i < c_spriteCount; i++)
        {
            // Integer division splits the sprites into 20 runs of 250: 0 to 249 get kind 0, and
            // 4999 gets 99980 / 5000 = 19. As kind is also the sorting order, sprites that share a
            // texture are neighbours in that order.
            var kind = i * c_textureCount / c_spriteCount;
            var sprite = new Sprite("sprite", textures[kind], new Rect(random.Next(128), random.Next(128), 64, 64 + kind), new Vector2(0.5f));
            m_sprites[i] = new SceneObject("sprite").Add<SpriteRenderer>();
            m_sprites[i].Sprite = sprite;
            m_sprites[i].SortingOrder = kind;
            m_items[i] = new Item(
                new Vector2((random.NextSingle() * 4) - 2, (random.NextSingle() * 8) - 4), sprite.Size / 2 / Sprite.PixelsPerUnit, sprite.OuterUv);
        }
    }

    [Benchmark(Baseline = true)]
    public int BareLoop()
    {
        var moved = NextStep();
        for (var i = 0; i < c_spriteCount; i++)
        {
            ref var item = ref m_items[i];
            var (low, high, uv) = (item.Place + moved - item.Half, item.Place + moved + item.Half, item.Uv);
            Color32 color = TintOf(i);
            var at = i * 4;
            m_vertices[at] = new Vertex { Position = new Vector3(low, 0), Color = color, Uv = new Vector2(uv.X, uv.Y) };
            m_vertices[at + 1] = new Vertex { Position = new Vector3(low.X, high.Y, 0), Color = color, Uv = new Vector2(uv.X, uv.W), Uv2 = Vector2.UnitY };
            m_vertices[at + 2] = new Vertex { Position = new Vector3(high, 0), Color = color, Uv = new Vector2(uv.Z, uv.W), Uv2 = Vector2.One };
            m_vertices[at + 3] = new Vertex { Position = new Vector3(high.X, low.Y, 0), Color = color, Uv = new Vector2(uv.Z, uv.Y), Uv2 = Vector2.UnitX };
            // Two triangles share the corners at and at + 2: lower left, upper left, upper right,
            // then upper right, lower right, lower left.
            var index = m_indices.AsSpan(i * 6, 6);
            index[0] = at;
            index[1] = at + 1;
            index[2] = at + 2;
            index[3] = at + 2;
            index[4] = at + 3;
            index[5] = at;
        }

        return m_indices.Length;
    }

    [Benchmark]
    public int EngineFrame()
    {
        var moved = NextStep();
        for (var i = 0; i < c_spriteCount; i++)
        {
            m_sprites[i].Transform.LocalPosition = new Vector3(m_items[i].Place + moved, 0);
            m_sprites[i].Color = TintOf(i);
        }

        return Rendering.Collect(m_camera, m_batches).Mesh.IndexCount;
    }

    /// <summary>
    /// Adding the frame shifts the tints by one sprite per call, so no sprite keeps its colour from
    /// the call before.
    /// </summary>
    private Color TintOf(int i) => m_tints[(i + m_frame) % m_tints.Length];

    /// <summary>
    /// The offset starts over after 100 calls, which keeps the sprites near their places: call 250
    /// gives step 50, an offset of (0.5, 0.25).
    /// </summary>
    private Vector2 NextStep() => new Vector2(0.01f, 0.005f) * (++m_frame % 100);

    private readonly record struct Item(Vector2 Place, Vector2 Half, Vector4 Uv);
}
