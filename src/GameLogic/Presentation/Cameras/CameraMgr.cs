using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>
/// The camera of battles. The simulation sets its position and size. It belongs to the scene's "CameraRoot", which is inactive outside battles.
/// </summary>
public sealed class CameraMgr
{
    private const string c_root = "CameraRoot";

    /// <summary>Orthographic size at a UI scale of 1.</summary>
    private const float c_designSize = 6.67f;

    private static readonly int[] s_shakes = [.. Enumerable.Range(1, 6).Select(static number => Animator.Hash($"shake{number}"))];

    private SceneObject? m_go;
    private Animator? m_ani;

    /// <summary>Null before the first battle.</summary>
    public Camera? m_cam { get; private set; }

    public Transform? Root => m_go.OrNull()?.Transform;

    /// <summary>The view that the camera follows.</summary>
    public ActorBattleCameraVisuall? GetControllTarget { get; private set; }

    public void Init(SceneObject? go)
    {
        m_go = go;
        m_cam = go.OrNull()?.GetInChildren<Camera>(true);
        m_ani = go.OrNull()?.GetInChildren<Animator>(true);
        CenterCamera();
        if (UISys.DesignSceneScale is > 0 and var scale)
            SetOrthographicSizeFromBattle(scale * c_designSize);

        go.OrNull()?.SetActive(false);
    }

    public void OnEnterBattle()
    {
        if (m_go == null && Scene.Find(c_root) is { } root)
            Init(root);

        if (m_cam != null)
            m_go.OrNull()?.SetActive(true);
    }

    public void OnLeaveBattle()
    {
        m_go.OrNull()?.SetActive(false);
        CenterCamera();
        GetControllTarget?.RmvTransform();
        GetControllTarget = null;
    }

    public void SetControllTarget(ActorBattleCameraVisuall newTarget)
    {
        GetControllTarget?.RmvTransform();
        GetControllTarget = newTarget;
        newTarget.AddTransform();
        if (newTarget.OrthographicSize != 0)
            SetOrthographicSizeFromBattle(newTarget.OrthographicSize);
    }

    public void SetOrthographicSizeFromBattle(float val) => m_cam.OrNull()?.OrthographicSize = val;

    /// <summary>Zooms out and centers the map while the player builds at the god tree.</summary>
    /// <param name="val">Factor by which the view grows.</param>
    public void SetCameraVisualByGodTree(float val, bool isBuild)
    {
        if (GetControllTarget is not { } target || m_cam == null || Root is not { } root)
            return;

        SetOrthographicSizeFromBattle(target.GetCameraOrthographicVisullSize(val));
        m_cam.Transform.LocalPosition = isBuild ? new(-root.LocalPosition.X, -root.LocalPosition.Z, 0) : Vector3.Zero;
    }

    public void Shake(CameraShakeType type)
    {
        // Monsters without a type of their own have the first.
        var number = type is >= CameraShakeType.eOpenDoor and <= CameraShakeType.eCritHit4 ? (int)type : 1;
        m_ani.OrNull()?.SetTrigger(s_shakes[number - 1]);
    }

    /// <summary>Whether a position is in view; always true without a camera.</summary>
    public bool PosIsInCamera(Vector3 pos)
    {
        if (m_cam == null)
            return true;

        var place = m_cam.WorldToViewport(pos);
        return place is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };
    }

    private void CenterCamera() => m_cam.OrNull()?.Transform.LocalPosition = Vector3.Zero;
}
