using Engine;

namespace Q9Game;

/// <summary>The camera of the battle.</summary>
public sealed class CameraMgr
{
    /// <summary>None outside battles.</summary>
    public Camera? m_cam;
}
