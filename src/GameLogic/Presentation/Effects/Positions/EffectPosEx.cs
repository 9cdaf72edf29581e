using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Position at any scene object: at the direct child that is named like the dummy point, or at the object itself.</summary>
public sealed class EffectPosEx(SceneObject target, EffectVisualDummyParam dmParam) : EffectPos
{
    public SceneObject? TargetActor => target.OrNull();

    public override bool GetWorldPosRot(out Vector3 worldPos, out Quaternion rotation) => GetPointPosRot(FindPoint(), dmParam, out worldPos, out rotation);

    private Transform? FindPoint()
    {
        if (TargetActor is not { ActiveSelf: true } go)
            return null;

        if (dmParam.m_pos == DummyPoint.DM_NONE)
            return go.Transform;

        return AvatarDefine.GetDummyPointName((int)dmParam.m_pos) is { } name ? go.Transform.Find(name) : null;
    }
}
