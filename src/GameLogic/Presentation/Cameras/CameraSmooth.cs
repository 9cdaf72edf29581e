using Engine;

namespace Q9Game;

/// <summary>Lets a camera follow an actor a little behind, sideways only as far as the map allows.</summary>
public sealed class CameraSmooth
{
    private const float c_smoothTime = 0.2f, c_maxDeltaDistance = 0.5f;

    private float m_currVel, m_currVelX;

    /// <param name="widthLimit">0 keeps the camera in the middle.</param>
    public void SmootFollowCamera(Transform? cameraTrans, Transform? followActorTrans, float widthLimit)
    {
        if (cameraTrans == null || followActorTrans == null) return;
        var (camera, actor) = (cameraTrans.Position, followActorTrans.Position);
        camera.Z = Follow(camera.Z, actor.Z, ref m_currVel);
        camera.X = widthLimit == 0 ? 0 : Math.Clamp(Follow(camera.X, actor.X, ref m_currVelX), -widthLimit, widthLimit);
        cameraTrans.Position = camera;
    }

    private static float Follow(float camera, float actor, ref float velocity)
    {
        velocity = float.IsNaN(velocity) ? 0 : velocity;
        return actor + Math.Clamp(Smooth.Damp(camera - actor, 0, ref velocity, c_smoothTime, Clock.DeltaTime), -c_maxDeltaDistance, c_maxDeltaDistance);
    }
}
