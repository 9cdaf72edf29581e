using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Finds dummy points and positions for effects on actors.</summary>
public static class EffectUtil
{
    /// <summary>Position of a point with an offset, which is rotated and scaled with the point.</summary>
    public static Vector3 GetEffectPos(Transform? dmTrans, EffectVisualDummyParam dummyParam) =>
        dmTrans == null ? Vector3.Zero : dmTrans.LocalToWorld(dummyParam.m_posOffset);

    public static Transform? GetDummyPointTransform(GameActor? objTarget, DummyPoint emDummyPoint) =>
        objTarget == null ? null : objTarget.Display.ActorDummy.GetDummyPoint(emDummyPoint).OrNull();

    public static Transform? GetDummyPointTransform(GameActor? objTarget, string strDummyPoint) =>
        GetDummyPointTransform(objTarget, AvatarDefine.GetDummyPointByName(strDummyPoint));

    /// <summary>Position of a dummy point, or of the actor if he has no such point.</summary>
    public static Vector3 GetDummyPointPosition(GameActor target, string dummyPoint) =>
        GetDummyPointPosition(target, AvatarDefine.GetDummyPointByName(dummyPoint));

    /// <inheritdoc cref="GetDummyPointPosition(GameActor, string)"/>
    public static Vector3 GetDummyPointPosition(GameActor target, DummyPoint dummyPoint) =>
        GetDummyPointTransform(target, dummyPoint)?.Position ?? target.Position;

    /// <summary>Direction in which the actor looks in the simulation. His view is only mirrored.</summary>
    public static Vector3 GetFacing(GameActor actor) => actor.BindEntity is { } entity ? BattleCoreUtil.TsToVec(entity.Forward) : actor.Forward;

    public static Vector3 RotateByFacing(GameActor actor, Vector3 offset) => Vector3.Transform(offset, Angles.LookRotation(GetFacing(actor)));
}
