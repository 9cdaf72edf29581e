using System.Numerics;
using BattleCore;

namespace Q9Game;

/// <summary>Frame rate of the simulation, and conversion between its fixed-point types and the engine's.</summary>
public static class BattleCoreUtil
{
    /// <summary>Simulation steps per second, normally and in a relay's slow mode.</summary>
    private const int c_fps = 30, c_slowFps = 15;

    /// <summary>Null outside battles.</summary>
    public static Battle? CurrBattle => BattleCoreSys.Instance.CurrBattle;

    /// <summary>Simulation steps per second.</summary>
    public static int FixedFps { get; private set; } = c_fps;

    public static float FixedDeltaTime => 1f / FixedFps;

    /// <summary>Seconds over which a view interpolates one simulation step: more than the step takes, so that a late one does not halt the view.</summary>
    public static float SmoothDeltaTime => FixedDeltaTime * 1.5f;

    /// <summary>The server's number for how seldom actors other than players move.</summary>
    public static byte SkipFrameMode { get; private set; }

    /// <summary>Actors other than players move only every second step, in mode 2 every fourth.</summary>
    public static int SkipFrameRatio => SkipFrameMode == 2 ? 4 : 2;

    public static TSVector VecToTs(Vector3 vec) => TSVector.FromFloat(vec.X, vec.Y, vec.Z);

    /// <summary>Drops the height, as the simulation works on the ground plane.</summary>
    public static TSVector2 VecToTs2(Vector3 vec) => TSVector2.FromFloat(vec.X, vec.Z);

    public static Vector3 TsToVec(in TSVector vec) => new(vec.x.AsFloat(), vec.y.AsFloat(), vec.z.AsFloat());

    public static Vector2 TsToVec2(in TSVector2 vec) => new(vec.x.AsFloat(), vec.y.AsFloat());

    public static Quaternion TsToQuat(in TSQuaternion quat) => new(quat.x.AsFloat(), quat.y.AsFloat(), quat.z.AsFloat(), quat.w.AsFloat());

    /// <summary>Casts a ray in the simulation's world. A miss gives the zero point and the normal (0, 0, 1).</summary>
    public static bool Raycast(Vector3 origin, Vector3 direction, float maxDistance, int layerMask, out Vector3 hitPoint, out Vector3 hitNormal)
    {
        hitPoint = Vector3.Zero;
        hitNormal = Vector3.UnitZ;
        if (CurrBattle is not { } battle)
            return false;

        if (!battle.Raycast(
            VecToTs2(origin), FP.FromFloat(origin.Y), VecToTs2(direction), FP.FromFloat(maxDistance), layerMask, out var point, out var normal))
        {
            return false;
        }

        hitPoint = TsToVec(point);
        hitNormal = TsToVec(normal);
        return true;
    }

    /// <summary>Returns the side to which an actor with this rotation about the y axis looks.</summary>
    /// <returns>4 (left) for an angle beyond 180 degrees, else 2 (right).</returns>
    public static int CheckOrientationR_L(float y) => y is > 180 and <= 360 ? 4 : 2;

    /// <summary>Returns the horizontal scale of a figure with this rotation: figures are mirrored instead of rotated.</summary>
    /// <returns>1 for a rotation beyond 180 degrees, else -1.</returns>
    public static int GetOrientation(Quaternion rotation) => CheckOrientationR_L(Engine.Angles.ToEuler(rotation).Y) == 4 ? 1 : -1;

    internal static void RefreshFps(bool slowMode, byte skipFrameMode)
    {
        FixedFps = slowMode ? c_slowFps : c_fps;
        SkipFrameMode = skipFrameMode;
    }
}
