using Engine;

namespace Q9Game;

/// <summary>An image whose <see cref="HitPolygon"/>, where it has one, limits where it can be touched.</summary>
[Element("Image")]
public class ZorImage : Image
{
    public void SetActive(bool active) => SceneObject.SetActive(active);
}
