using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Reports the point on the battle's ground that was tapped, a double click only once.</summary>
public sealed class GroundTapListener : Component, IPointerClick
{
    public Action<Vector3>? Tapped { get; set; }

    public void OnPointerClick(PointerEvent e)
    {
        if (e.ClickCount == 1 && BattleSys.Instance.CameraMgr.m_cam.OrNull() is { } camera)
            Tapped?.Invoke(camera.ScreenToRay(e.Position).Origin);
    }
}
