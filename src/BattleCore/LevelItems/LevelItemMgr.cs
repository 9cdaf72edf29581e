/*
 * Turns the placements of a map tile into objects of four kinds: items with their own entity, air
 * walls that are only a collider, and destructibles and fences, which are monsters. AddObstacles
 * chooses the kind and returns an id, and the caller hands this id to RmvObstacles when the tile
 * goes. Items and walls are then removed for good, while destructibles are only hidden and fences
 * stay. Deaths of monsters must be reported to OnActorDie, so that a destructible can start its
 * respawn delay.
 */
using BattleCore.Physics2D;
using ZorGame;

namespace BattleCore;

/// <summary>Creates a level's map items when their tile comes into view, and removes them with the tile. Ids are assigned in the order of the calls.</summary>
public sealed class LevelItemMgr(BattleLevelLogic logic) : IMapItemBuilderHandle
{
    private const string c_obstacleStr = "obstacles";

    private readonly List<LevelItemEntity> m_itemList = [];
    /// <summary>
    /// Keyed by item id. Body is null for air walls, which exist only in the level's grid and not
    /// in the physics world.
    /// </summary>
    private readonly Dictionary<uint, (ulong Collider, PhyGameObject? Body)> m_colliders = [];
    /// <summary>
    /// Entries outlive their tile, because they hold the respawn time. DestroyAll clears them.
    /// </summary>
    private readonly List<DestructibleItem> m_destructibles = [];
    private readonly Dictionary<ulong, ActorEntity> m_fences = []; // by position on the map
    /// <summary>
    /// The last id assigned, shared by items, walls and destructibles. It is raised before use, so
    /// the first id is 1 and 0 can mean that nothing was created.
    /// </summary>
    private uint m_uid;

    private BattleContext Context => logic.Context;

    public uint AddObstacles(ObstacleData data, in TSVector2 basePos)
    {
        if (MonsterCfgMgr.Instance.GetSceneItemCfg(data.m_Id) is not { } cfg)
            return 0;

        var pos = basePos + data.m_Position;
        return (MapItemType)cfg.Type switch
        {
            MapItemType.DisplayItem => 0,
            MapItemType.DestructibleItem => ShowDestructible(cfg, pos),
            MapItemType.AirWall => AddAirWall(cfg, data, pos),
            MapItemType.SpecialFence => AddFence(cfg, pos),
            _ => AddItem(cfg, data, pos),
        };
    }

    public void RmvObstacles(uint uid)
    {
        // The id doesn't tell the kind, so each store is tried in turn. For an air wall this step
        // is the whole removal.
        RemoveCollider(uid);
        if (m_itemList.Find(item => item.Uid == uid) is { } item)
            DestroyItem(item);
        else
            m_destructibles.Find(destructible => destructible.Uid == uid)?.Hide();
    }

    /// <summary>Destroys an item, unless it is gone already.</summary>
    public void DestroyItem(LevelItemEntity entity)
    {
        // An item may have destroyed itself before its tile is unloaded, for example grass with
        // AutoDestroy. Leaving the list first also makes a repeated call during Destroy return
        // here.
        if (!m_itemList.Remove(entity))
            return;

        RemoveCollider(entity.Uid);
        entity.Destroy();
    }

    public void DestroyAll()
    {
        // DestroyItem shortens the list, which a foreach would not allow.
        while (m_itemList.Count > 0)
            DestroyItem(m_itemList[^1]);

        foreach (var destructible in m_destructibles)
            destructible.Hide();

        m_destructibles.Clear();
        m_fences.Clear();
    }

    /// <summary>
    /// Searches items with an entity only, so walls, fences and destructibles aren't found. Of
    /// several matches the one created first is returned.
    /// </summary>
    public LevelItemEntity? GetItemEntityByCfgId(uint cfgId) => m_itemList.Find(item => item.ItemID == cfgId);

    public void GetItemEntityByCfgId(uint cfgId, List<LevelItemEntity> list)
    {
        list.Clear();
        list.AddRange(m_itemList.FindAll(item => item.ItemID == cfgId));
    }

    public void OnActorDie(ActorEntity actor)
    {
        // An id of 0 marks a monster that belongs to no destructible, such as a fence.
        if (actor.CreateData.m_monsterParam is { m_destructibleId: not 0 } param)
            m_destructibles.Find(destructible => destructible.Uid == param.m_destructibleId)?.OnMonsterDie();
    }

    /// <summary>Creates a monster for a map item. On failure returns null and logs an error.</summary>
    internal static MonsterEntity? CreateMonster(BattleContext context, MonsterCreateParam param, ActorEntitySide side, in TSVector pos, uint itemId)
    {
        var data = ActorEntityCreateData.CreateMonsterCreateData(param, side);
        data.SetBornPos(pos, TSVector.forward);
        if (context.actorMgr.CreateActorEntity(data, isStartActor: false) is MonsterEntity monster)
            return monster;

        BLogger.EditorFatal("create monster of map item fail. 场景物件ID: {0},怪物ID: {1}", itemId, param.m_monsterID);
        return null;
    }

    private static TSVector ToGround(in TSVector2 pos) => new(pos.x, FP.Zero, pos.y);

