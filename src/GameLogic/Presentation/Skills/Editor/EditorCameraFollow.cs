using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Keeps the skill editor's camera above the actor it follows, looking straight down. Drags rotate it, the wheel zooms.</summary>
public sealed class EditorCameraFollow(EditorGameCamera ownCamera)
{
    private const float c_distanceMin = 10, c_distanceMax = 30;
    /// <summary>Degrees for each pixel of a drag, and seconds over which the turn is smoothed.</summary>
    private const float c_turnSpeed = 0.4f, c_smoothTime = 0.02f;

    /// <summary>The point that the camera looks at, above the actor's feet.</summary>
    private const float c_height = 1.5f;

    private float m_desiredDistance = c_distanceMin;
    private float m_mouseX, m_mouseXSmooth, m_mouseXVel;

    public Transform? FollowActor { get; set; }

    public void LateUpdate()
    {
        if (FollowActor.OrNull() is not { } actor || ownCamera.CameraTrans.OrNull() is not { } camera)
            return;

        m_mouseXSmooth = Smooth.DampAngle(m_mouseXSmooth, m_mouseX, ref m_mouseXVel, c_smoothTime, GameTime.deltaTime);
        camera.Position = actor.Position + new Vector3(0, c_height + m_desiredDistance, 0);
        camera.Rotation = Angles.FromEuler(new(90, m_mouseXSmooth, 0));
    }

    public void ResetFollow() => m_desiredDistance = c_distanceMin;

    public void ProcessDrag(Vector2 angle)
    {
        if (FollowActor != null)
            m_mouseX = Angles.Wrap(m_mouseX + (angle.X * c_turnSpeed));
    }

    /// <param name="delta">The wheel's turn; forward moves the camera in.</param>
    public void ProcessZoom(float delta)
    {
        if (FollowActor != null)
            m_desiredDistance = Math.Clamp(m_desiredDistance - delta, c_distanceMin, c_distanceMax);
    }
}
