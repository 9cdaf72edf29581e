/*
 * Holds a rotation as three axes in rows and builds one from a viewing direction, which
 * TSQuaternion then converts.
 */
namespace BattleCore;

/// <summary>A 3x3 rotation matrix; each row is an axis.</summary>
public struct TSMatrix
{
    public static readonly TSMatrix Zero = default;
    /// <summary>
    /// Must stay above InternalIdentity, which copies it: static fields are initialized in textual
    /// order.
    /// </summary>
    public static readonly TSMatrix Identity = new() { M11 = FP.One, M22 = FP.One, M33 = FP.One };

    /// <summary>The same as <see cref="Identity"/>.</summary>
    public static readonly TSMatrix InternalIdentity = Identity;

    public FP M11;
    public FP M12;
    public FP M13;
    public FP M21;
    public FP M22;
    public FP M23;
    public FP M31;
    public FP M32;
    public FP M33;

    /// <summary>
    /// The two vectors must not be zero or parallel, or their cross product gives no x axis.
    /// Forward +z with upwards +y gives the identity.
    /// </summary>
    public static TSMatrix LookAt(in TSVector forward, in TSVector upwards)
    {
        var zaxis = forward;
        zaxis.Normalize();
        var xaxis = TSVector.Cross(upwards, zaxis);
        xaxis.Normalize();
        var yaxis = TSVector.Cross(zaxis, xaxis);
        return new()
        {
            M11 = xaxis.x, M12 = xaxis.y, M13 = xaxis.z,
            M21 = yaxis.x, M22 = yaxis.y, M23 = yaxis.z,
            M31 = zaxis.x, M32 = zaxis.y, M33 = zaxis.z,
        };
    }
}
