using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Draws the effects of heroes' skills transparent if the player has chosen that setting.</summary>
public static class EffectTransparentCtrl
{
    private const string c_alphaOpen = "_AlphaOpen";

    public static bool IsTransparent(ActorEntity? caster) =>
        ActorEntityHelper.Exists(caster) && BattleSys.Instance.m_isEffectTransparent && caster.GetTypeId() == EntityTypeDefine.EntityHero;

    /// <summary>Sets the transparency of an effect, including parts that are still loading.</summary>
    public static void RefreshTransparent(ulong effectId, GameActor? gameActor)
    {
        if (gameActor != null)
            EffectSys.Instance.GetEffectObject(effectId)?.SetTransparent(IsTransparent(gameActor.BindEntity));
    }

    public static void RefreshTransparent(SceneObject? go, ActorEntity? caster) => OnSetTransparent(go, IsTransparent(caster));

    /// <summary>Sets or clears the transparency of all renderers. Pooled objects may still have it from their last use.</summary>
    internal static void OnSetTransparent(SceneObject? go, bool bTransparent)
    {
        if (go == null)
            return;

        foreach (var renderer in go.GetAllInChildren<Renderer>(true))
        {
            if (bTransparent)
                (renderer.Block ??= new()).Set(c_alphaOpen, 1);
            else if (renderer.Block is { } block && block.Has(c_alphaOpen))
                block.Set(c_alphaOpen, 0);
        }
    }
}
