using System.Numerics;

namespace Engine;

/// <summary>Rotations in the world's convention: left-handed, degrees, about z first, then x, then y.</summary>
public static class Angles
{
    public static float ToRadians(float degrees) => degrees * (MathF.PI / 180);

    public static float ToDegrees(float radians) => radians * (180 / MathF.PI);

    /// <summary>Converts an angle to the same one from 0 to below 360.</summary>
    public static float Wrap(float degrees)
    {
        var wrapped = degrees % 360;
        wrapped = wrapped < 0 ? wrapped + 360 : wrapped;
        return wrapped >= 360 ? 0 : wrapped;
    }

    /// <summary>The signed difference between two angles, in (-180, 180].</summary>
    public static float Delta(float from, float to)
    {
        var delta = Wrap(to - from);
        return delta > 180 ? delta - 360 : delta;
    }

    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(ToRadians(degrees.Y), ToRadians(degrees.X), ToRadians(degrees.Z));

    /// <summary>Returns angles in degrees, each from 0 to below 360. For a direction straight up or down, y is 0 and z has the whole turn.</summary>
    public static Vector3 ToEuler(Quaternion q)
    {
        var sinX = Math.Clamp(2 * ((q.W * q.X) - (q.Y * q.Z)), -1, 1);
        if (MathF.Abs(sinX) > 0.99999f)
        {
            var turn = 2 * MathF.Atan2(q.Z, q.W);
            return new Vector3(Wrap(MathF.CopySign(90, sinX)), 0, WrapRounded(ToDegrees(turn)));
        }

        var y = MathF.Atan2(2 * ((q.W * q.Y) + (q.X * q.Z)), 1 - (2 * ((q.X * q.X) + (q.Y * q.Y))));
        var z = MathF.Atan2(2 * ((q.W * q.Z) + (q.X * q.Y)), 1 - (2 * ((q.X * q.X) + (q.Z * q.Z))));
        return new Vector3(WrapRounded(ToDegrees(MathF.Asin(sinX))), WrapRounded(ToDegrees(y)), WrapRounded(ToDegrees(z)));
    }

    /// <summary>The rotation that turns forward (0, 0, 1) towards a direction, upright.</summary>
    public static Quaternion LookRotation(Vector3 direction)
    {
        if (direction.LengthSquared() < 1e-12f)
            return Quaternion.Identity;

        var yaw = MathF.Atan2(direction.X, direction.Z);
        var pitch = MathF.Atan2(-direction.Y, MathF.Sqrt((direction.X * direction.X) + (direction.Z * direction.Z)));
        return Quaternion.CreateFromYawPitchRoll(yaw, pitch, 0);
    }

    /// <summary>The smallest rotation from one direction to another. Between opposite directions it turns about the z axis, like the flat figures.</summary>
    public static Quaternion Between(Vector3 from, Vector3 to)
    {
        var lengths = from.Length() * to.Length();
        if (lengths <= 0)
            return Quaternion.Identity;

        var cos = Vector3.Dot(from, to) / lengths;
        return cos < -0.99999f
            ? Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI)
            : Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to) / lengths, 1 + cos));
    }

    /// <summary>Wraps an angle to [0, 360). One that is below 360 only by a rounding error becomes 0.</summary>
    private static float WrapRounded(float degrees)
    {
        var wrapped = Wrap(degrees);
        return wrapped > 359.9995f ? 0 : wrapped;
    }
}
