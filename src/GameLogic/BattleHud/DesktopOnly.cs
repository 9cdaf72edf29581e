using Engine;

namespace Q9Game;

/// <summary>Hides its object on platforms without a keyboard.</summary>
public sealed class DesktopOnly : Component
{
    protected override void Awake()
    {
        if (!BattleKeys.HasKeyboard)
            SceneObject.SetActive(false);
    }
}
