using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Tells which point of the battle's ground lies under a tap on its node.</summary>
public sealed class GroundTapListener : Component, IPointerClick
{
    public Action<Vector3>? Tapped { get; set; }

    public void OnPointerClick(PointerEvent e)
    {
        if (BattleSys.Instance.CameraMgr.m_cam.OrNull() is { } camera) Tapped?.Invoke(camera.ScreenToRay(e.Position).Origin);
    }
}
