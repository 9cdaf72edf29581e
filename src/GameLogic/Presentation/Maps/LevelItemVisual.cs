/*
 * Loads the prefab of a map object, keeps it at the place of its simulated entity and chooses how
 * it is sorted. The constructor does the setup in order: prefab, display offset, position binder,
 * sorting, then an optional info display for points, teleporters and beds. Afterwards
 * OnEntityEvent passes changes on to the binder, the display or the animator. If the config or the
 * prefab is missing, the constructor stops early and m_go, m_itemGo and m_showVisual stay null.
 */
using System.Numerics;
using BattleCore;
using Engine;
using MapItemCfg = ResDef.MapItemCfg;

namespace Q9Game;

/// <summary>View of an object on the map. The child "item" of its template is sorted among the actors, everything else lies on the ground.</summary>
public sealed class LevelItemVisual : IEntityVisual
{
    /// <summary>Sorting orders of water, of shadows, and of the demon's points below the players.</summary>
    private const int c_waterOrder = 100, c_shadowOrder = 101, c_pointOrder = -1;
    private const string c_visible = "Visible";

    private readonly LevelItemEntity m_entity;
    private readonly SceneObject? m_go;
    private readonly SceneObject? m_itemGo;
    private readonly EntityTransformBinder m_binder = new();
    private readonly LevelItemInfoShowVisual? m_showVisual;

    public LevelItemVisual(LevelItemEntity entity)
    {
        m_entity = entity;
        if (MonsterCfgMgr.Instance.GetMapItemCfg(entity.ItemID) is not { } cfg || cfg.ResPath[0].Length == 0)
            return;

        m_go = DResources.AllocGameObject(cfg.ResPath[0], BattleSys.Instance.TransSceneRoot);
        if (m_go == null)
            return;

        m_itemGo = m_go.Transform.Find("item")?.SceneObject;
        ApplyDisplayConfig(m_itemGo, cfg);
        // The binder moves the root by position alone. The offset and scale from
        // ApplyDisplayConfig sit on the child "item", so moving the root doesn't overwrite them.
        m_binder.Create(entity.transform, BattleCoreUtil.SmoothDeltaTime, ignoreScale: true, ignoreRot: true);
        m_binder.AddTrans(m_go.Transform);
        // A config that forbids adjusting keeps the sorting of the prefab, and gets no sorting on
        // movement either.
        if (cfg.ForbidAdjustOrder == 0)
            SetOrder(cfg);

        m_showVisual = CreateShowVisual(entity, m_go.Transform);
        if (entity is MapItemBedEntity)
            GodTreeDataMgr.Instance.AddCreatePos(this);
    }

    public LevelItemInfoShowVisual? ShowVisual => m_showVisual;

    public LevelItemEntity Entity => m_entity;

    public Vector3 Position => m_go?.Transform.Position ?? default;

    public void OnEntityEvent(EntityVisualEvent eventId)
    {
        switch (eventId)
        {
            case EntityVisualEvent.BASE_TRANSFROM_CHANGE:
                m_binder.Sync();
                break;
            // Refresh is empty in the base class. The teleporter overrides it to redraw at once
            // instead of waiting for its next timer tick.
            case EntityVisualEvent.LEVEL_MAP_ITEM_VISUAL_UPDATE or EntityVisualEvent.LEVEL_TELEPORTER_POS_LOADING_CHG:
                m_showVisual?.Refresh();
                break;
            case EntityVisualEvent.LEVEL_JIANCI_TRAP_VISIBLE_CHG when m_entity.EventParam.GetCurrentParam(eventId) is bool isVisible:
                m_go?.GetInChildren<Animator>()?.SetBool(c_visible, isVisible);
                break;
        }
    }

    public void Destroy()
    {
        if (m_entity is MapItemBedEntity)
            GodTreeDataMgr.Instance.RmvCreatePos(this);

        // The display goes first, because its timer works on the transform of m_go, which is
        // destroyed last.
        m_showVisual?.Destroy();
        m_binder.Destroy();
        DResources.DestroyObject(m_go);
    }

    /// <summary>
    /// Escort and demon points get a display only in their own battle mode; if the guard fails, the
    /// later cases are tried.
    /// </summary>
    private static LevelItemInfoShowVisual? CreateShowVisual(LevelItemEntity entity, Transform root) => entity switch
    {
        EscortPointEntity point when BattleSys.Instance.IsJiangHuEscort() => new LevelEscortPointShowVisual(point, root),
        DemonPointEntity point when BattleSys.Instance.IsJianghuDemon() => new LevelDemonPointShowVisual(point, root),
        TeleporterPos teleporter => new LevelTeleporterShowVisual(teleporter, root),
        MapItemBedEntity bed => new ShenJiInfoVisual(bed, root),
        _ => null,
    };

    private static void ApplyDisplayConfig(SceneObject? item, MapItemCfg cfg)
    {
        if (item == null)
            return;

        if (cfg.DisplayScale > 0)
            item.Transform.LocalScale = new(cfg.DisplayScale);

        // The ground is the XZ plane, so the config's Y offset goes to Z: offsets of 0.5 and 0.2
        // add (0.5, 0, 0.2). A scale of 0 or less keeps that of the prefab.
        item.Transform.LocalPosition += new Vector3(cfg.DisplayOffsetX, 0, cfg.DisplayOffsetY);
    }

    private void SetOrder(MapItemCfg cfg)
    {
        // Water takes its fixed order whatever the config says. Any other type with a
        // SortOrderIndex of, say, 7 is placed as a whole at 7 in the scene layer; 0 means that
        // shadow and item are sorted separately below.
        var order = (MapItemType)cfg.Type == MapItemType.MapItemWater ? c_waterOrder : cfg.SortOrderIndex;
        if (order != 0)
        {
            ActorSortingHelper.SetOrder(m_go, order, SceneLayers.Scene);
            return;
        }

        ActorSortingHelper.SetOrder(m_go!.Transform.Find("shadow")?.SceneObject, c_shadowOrder, SceneLayers.Scene);
        if (m_entity is DemonPointEntity)
        {
            // Players who capture the point stand on it and must be visible.
            ActorSortingHelper.SetOrder(m_itemGo, c_pointOrder, SceneLayers.BehindActors);
            return;
        }

        ActorSortingHelper.InitActorModelSorting(m_itemGo, SceneLayers.Actors);

        // Moving objects, such as rolling ones, must be sorted again.
        m_binder.SetPosChgCallBack(_ => ActorSortingHelper.RefreshActorModelSorting(m_itemGo, SceneLayers.Actors));
    }
}
