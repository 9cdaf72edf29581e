using Engine;

namespace Q9Game;

/// <summary>Reads input axes, such as those of the arrow keys and the mouse wheel, by name.</summary>
public sealed class JoyStickMgr : Singleton<JoyStickMgr>
{
    public float GetAxis(string axisName) => Input.Axis(axisName);
}
