using Engine;

namespace Q9Game;

/// <summary>The image control of the windows' templates.</summary>
[Element("Image")]
public class ZorImage : Image
{
    public void SetActive(bool active) => SceneObject.SetActive(active);
}
