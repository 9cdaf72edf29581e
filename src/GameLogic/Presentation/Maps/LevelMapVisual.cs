/*
 * Keeps one MapBlock for each tile in the hero's view, stored by the tile's key. A view change
 * event runs CheckMap, which first destroys tiles that left the view and then creates the new
 * ones.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Creates the map tiles around the player's hero, and destroys those that are out of view.</summary>
public sealed class LevelMapVisual : IEntityVisual
{
    private readonly LevelMapCtrl m_entity;
    private readonly Transform m_tfRoot = new SceneObject("Level", BattleSys.Instance.TransSceneRoot).Transform;
    private readonly Dictionary<ulong, MapBlock> m_mapItems = [];

    public LevelMapVisual(LevelMapCtrl entity) => m_entity = entity;

    public void OnEntityEvent(EntityVisualEvent eventId)
    {
        if (eventId == EntityVisualEvent.LEVEL_MAP_CTRL_VIEW_CHANGE)
            CheckMap();
    }

    public void Destroy()
    {
        foreach (var block in m_mapItems.Values)
            block.Destroy();

        m_mapItems.Clear();
        DResources.DestroyObject(m_tfRoot.SceneObject);
    }

    private void CheckMap()
    {
        if (!BattleSys.Instance.IsInBattle() || BattleSys.Instance.GetMainPlayerEntity() is not { } hero)
            return;

        var tiles = m_entity.GetViewMapDatas(hero.ActorID);
        // With tiles A, B and C shown and B, C and D in view, A is destroyed here and D is created
        // below. ToArray settles the list of keys before the loop removes entries.
        foreach (var key in m_mapItems.Keys.Except(tiles.Select(static tile => tile.Key)).ToArray())
        {
            m_mapItems[key].Destroy();
            m_mapItems.Remove(key);
        }

        foreach (var tile in tiles)
        {
            if (m_mapItems.ContainsKey(tile.Key))
                continue;

            var place = BattleCoreUtil.TsToVec2(tile.Pos);
            // A map without a config still yields a block, an empty one, and its key keeps it from
            // being created again.
            m_mapItems[tile.Key] = MapBlock.CreateMapItem(
                LevelCfgMgr.Instance.GetMapCfg((uint)tile.MapId), tile.LevelData, m_tfRoot, new(place.X, 0, place.Y));
        }
    }
}