    /// <summary>
    /// Coordinates are converted to integers, so placements that convert to the same pair share a
    /// key and count as one place.
    /// </summary>
    private static ulong GetPlaceKey(in TSVector2 pos) => LevelMapGrid2dMgr.Make64Key(pos.x.AsInt(), pos.y.AsInt());

    /// <summary>Whether actors can walk on the item, so that it needs no collider.</summary>
    private static bool IsWalkable(MapItemType type) => type is MapItemType.MapItemTrap or MapItemType.Wheel or MapItemType.TrapRealTime
        or MapItemType.Grass or MapItemType.Ice or MapItemType.TeleporterPos
        or MapItemType.MapItemBed or MapItemType.EscortPoint or MapItemType.DemonPoint;

    /// <summary>
    /// A type that is missing here and in IsWalkable becomes a plain obstacle with colliders. A new
    /// walkable type must be added to both.
    /// </summary>
    private LevelItemEntity CreateItem(MapItemType type) => type switch
    {
        MapItemType.MapItemTrap => new JianciTrapEntity(Context),
        MapItemType.Wheel => new WheelTrapEntity(Context),
        MapItemType.TrapRealTime => new TrapEntity(Context),
        MapItemType.Grass => new GrassEntity(Context),
        MapItemType.Ice => new IceEntity(Context),
        MapItemType.TeleporterPos => new TeleporterPos(Context),
        MapItemType.MapItemBed => new MapItemBedEntity(Context),
        MapItemType.EscortPoint => new EscortPointEntity(Context),
        MapItemType.DemonPoint => new DemonPointEntity(Context),
        _ => new LevelItemEntity(Context),
    };

    private uint AddItem(MapItemCfg cfg, ObstacleData data, in TSVector2 pos)
    {
        var type = (MapItemType)cfg.Type;
        var item = CreateItem(type);
        // Id, position and list entry are set before Init, because Init creates the visual and
        // starts the item's own logic, which may need them.
        item.Uid = ++m_uid;
        item.transform.SetInitPos(ToGround(pos), TSVector.forward);
        m_itemList.Add(item);
        item.Init(cfg, data);
        if (IsWalkable(type))
            return item.Uid;

        var size = new TSVector2(cfg.Width, cfg.Height);
        var layer = BattleLayer.ColliderSceneBoxLayer;
        // The obstacle is entered twice, in the level's grid and in the physics world. Both
        // handles are kept, since RemoveCollider must undo both.
        m_colliders.Add(item.Uid, (
            Context.levelMapGrid2dMgr.AddBoxCollider(pos, size, layer, tag: 0, actor: null),
            Context.world.AddBoxCollider(c_obstacleStr, pos, TSVector2.right, size, layer, BodyType.Dynamic, tag: 0)));
        return item.Uid;
    }

    /// <summary>
    /// Adds an invisible wall that blocks walking only. Its size is part of its placement on the map. If the first parameter of its
    /// row is 1, some actors can pass: see <see cref="ActorEntity.CanIgnoreSpecialBlock"/>.
    /// </summary>
    private uint AddAirWall(MapItemCfg cfg, ObstacleData data, in TSVector2 pos)
    {
        var layer = cfg.param[0].AsInt() == 1 ? BattleLayer.ColliderSpecialBlock : BattleLayer.ColliderSceneBoxLayer;
        var size = new TSVector2(data.m_Params[0], data.m_Params[1]);
        m_colliders.Add(++m_uid, (Context.levelMapGrid2dMgr.AddBoxCollider(pos, size, layer, tag: 0, actor: null), null));
        return m_uid;
    }

    /// <summary>Adds a fence of the players' side. It remains when its tile is unloaded; once destroyed, it is created again with the tile.</summary>
    private uint AddFence(MapItemCfg cfg, in TSVector2 pos)
    {
        var key = GetPlaceKey(pos);
        var param = new MonsterCreateParam { m_monsterID = (uint)cfg.param[0].AsInt() };
        // A place without an entry counts as died, so the same test covers the first creation and
        // the replacement of a destroyed fence. A living fence is left as it is.
        if (ActorEntityHelper.IsDied(m_fences.GetValueOrDefault(key))
            && CreateMonster(Context, param, ActorEntitySide.SideAtk, ToGround(pos), cfg.ItemID) is { } fence)
        {
            m_fences[key] = fence;
        }

        // No id is handed out, so unloading the tile can't remove the fence.
        return 0;
    }

    private uint ShowDestructible(MapItemCfg cfg, in TSVector2 pos)
    {
        var key = GetPlaceKey(pos);
        // A reloaded tile finds its earlier entry by place and gets the same id again. A new entry
        // would forget the respawn time and bring the monster back at once.
        DestructibleItem? destructible = m_destructibles.Find(destructible => destructible.PlaceKey == key);
        if (destructible is null)
            m_destructibles.Add(destructible = new DestructibleItem(logic, ++m_uid, key, cfg, ToGround(pos)));

        destructible.Show();
        return destructible.Uid;
    }

    private void RemoveCollider(uint uid)
    {
        // Walkable items have no entry, and RmvObstacles followed by DestroyItem comes here twice
        // for one id. Both cases end here.
        if (!m_colliders.Remove(uid, out var colliders))
            return;

        Context.levelMapGrid2dMgr.RmvCollider(colliders.Collider);
        Context.world.RemoveGameObject(colliders.Body);
    }
}
