using Engine;

namespace Q9Game;

/// <summary>A canvas before everything else, for words that must be readable whatever the game shows.</summary>
public static class Overlay
{
    private const string c_layer = "Overlay";
    private const float c_depth = 1000;

    public static Canvas Make(SceneObject host)
    {
        var camera = new SceneObject("Camera", host.Transform).Add<Camera>();
        camera.Clear = ClearMode.Nothing;
        camera.Depth = c_depth;
        camera.LayerMask = Layers.Mask(c_layer);
        var canvas = new SceneObject("Canvas", host.Transform, true) { Layer = Layers.IndexOf(c_layer) }.Add<Canvas>();
        canvas.Camera = camera;
        canvas.SceneObject.Add<CanvasScaler>();
        return canvas;
    }

    /// <summary>Adds something that is drawn on the overlay.</summary>
    public static T Add<T>(Transform parent, string name) where T : Graphic
    {
        var node = new SceneObject(name, parent, true) { Layer = Layers.IndexOf(c_layer) };
        return node.Add<T>();
    }
}
