using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Functions for skeletal animation. They do nothing for objects without a SkeletonRenderer.</summary>
public static class DSpine
{
    public static void SetSkin(SceneObject? go, string skinName) => GetSkeleton(go)?.Skin = skinName;

    /// <summary>In the object's own space; zero for an unknown bone.</summary>
    public static Vector3 GetBonePos(SceneObject? go, string boneName) => new(GetSkeleton(go)?.FindBone(boneName) ?? Vector2.Zero, 0);

    /// <param name="loop">Counts only with <paramref name="forceReplay"/>; otherwise the clip plays as it was authored.</param>
    /// <param name="forceReplay">Restarts the clip even if it is playing. With an empty name, stops all clips.</param>
    public static void PlayAnimation(SceneObject? go, string animName, bool loop, bool forceReplay)
    {
        if (GetSkeleton(go) is not { } figure) return;
        if (!forceReplay)
        {
            figure.Clip = animName;
            return;
        }

        figure.StopAll();
        if (animName.Length > 0) figure.Play(animName, loop);
    }

    /// <summary>A negative width mirrors the figure.</summary>
    public static void SetSkeletonScale(SceneObject? go, float scaleX, float scaleY) => GetSkeleton(go)?.Scale = new(scaleX, scaleY);

    /// <summary>All pictures of a figure lie in one atlas: it is drawn with another material as a whole.</summary>
    public static void SetMaterialOverride(SceneObject? go, Material replaceMat) => GetSkeleton(go)?.SharedMaterial = replaceMat;

    public static void ClearMaterialOverride(SceneObject? go) => GetSkeleton(go)?.SharedMaterial = null;

    public static void SetAnimationTimeScale(SceneObject? go, float timeScale) => GetSkeleton(go)?.TimeScale = timeScale;

    /// <summary>Lets an effect go where the bone goes.</summary>
    public static void AddFollowEffect(SceneObject? go, string boneName, SceneObject effectGo)
    {
        if (GetSkeleton(go) is not { } figure) return;
        var follower = effectGo.GetOrAdd<BoneFollower>();
        (follower.Figure, follower.Bone) = (figure, boneName);
    }

    public static void RemoveFollowEffect(SceneObject effectGo) => EngineObject.Destroy(effectGo.Get<BoneFollower>());

    /// <summary>Lets an object that is tied to a bone follow it, or lead it to where the object is.</summary>
    public static void ResetSkeletonUtilityBoneFollow(SceneObject? go, bool isFollow)
    {
        if (go.OrNull()?.Get<BoneFollower>() is { } follower) (follower.Leads, follower.SharesRotation, follower.SharesScale) = (!isFollow, isFollow, isFollow);
    }

    /// <summary>Places the bone that an object is tied to, within the bone's parent.</summary>
    public static void SetSkeletonUtilityBonePos(SceneObject? go, Vector2 pos) => go.OrNull()?.Get<BoneFollower>()?.PlaceInParent(pos);

    private static SkeletonRenderer? GetSkeleton(SceneObject? go) => go.OrNull()?.Get<SkeletonRenderer>();
}
