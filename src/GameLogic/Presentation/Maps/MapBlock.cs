using System.Numerics;
using BattleCore;
using Engine;
using MapConfig = ResDef.MapConfig;

namespace Q9Game;

/// <summary>A tile of a battle's map, with its decorations.</summary>
public sealed class MapBlock
{
    /// <summary>Sorting order above the ground, and below water and shadows.</summary>
    private const int c_decorationOrder = 5;
    private readonly SceneObject m_selfRoot;

    private MapBlock(MapConfig? cfg, LevelData? levelData, Transform root, Vector3 localPos)
    {
        m_selfRoot = new SceneObject($"{cfg?.MapID}", root);
        m_selfRoot.Transform.LocalPosition = localPos;
        if (cfg is null)
            return;

        var path = PickForPackage(cfg.BackgroundPaths);
        if (DResources.AllocGameObject(path, m_selfRoot.Transform) is null)
            DLogger.Fatal("invalid prefab path: {0}", path);

        foreach (var obstacle in levelData?.m_Obstacles ?? [])
            AddDecoration(obstacle);
    }

    public static MapBlock CreateMapItem(MapConfig? cfg, LevelData? levelData, Transform root, Vector3 localPos) => new(cfg, levelData, root, localPos);

    /// <summary>Chooses the path for the map style of this build, or the first one if the map lacks that style.</summary>
    public static string PickForPackage(string[] paths) =>
        paths.ElementAtOrDefault(BattleSys.GetPackageMapResIndex()) is { Length: > 0 } own ? own : paths[0];

    public void Destroy() => DResources.DestroyObject(m_selfRoot);

    /// <summary>Adds an object that is mere decoration. All others have views of their own.</summary>
    private void AddDecoration(ObstacleData obstacle)
    {
        if (MonsterCfgMgr.Instance.GetMapItemCfg(obstacle.m_Id) is not { Type: (byte)MapItemType.DisplayItem } cfg
            || DResources.AllocGameObject(cfg.ResPath[0], m_selfRoot.Transform) is not { } go)
        {
            return;
        }

        var place = BattleCoreUtil.TsToVec2(obstacle.m_Position);
        go.Transform.LocalPosition = new(place.X, 0, place.Y);
        if (go.GetInChildren<SpriteRenderer>(true) is { } sprite)
        {
            sprite.SortingLayer = SceneLayers.Scene;
            sprite.SortingOrder = c_decorationOrder;
        }
    }
}
