using Engine;

namespace Q9Game;

/// <summary>A copy of a scrolling scene: its layers, the nearest first.</summary>
public sealed class ScrollSceneGoData
{
    private const int c_maxLayers = 3;

    private readonly SceneObject m_go;
    private readonly float[] m_shares;

    /// <param name="baseProp">The first layer moves by 1/(baseProp + 1) of the camera's distance.</param>
    /// <param name="addVal">Subtracted from that divisor for each further layer.</param>
    public ScrollSceneGoData(SceneObject go, float baseProp, float addVal)
    {
        m_go = go;
        for (var i = 1; i <= c_maxLayers; i++)
        {
            if (go.Transform.Find($"layer_{i}") is { } layer)
                Layers.Add(layer);
        }

        // The last one keeps its place on the screen.
        m_shares = [.. Layers.Select((_, i) => i == Layers.Count - 1 ? 1 : 1 / (baseProp + 1 - (addVal * i)))];
        var sprite = Layers.FirstOrDefault()?.SceneObject.GetInChildren<SpriteRenderer>()?.Sprite;
        SceneGoWidth = sprite is null ? 0 : sprite.Size.X / Sprite.PixelsPerUnit;
    }

    public List<Transform> Layers { get; } = [];

    /// <summary>Width in units.</summary>
    public float SceneGoWidth { get; }

    /// <param name="slot">0 for the middle copy, -1 and 1 for those beside it.</param>
    public void MoveToSlot(int slot) => m_go.Transform.LocalPosition = new(slot * SceneGoWidth, 0, 0);

    public void OnUpdateXPos(float cameraWay)
    {
        for (var i = 0; i < Layers.Count; i++)
            Layers[i].Position += new System.Numerics.Vector3(cameraWay * m_shares[i], 0, 0);
    }
}
