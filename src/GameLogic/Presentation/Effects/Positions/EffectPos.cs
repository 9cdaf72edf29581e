using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Position of an effect: a dummy point of an actor, which is followed, or a fixed position.</summary>
public class EffectPos
{
    private EffectVisualDummyParam? m_dmParam;
    private GameActor? m_target;
    private bool m_isActorPos;

    /// <summary>Sets a fixed position in the world.</summary>
    public void Init(Vector3 worldPos)
    {
        Clear();
        m_dmParam = new(DummyPoint.DM_NONE, worldPos);
    }

    /// <param name="isSelfAxis">Rotates the offset once, by the direction in which the actor looks now.</param>
    public void Init(GameActor? actor, EffectVisualDummyParam dummyParam, bool isSelfAxis = false)
    {
        if (isSelfAxis && actor != null)
            dummyParam = dummyParam with { m_posOffset = EffectUtil.RotateByFacing(actor, dummyParam.m_posOffset) };

        m_isActorPos = true;
        m_target = actor;
        m_dmParam = dummyParam;
    }

    public void Init(GameActor? actor, string dummyName, float offsetX, float offsetY, float offsetZ)
    {
        Clear();
        var point = AvatarDefine.GetDummyPointByName(dummyName);
        if (point == DummyPoint.DM_NONE)
            DLogger.EditorFatal("Invalid dummy name: {0}", dummyName);
        else
            Init(actor, new EffectVisualDummyParam(point, new(offsetX, offsetY, offsetZ)));
    }

    public void Clear()
    {
        m_isActorPos = false;
        m_target = null;
        m_dmParam = null;
    }

    /// <returns>False while there is no position, as for an actor that is gone.</returns>
    public bool GetWorldPos(out Vector3 worldPos) => GetWorldPosRot(out worldPos, out _);

    /// <summary>Returns the position and the rotation. False while there is none, as for an actor that is gone.</summary>
    public virtual bool GetWorldPosRot(out Vector3 worldPos, out Quaternion rotation)
    {
        worldPos = Vector3.Zero;
        rotation = Quaternion.Identity;
        if (m_dmParam is not { } param)
            return false;

        if (!m_isActorPos)
        {
            worldPos = param.m_posOffset;
            return true;
        }

        return m_target is { IsModelVisible: true }
            && GetPointPosRot(EffectUtil.GetDummyPointTransform(m_target, param.m_pos), param, out worldPos, out rotation);
    }

    /// <summary>Returns the place of a model's point. False when the model doesn't have it.</summary>
    protected static bool GetPointPosRot(Transform? point, EffectVisualDummyParam param, out Vector3 worldPos, out Quaternion rotation)
    {
        worldPos = EffectUtil.GetEffectPos(point, param);
        rotation = point.OrNull()?.Rotation ?? Quaternion.Identity;
        return point != null;
    }
}
