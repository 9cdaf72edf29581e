using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>
/// An orbit camera around an actor: dragging rotates it, the wheel changes the distance, and obstacles move it closer. Its owner calls
/// <see cref="LateUpdate"/> once per frame.
/// </summary>
public sealed class CameraFollowAgent
{
    /// <summary>Distance from the target up to which the camera doesn't turn to it.</summary>
    private const float c_leastToTurn = 0.05f;

    /// <summary>Distance from the target up to which the camera doesn't check for the ground.</summary>
    private const float c_leastToCheckGround = 0.1f;

    private readonly List<string> m_ignorTag = [];
    private CameraView? m_cameraView;
    private Transform? m_followActor;
    private float m_desiredDistance, m_distance, m_distanceVel;
    private float m_mouseX, m_mouseXSmooth, m_mouseXVel, m_mouseY, m_mouseYSmooth, m_mouseYVel;
    private bool m_smooth = true;

    public float m_distanceMin { get; set; }

    public float m_distanceMax { get; set; }

    /// <summary>Smoothing time of the rotation in seconds.</summary>
    public float m_mouseSmoothingFactor { get; set; }

    /// <summary>Smoothing time of the distance in seconds.</summary>
    public float m_camDistanceSpeed { get; set; }

    /// <summary>Minimum distance above the ground.</summary>
    public float m_camBottomDistance { get; set; }

    /// <summary>Range of the vertical angle in degrees.</summary>
    public float m_mouseYMin { get; set; }

    public float m_mouseYMax { get; set; }

    /// <summary>Height of the target point above the actor's feet.</summary>
    public float m_height { get; set; }

    /// <summary>Bit mask of the layers that block the view.</summary>
    public int m_cameraColliderLayer { get; set; }

    public Vector3 CameraLookAtPositon => m_followActor == null ? Vector3.Zero : m_followActor.Position + new Vector3(0, m_height, 0);

    public void SetFollowActor(Transform? trans) => m_followActor = trans;

    public void SetCamera(Transform cameraTrans, Camera camera) => m_cameraView = new(cameraTrans, camera);

    /// <summary>Ignores obstacles with a tag.</summary>
    public void AddColliderIgnorTag(string tag)
    {
        if (!m_ignorTag.Contains(tag))
            m_ignorTag.Add(tag);
    }

    public void HandleInput(float xMove, float yMove, float deltaScroll, bool smooth = true)
    {
        if (m_cameraView?.CameraTrans.OrNull() is not { } camera)
            return;

        m_smooth = smooth;
        m_mouseX += xMove;

        // On the ground, the camera can only move up.
        var isHeld = IsOnGround(camera) && camera.Position.Y <= CameraLookAtPositon.Y;
        if (!isHeld || yMove < 0)
            m_mouseY -= yMove;

        m_mouseY = Math.Clamp(m_mouseY % 360, m_mouseYMin, m_mouseYMax);
        m_mouseXSmooth = smooth ? SmoothAngle(m_mouseXSmooth, m_mouseX, ref m_mouseXVel) : m_mouseX;
        m_mouseYSmooth = smooth ? SmoothAngle(m_mouseYSmooth, m_mouseY, ref m_mouseYVel) : m_mouseY;
        var full = m_mouseXSmooth - (m_mouseXSmooth % 360);
        m_mouseXSmooth -= full;
        m_mouseX -= full;
        m_mouseYSmooth = Math.Clamp(m_mouseYSmooth, isHeld ? m_mouseY : m_mouseYMin, m_mouseYMax);
        m_desiredDistance = Math.Clamp(m_desiredDistance - deltaScroll, m_distanceMin, m_distanceMax);
    }

    /// <summary>Stops the rotation at the end of a drag.</summary>
    public void OnPressUp() => (m_mouseX, m_mouseY) = (m_mouseXSmooth, m_mouseYSmooth);

    /// <summary>Skips the smoothing in the next frame.</summary>
    public void ResetFollow()
    {
        m_smooth = false;
        m_distance = m_desiredDistance;
    }

    /// <returns>Distance from the target point.</returns>
    public float LateUpdate()
    {
        if (m_cameraView is not { } view || view.CameraTrans == null)
            return m_distance;

        var target = CameraLookAtPositon;
        m_distance = GetDistance(view, target);
        m_smooth = true;
        view.CameraTrans.Position = GetCameraPosition(target, m_distance);
        if (m_distance > c_leastToTurn)
            view.CameraTrans.LookAt(target);

        return m_distance;
    }

    /// <summary>Returns the new distance. It becomes smaller immediately, and larger smoothly.</summary>
    private float GetDistance(CameraView view, Vector3 target)
    {
        var blocked = CheckCameraClipPlane(view, target, GetCameraPosition(target, m_desiredDistance));
        var distance = (blocked is { } free ? Math.Clamp(free, m_distanceMin, m_distanceMax) : m_desiredDistance) - view.Camera.Near;
        if (blocked is null && m_smooth)
        {
            var current = Vector3.Distance(view.CameraTrans.Position, target);
            distance = Smooth.Damp(current, distance, ref m_distanceVel, m_camDistanceSpeed, Clock.DeltaTime);
        }

        return Math.Clamp(distance, m_distanceMin, m_distanceMax);
    }

    private Vector3 GetCameraPosition(Vector3 target, float distance) =>
        target + Vector3.Transform(new(0, 0, -distance), Angles.FromEuler(new(m_mouseYSmooth, m_mouseXSmooth, 0)));

    /// <returns>Distance to the nearest obstacle between the near plane and the target; null if there is none.</returns>
    private float? CheckCameraClipPlane(CameraView view, Vector3 from, Vector3 to)
    {
        float? free = IsHit(from, to, out var hit) ? hit.Distance - view.Camera.Near : null;
        var near = view.CameraTrans.Forward * view.Camera.Near;
        foreach (var corner in view.GetCorners())
        {
            if (IsHit(from + corner, to + corner + near, out hit) && !(hit.Distance >= free))
                free = Vector3.Distance(from, hit.Point - corner);
        }

        return free;
    }

    private bool IsHit(Vector3 from, Vector3 to, out CastHit hit) =>
        DPhysics.Linecast(from, to, out hit, m_cameraColliderLayer) && !m_ignorTag.Contains(hit.Collider.SceneObject.Tag);

    private bool IsOnGround(Transform camera) => m_distance > c_leastToCheckGround
        && DPhysics.LinecastCheck(camera.Position, camera.Position - new Vector3(0, m_camBottomDistance, 0), m_cameraColliderLayer);

    private float SmoothAngle(float current, float target, ref float velocity) =>
        Smooth.Damp(current, target, ref velocity, m_mouseSmoothingFactor, Clock.DeltaTime);
}
