using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Reports the point on the battle's ground that was tapped.</summary>
public sealed class GroundTapListener : Component, IPointerClick
{
    public Action<Vector3>? Tapped { get; set; }

    public void OnPointerClick(PointerEvent e)
    {
        if (BattleSys.Instance.CameraMgr.m_cam.OrNull() is { } camera)
            Tapped?.Invoke(camera.ScreenToRay(e.Position).Origin);
    }
}
