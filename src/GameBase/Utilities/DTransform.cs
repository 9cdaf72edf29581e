using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Functions for positions, rotations and directions.</summary>
public static partial class DTransform
{
    public static void ResetLocalPosScaleRot(Transform trans)
    {
        ResetLocalPosScale(trans);
        ResetLocalRotation(trans);
    }

    public static void ResetLocalPosScale(Transform trans)
    {
        trans.LocalPosition = Vector3.Zero;
        trans.LocalScale = Vector3.One;
    }

    public static void ResetLocalRotation(Transform trans) => trans.LocalRotation = Quaternion.Identity;

    public static void SetLocalScale(Transform trans, float x, float y, float z) => trans.LocalScale = new(x, y, z);

    public static void SetLocalScale(SceneObject go, float x, float y, float z) => SetLocalScale(go.Transform, x, y, z);

    public static void SetLocalPosition(Transform trans, float x, float y, float z) => trans.LocalPosition = new(x, y, z);

    public static void SetPosition(Transform trans, float x, float y, float z) => trans.Position = new(x, y, z);

    public static void SetPosition(Transform trans, Transform src) => trans.Position = src.Position;

    public static void SetForward(Transform trans, float x, float y, float z) => trans.Forward = new(x, y, z);

    public static void SetRotation(Transform trans, Transform srcTrans) => trans.Rotation = srcTrans.Rotation;

    public static void SetLocalRotation(Transform trans, Transform srcTrans) => trans.LocalRotation = srcTrans.LocalRotation;

    public static void SetGoEnable(Transform? trans, bool active) => trans.OrNull()?.SceneObject.SetActive(active);

    /// <summary>Returns the rotation as Euler angles in degrees.</summary>
    public static void GetTransformEular(Transform trans, out float x, out float y, out float z)
    {
        x = trans.Euler.X;
        y = trans.Euler.Y;
        z = trans.Euler.Z;
    }

    /// <summary>Sine and cosine of the rotation about the y axis.</summary>
    public static void GetTransformEularRotation(Transform trans, out float sin, out float cos) => (sin, cos) = MathF.SinCos(Angles.ToRadians(trans.Euler.Y));

    /// <summary>Returns the horizontal vector from pos2 to pos1.</summary>
    public static Vector3 GetXZForward(Vector3 pos1, Vector3 pos2) => new(pos1.X - pos2.X, 0, pos1.Z - pos2.Z);

    public static Vector3 SetXZ(Vector3 dest, Vector3 src) => src with { Y = dest.Y };

    /// <summary>Interpolates without clamping.</summary>
    public static Vector3 Lerp(Vector3 startPos, Vector3 endPos, float lerp) => startPos + ((endPos - startPos) * lerp);

    /// <summary>Whether the angle between two directions is greater than a limit in radians.</summary>
    public static bool CompareVectorDegree(Vector3 v1, Vector3 v2, float degree) =>
        Vector3.Dot(Vector3.Normalize(v1), Vector3.Normalize(v2)) < MathF.Cos(degree);

    /// <summary>Moves a rider so that his bind point is at that of the mount.</summary>
    public static void BindTransform(Transform? tranActorBind, Transform? transHorseBind)
    {
        if (tranActorBind.OrNull() is not { Parent: { } figure } bind || transHorseBind == null)
            return;

        figure.Position = transHorseBind.Position - bind.LocalPosition;
        figure.Rotation = transHorseBind.Rotation;

        // The bind points of mounts are turned by a quarter against the riders.
        figure.Rotate(Vector3.UnitX, 90);
    }

    /// <summary>Moves only the rider's bind point to that of the mount.</summary>
    public static void BindTransformEx(Transform? tranActorBind, Transform? transHorseBind)
    {
        if (tranActorBind.OrNull() is { Parent: not null } bind && transHorseBind != null)
            bind.Position = transHorseBind.Position;
    }

    /// <summary>Returns the scale at which an object has the same size on every screen, at the depth of rectTrans.</summary>
    /// <param name="minScale">The result is never greater than this.</param>
    public static float CalUIScale(Camera camera, Transform cameraTrans, Transform rectTrans, float minScale)
    {
        // Measures how long 100 pixels of a screen of the design's height are at that depth.
        const float designHeight = 540, halfLength = 50, unit = 100;
        var reach = camera.PixelHeight / designHeight * halfLength;
        var screen = camera.WorldToScreen(rectTrans.Position) with { Z = Vector3.Dot(rectTrans.Position - cameraTrans.Position, cameraTrans.Forward) };
        var left = camera.ScreenToWorld(screen with { X = screen.X - reach });
        var right = camera.ScreenToWorld(screen with { X = screen.X + reach });
        return Math.Min(minScale, Vector3.Distance(left, right) / unit);
    }
}
