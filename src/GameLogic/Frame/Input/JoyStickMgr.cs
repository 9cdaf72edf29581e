using Engine;

namespace Q9Game;

/// <summary>Directions that are given with keys or the wheel, by name.</summary>
public sealed class JoyStickMgr : Singleton<JoyStickMgr>
{
    public float GetAxis(string axisName) => Input.Axis(axisName);
}
