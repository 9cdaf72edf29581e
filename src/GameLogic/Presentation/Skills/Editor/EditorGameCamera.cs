/*
 * Loads a camera prefab and hands its transform to a follow controller, which places it above the
 * followed actor in each late update. Until InitCamera has loaded a camera, CameraTrans is null
 * and LateUpdate moves nothing.
 */
using Engine;

namespace Q9Game;

/// <summary>The camera of the skill editor.</summary>
public sealed class EditorGameCamera
{
    private string m_cameraPath = "";

    public EditorGameCamera() => FollowCtrl = new(this);

    public EditorCameraFollow FollowCtrl { get; private set; }

    public Transform? CameraTrans { get; private set; }

    public Camera? OwnCamera { get; private set; }

    public bool IsValid => OwnCamera != null;

    public bool Enabled
    {
        set
        {
            // Without a loaded camera the value is dropped and not kept for later, so set it after
            // InitCamera.
            if (OwnCamera.OrNull() is { } camera)
                camera.Enabled = value;
        }
    }

    /// <summary>Loads the camera of a template and resets its rotation and distance.</summary>
    public void InitCamera(string resPath)
    {
        if (resPath == m_cameraPath)
            return;

        m_cameraPath = resPath;
        // The new controller starts unturned and at the nearest distance, and takes over just the
        // followed actor. Read FollowCtrl again after this call, as an old reference no longer
        // moves the camera.
        FollowCtrl = new(this) { FollowActor = FollowCtrl.FollowActor };
        if (DResources.AllocGameObject(resPath) is not { } host)
        {
            DLogger.Fatal("load camera path failed: {0}", resPath);
            return;
        }

        host.KeepAcrossScenes();
        CameraTrans = host.Transform;
        OwnCamera = host.Get<Camera>();
        DLogger.Assert(IsValid, "invalid camera prefab, find camera failed, resource path: {0}", resPath);
    }

    public void SetFollowActor(Transform? actor) => FollowCtrl.FollowActor = actor;

    public void LateUpdate() => FollowCtrl.LateUpdate();
}
