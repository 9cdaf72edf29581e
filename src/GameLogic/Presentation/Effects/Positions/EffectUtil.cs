using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Finds the points of figures that effects stand at.</summary>
public static class EffectUtil
{
    /// <summary>The offset is turned and scaled as the point is.</summary>
    public static Vector3 GetEffectPos(Transform? dmTrans, EffectVisualDummyParam dummyParam) =>
        dmTrans == null ? Vector3.Zero : dmTrans.LocalToWorld(dummyParam.m_posOffset);

    public static Transform? GetDummyPointTransform(GameActor? objTarget, DummyPoint emDummyPoint) =>
        objTarget == null ? null : objTarget.Display.ActorDummy.GetDummyPoint(emDummyPoint).OrNull();

    public static Transform? GetDummyPointTransform(GameActor? objTarget, string strDummyPoint) =>
        GetDummyPointTransform(objTarget, AvatarDefine.GetDummyPointByName(strDummyPoint));

    /// <summary>The actor's own place when it has no such point.</summary>
    public static Vector3 GetDummyPointPosition(GameActor target, string dummyPoint) =>
        GetDummyPointTransform(target, dummyPoint)?.Position ?? target.Position;

    /// <summary>The way that the battle has the actor look; its view is only mirrored.</summary>
    public static Vector3 GetFacing(GameActor actor) => actor.BindEntity is { } entity ? BattleCoreUtil.TsToVec(entity.Forward) : actor.Forward;

    public static Vector3 TurnByFacing(GameActor actor, Vector3 offset) => Vector3.Transform(offset, Angles.Look(GetFacing(actor)));
}
