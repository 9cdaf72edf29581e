using Engine;

namespace Q9Game;

/// <summary>Hides what names a key where there are none.</summary>
public sealed class DesktopOnly : Component
{
    protected override void Awake()
    {
        if (!BattleKeys.AreThere) SceneObject.SetActive(false);
    }
}
