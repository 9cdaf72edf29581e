using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Functions for skeletal animation. They do nothing for objects without a SkeletonRenderer.</summary>
public static class DSpine
{
    public static void SetSkin(SceneObject? go, string skinName) => GetSkeleton(go)?.Skin = skinName;

    /// <summary>Returns the local position of a bone; zero if it is missing.</summary>
    public static Vector3 GetBonePos(SceneObject? go, string boneName) => new(GetSkeleton(go)?.FindBone(boneName) ?? Vector2.Zero, 0);

    /// <param name="loop">Only used with <paramref name="forceReplay"/>; otherwise the clip's own setting applies.</param>
    /// <param name="forceReplay">Restarts the clip even if it is playing. With an empty name, stops all clips.</param>
    public static void PlayAnimation(SceneObject? go, string animName, bool loop, bool forceReplay)
    {
        if (GetSkeleton(go) is not { } figure)
            return;

        if (!forceReplay)
        {
            figure.Clip = animName;
            return;
        }

        figure.StopAll();
        if (animName.Length > 0)
            figure.Play(animName, loop);
    }

    /// <summary>Sets the scale; a negative x mirrors the model.</summary>
    public static void SetSkeletonScale(SceneObject? go, float scaleX, float scaleY) => GetSkeleton(go)?.Scale = new(scaleX, scaleY);

    /// <summary>Replaces the material of the whole model.</summary>
    public static void SetMaterialOverride(SceneObject? go, Material replaceMat) => GetSkeleton(go)?.SharedMaterial = replaceMat;

    public static void ClearMaterialOverride(SceneObject? go) => GetSkeleton(go)?.SharedMaterial = null;

    public static void SetAnimationTimeScale(SceneObject? go, float timeScale) => GetSkeleton(go)?.TimeScale = timeScale;

    /// <summary>Attaches an effect to a bone.</summary>
    public static void AddFollowEffect(SceneObject? go, string boneName, SceneObject effectGo)
    {
        if (GetSkeleton(go) is not { } figure)
            return;

        var follower = effectGo.GetOrAdd<BoneFollower>();
        follower.Figure = figure;
        follower.Bone = boneName;
    }

    public static void RemoveFollowEffect(SceneObject effectGo) => EngineObject.Destroy(effectGo.Get<BoneFollower>());

    /// <summary>Sets whether an attached object follows its bone, or the bone follows the object.</summary>
    public static void ResetSkeletonUtilityBoneFollow(SceneObject? go, bool isFollow)
    {
        if (go.OrNull()?.Get<BoneFollower>() is not { } follower)
            return;

        follower.Leads = !isFollow;
        follower.SharesRotation = isFollow;
        follower.SharesScale = isFollow;
    }

    /// <summary>Sets the position of an attached object's bone, relative to the bone's parent.</summary>
    public static void SetSkeletonUtilityBonePos(SceneObject? go, Vector2 pos) => go.OrNull()?.Get<BoneFollower>()?.PlaceInParent(pos);

    private static SkeletonRenderer? GetSkeleton(SceneObject? go) => go.OrNull()?.Get<SkeletonRenderer>();
}
