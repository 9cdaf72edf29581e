/*
 * Keeps a list of pairs of delegates, one to create and one to free the view of an entity type,
 * and copies it into a simulation's factory on request. Init fills the list through RegFactory,
 * which wraps the typed delegates in untyped ones; ApplyEntityVisualFactoru then hands over
 * whatever the list holds. Init therefore has to run first, and as it clears the list,
 * registrations made before it are lost.
 */
using BattleCore;

namespace Q9Game;

/// <summary>Registers the view class of each type of entity. Types that aren't registered are invisible.</summary>
public static class ZorEntityVisualFactory
{
    private static readonly EntityTypeDefine[] s_actors =
    [
        EntityTypeDefine.EntityHero, EntityTypeDefine.EntityMonster, EntityTypeDefine.EntityPet, EntityTypeDefine.EntityNpc, EntityTypeDefine.EntityEscortCard,
    ];

    private static readonly List<FactoryRegInfo> s_listRegInfo = [];

    /// <summary>Called once, before the first battle.</summary>
    public static void Init()
    {
        s_listRegInfo.Clear();
        // These types share one entity class and one view class, so the type is read from the
        // actor when its view is created.
        foreach (var typeId in s_actors)
        {
            RegFactory<ActorEntity, GameActor>(
                typeId, static actor => ActorManager.Instance.CreateActor(actor.GetTypeId(), actor), static actor => ActorManager.Instance.DestroyActor(actor));
        }

        RegFactory<BattleLevelLogic, LevelLogicVisual>(EntityTypeDefine.BattleLevelLogic, CreateBattleLevelLogicVisual, static visual => visual.Destroy());
        RegFactory<LevelMapCtrl, LevelMapVisual>(EntityTypeDefine.EntityLevelMapCtrl, static map => new(map), static visual => visual.Destroy());
        RegFactory<BattleCameraEntity, ActorBattleCameraVisuall>(
            EntityTypeDefine.EntityBattleCamera, ActorBattleCameraVisuall.Create, static visual => visual.Destroy());
        RegFactory<LevelItemEntity, LevelItemVisual>(EntityTypeDefine.EntityMapItem, static item => new(item), static visual => visual.Destroy());
        // Unlike the lambdas for actors, which look up their manager at each call, these method
        // groups stay bound to the instance that exists when Init runs.
        RegFactory<CollectItemEntity, CollectItemVisuall>(
            EntityTypeDefine.EntityMapCollectItem, CollectItemMgr.Instance.Create, CollectItemMgr.Instance.Remove);
        RegFactory<FlyBullet, FlyBulletVisual>(EntityTypeDefine.EntityFlyBullet, static bullet => new(bullet), static visual => visual.Destroy());
        RegFactory<RayBullet, RayBulletVisual>(EntityTypeDefine.EntityRayBullet, static bullet => new(bullet), static visual => visual.Destroy());
        RegFactory<ShootPointBullet, ShootPointBulletVisual>(
            EntityTypeDefine.EntityShootPointBullet, static bullet => new(bullet), static visual => visual.Destroy());
        RegFactory<LightChainBullet, LightChainBulletVisual>(
            EntityTypeDefine.EntityLightChainBullet, static bullet => new(bullet), static visual => visual.Destroy());
    }

    /// <summary>
    /// Call this after Init; with an empty list it registers nothing, and entities would have no
    /// views.
    /// </summary>
    public static void ApplyEntityVisualFactoru(EntityVisualFactory factory)
    {
        foreach (var info in s_listRegInfo)
            factory.RegVisualFactory(info.m_typeId, info.m_allocAction, info.m_freeAction);
    }

    /// <summary>Entities and views of other classes are ignored.</summary>
    public static void RegFactory<TEntity, TVisual>(EntityTypeDefine typeId, Func<TEntity, TVisual?> create, Action<TVisual> free)
        where TEntity : Entity
        where TVisual : class, IEntityVisual =>
        s_listRegInfo.Add(new(
            typeId,
            (_, entity) => entity is TEntity own ? create(own) : null,
            (_, visual) =>
            {
                // Null also fails this test, so free is not called for an entity that got no view.
                if (visual is TVisual own)
                    free(own);
            }));

    /// <summary>
    /// Gives the battle's existing view a new owner instead of creating one. In the skill editor it
    /// returns null, which leaves the level logic without a view.
    /// </summary>
    private static LevelLogicVisual? CreateBattleLevelLogicVisual(BattleLevelLogic logic)
    {
        if (GameRuntime.IsSkillEditor)
            return null;

        var visual = BattleSys.Instance.LogicVisual;
        visual.SetOwner(logic);
        return visual;
    }

    /// <summary>
    /// Its delegates no longer name the entity and view classes, so that registrations of different
    /// classes fit into one list.
    /// </summary>
    private readonly record struct FactoryRegInfo(EntityTypeDefine m_typeId, AllocVisual m_allocAction, FreeVisual m_freeAction);
}
