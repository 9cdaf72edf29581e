using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Creates effects that are attached to models.</summary>
public static partial class ActorHelper
{
    /// <summary>Sorting order of a treasure's effect, above its picture.</summary>
    private const int c_faBaoOrder = 25;

    public static UIEffectGo? CreateFaBaoEffect(SceneObject? goFaBao, uint faBaoId)
    {
        if (goFaBao == null || ModelConfigMgr.Instance.GetFabaoEffectCfg(faBaoId) is not { } config)
            return null;

        var layer = BattleSys.Instance.IsInBattle() ? GameLayer.ActorDefLayer : GameLayer.UIActorLayer;
        return CreateEffect(goFaBao, config.Path, config.Scale, config.Dummy, layer, c_faBaoOrder);
    }

    /// <summary>Creates all effects that a fashion has under an id. Battles and windows have different ones.</summary>
    /// <returns>Null if the table doesn't have the id.</returns>
    public static List<UIEffectGo>? CreateFashionKindEffectByEffID(SceneObject goParent, uint effectID, int layer) =>
        ModelConfigMgr.Instance.GetFashionKindEffectCfg(effectID, BattleSys.Instance.IsInBattle())?
            .FindAll(static config => config.Path.Length > 0)
            .ConvertAll(config => CreateEffect(goParent, config.Path, config.Scale, config.Dummy, layer, config.EffectSortLayer));

    /// <summary>Attaches an effect to a dummy point of the model, or to its root if it has no such point.</summary>
    public static UIEffectGo CreateEffect(SceneObject goParent, string effPath, float effScale, string dummyPoint, int layer, int sortingOrder)
    {
        var dummies = new GoDummyPoint();
        dummies.Refresh(goParent.Transform);
        var effect = UIEffectHelper.CreateUIEffectGo(effPath, dummies.GetDummyPoint(AvatarDefine.GetDummyPointByName(dummyPoint)) ?? goParent.Transform);
        effect.localScale = new Vector3(effScale);
        effect.localPosition = Vector3.Zero;
        effect.localRotation = Quaternion.Identity;
        effect.SetLayer(layer);
        effect.AddEffectSortingLayer(sortingOrder);
        return effect;
    }
}
