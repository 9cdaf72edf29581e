namespace Engine;

/// <summary>Draws all cameras at the end of a frame. Without a device there is nothing to do.</summary>
internal static class Rendering
{
    /// <summary>How often a frame is collected at most, when new glyphs keep changing the atlas.</summary>
    private const int c_maxTries = 3;

    private static readonly Batches s_batches = new();

    /// <summary>Cameras with a texture come first, because the screen may show it.</summary>
    private static readonly Comparison<Camera> s_byDepth = static (a, b) =>
        (a.Target is null) != (b.Target is null) ? (a.Target is null).CompareTo(b.Target is null) : a.Depth.CompareTo(b.Depth);

    public static GraphicsDevice? Device { get; private set; }

    public static bool IsPaused { get; set; }

    public static void Start(GraphicsDevice device)
    {
        Device = device;
        EngineLoop.AddSystem(Phase.Draw, DrawCameras);
    }

    public static void Stop()
    {
        Device = null;
        EngineLoop.RemoveSystem(Phase.Draw, DrawCameras);
    }

    private static void DrawCameras()
    {
        if (IsPaused)
            return;

        // Cameras with a target texture come first, because others may show that texture.
        Camera.Live.Sort(s_byDepth);
        Device!.BeginFrame();
        foreach (var camera in Camera.Live)
            Device.Draw(Collect(camera, s_batches), camera);
    }

    /// <summary>Fills the batches with all that the camera draws.</summary>
    public static Batches Collect(Camera camera, Batches batches)
    {
        var glyphs = 0;
        var tries = 0;
        do
        {
            // A new glyph may enlarge or clear the atlas. Texts collected before that have wrong texture coordinates, so all is collected again.
            glyphs = TextLayout.Version;
            batches.Start(camera);
            CollectOnce(camera, batches);
            batches.End();
        }
        while (glyphs != TextLayout.Version && ++tries < c_maxTries);
        return batches;
    }

    private static void CollectOnce(Camera camera, Batches batches)
    {
        var order = DrawOrder.Refresh();
        var layers = camera.LayerMask;

        // After an exception the inner loop goes on with the next component.
        for (var i = 0; i < order.Length;)
        {
            try
            {
                for (; i < order.Length; i++)
                {
                    if (((layers >> order[i].Transform.Layer) & 1) != 0)
                        order[i].DrawTo(batches);
                }
            }
            catch (Exception e)
            {
                Log.Error(e, order[i++]);
            }
        }
    }
}
