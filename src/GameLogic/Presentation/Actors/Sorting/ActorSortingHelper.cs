using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Sets the drawing order of actors and objects by their depth: nearer ones are drawn later.</summary>
public static class ActorSortingHelper
{
    /// <summary>Difference in sorting order per unit of depth.</summary>
    public const float DefaultInterval = 10;

    /// <summary>Change of depth up to which an actor keeps its sorting order.</summary>
    public const float DefaultIntervalZ = 0.5f;

    /// <summary>Sorting order of whatever stands at a position.</summary>
    public static int GetBeginOrder(Vector3 position) =>
        (int)MathF.Floor(((BattleSys.Instance.GoBattleRoot.OrNull()?.Transform.Position.Z ?? 0) - position.Z) * DefaultInterval);

    public static int GetBeginOrder(GameActor actor) => GetBeginOrder(actor.Position);

    public static int GetBeginOrder(SceneObject go) => GetBeginOrder(go.Transform.Position);

    public static void InitActorModelSorting(GameActor actor)
    {
        InitSetOrderLayer(actor);
        RefreshActorModelSorting(actor);
    }

    /// <summary>Draws flying monsters over all other actors.</summary>
    public static void InitSetOrderLayer(GameActor? actor)
    {
        if (actor != null)
            actor.Display.SortingLayer = actor is GameMonster monster && monster.IsFlyMonster() ? SceneLayers.BeforeActors : SceneLayers.Actors;
    }

    public static void RefreshActorModelSorting(GameActor actor) => SetOrder(actor, GetBeginOrder(actor));

    public static void SetOrder(GameActor? actor, int order)
    {
        if (actor != null)
            actor.Display.SortingOrder = order;
    }

    public static void InitActorModelSorting(SceneObject? go, string sortingLayer)
    {
        if (go != null)
            SetOrder(go, GetBeginOrder(go), sortingLayer);
    }

    public static void RefreshActorModelSorting(SceneObject? go, string sortingLayer) => InitActorModelSorting(go, sortingLayer);

    public static void SetOrder(SceneObject? go, int order, string sortingLayer)
    {
        if (go == null)
            return;

        var group = go.GetOrAdd<SortingGroup>();
        group.SortingLayer = sortingLayer;
        group.SortingOrder = order;
    }

    /// <summary>Puts an effect before or behind the actors; its parts keep their order among each other.</summary>
    public static void RefreshEffectOrder(SceneObject? effectObj, SkillEffectSortlayer sortlayer)
    {
        if (effectObj == null)
            return;

        var layer = sortlayer == SkillEffectSortlayer.SORTLAYER_ACTOR_BACK ? SceneLayers.BehindActors : SceneLayers.BeforeActors;
        foreach (var (renderer, order, staysBehind) in effectObj.GetOrAdd<EffectOrderRecordBehaviour>().OriginalSoringInfos)
        {
            if (renderer.IsDestroyed)
            {
                DCrashReport.ReportException("invalid renderer Record", $"effect name:{effectObj.Name}", Environment.StackTrace);
                DLogger.Warning("invalid renderer Record. effect name:{0}", effectObj.Name);
                continue;
            }

            if (renderer is TrailRenderer trail)
                trail.AutoDestroy = false;

            renderer.SortingLayer = staysBehind ? SceneLayers.BehindActors : layer;
            renderer.SortingOrder = order;
        }
    }
}
