using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A perspective camera and the size of its near clipping plane.</summary>
public sealed class CameraView(Transform cameraTrans, Camera camera)
{
    /// <summary>Half the width and height of the near plane.</summary>
    private readonly Vector2 m_half = new Vector2(camera.Aspect, 1) * (camera.HeightAt(camera.Near) / 2);

    public Transform CameraTrans { get; } = cameraTrans;

    public Camera Camera { get; } = camera;

    /// <summary>Returns the vectors from the centre of the near plane to its corners: upper left, upper right, lower left, lower right.</summary>
    public Vector3[] GetCorners()
    {
        var (right, up) = (CameraTrans.Right * m_half.X, CameraTrans.Up * m_half.Y);
        return [up - right, up + right, -right - up, right - up];
    }
}
