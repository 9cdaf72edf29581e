/*
 * Creates scene objects through the current IResources implementation and gives them back through
 * DestroyObject. The overloads only fill in defaults: the asynchronous ones end in one of two
 * calls, with or without a position, and synchronous ones are subject to IsCanSyncLoad and return
 * null if it refuses. Pooling is left to the implementation, so callers should release objects
 * here instead of destroying them directly.
 */
using System.Numerics;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Creates scene objects from templates, and releases them.</summary>
public sealed partial class DResources
{
    /// <summary>
    /// Without a position, the implementation decides where the object is put. It is requested as
    /// enabled; only the asynchronous overloads offer a choice.
    /// </summary>
    public static SceneObject? AllocGameObject(string resPath, Transform? parent = null) =>
        IsCanSyncLoad(resPath) ? Resources.AllocGameObject(resPath, parent, true) : null;

    public static SceneObject? AllocGameObject(string resPath, Transform? parent, Vector3 pos, Quaternion rot) =>
        IsCanSyncLoad(resPath) ? Resources.AllocGameObject(resPath, parent, pos, rot, true) : null;

    /// <summary>
    /// Lets callers pass the operation as third argument without naming a parent; the object is
    /// then requested without one.
    /// </summary>
    public static void AllocGameObjectAsync(string resPath, Action<SceneObject?>? onLoaded, BAsyncOper? oper) =>
        AllocGameObjectAsync(resPath, onLoaded, null, true, oper);

    public static void AllocGameObjectAsync(string resPath, Action<SceneObject?>? onLoaded, Transform? parent = null, BAsyncOper? oper = null) =>
        AllocGameObjectAsync(resPath, onLoaded, parent, true, oper);

    public static void AllocGameObjectAsync(string resPath, Action<SceneObject?>? onLoaded, Transform? parent, bool initEnable, BAsyncOper? oper = null) =>
        Resources.AllocGameObjectAsync(resPath, onLoaded, parent, initEnable, oper);

    public static void AllocGameObjectAsync(
        string resPath, Action<SceneObject?>? onLoaded, Transform? parent, Vector3 pos, Quaternion rot, BAsyncOper? oper = null) =>
        AllocGameObjectAsync(resPath, onLoaded, parent, pos, rot, true, oper);

    /// <param name="forward">Forward direction of the object.</param>
    public static void AllocGameObjectAsync(
        string resPath, Action<SceneObject?>? onLoaded, Transform? parent, Vector3 pos, Vector3 forward, BAsyncOper? oper = null) =>
        AllocGameObjectAsync(resPath, onLoaded, parent, pos, Angles.LookRotation(forward), true, oper);

    /// <summary>
    /// The other overloads with a position end here. The one with a forward direction first turns
    /// it into a rotation.
    /// </summary>
    public static void AllocGameObjectAsync(
        string resPath, Action<SceneObject?>? onLoaded, Transform? parent, Vector3 pos, Quaternion rot, bool initEnable, BAsyncOper? oper = null) =>
        Resources.AllocGameObjectAsync(resPath, onLoaded, parent, pos, rot, initEnable, oper);

    /// <summary>Returns a scene object to its pool, or destroys it if it has none.</summary>
    /// <param name="delayTime">Delay in seconds of game time.</param>
    public static void DestroyObject(EngineObject? obj, float delayTime = 0)
    {
        // Implementations take a non-null object, so null is filtered out here and callers may
        // release something they never got.
        if (obj != null)
            Resources.DestroyObject(obj, delayTime);
    }

    /// <summary>
    /// A null transform gives a null scene object, which DestroyObject ignores.
    /// </summary>
    public static void DestroyObjectByTransform(Transform? trans) => DestroyObject(trans.OrNull()?.SceneObject);
}
