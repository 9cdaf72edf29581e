using Engine;

namespace Q9Game;

/// <summary>An image that can only be touched within its <see cref="HitPolygon"/>, if it has one.</summary>
[Element("Image")]
public class ZorImage : Image
{
    public void SetActive(bool active) => SceneObject.SetActive(active);
}
