using ResDef;

namespace Q9Game;

/// <summary>A floor, and what still is on it. Booty lies behind the monster.</summary>
public sealed class TowerLayer(TowerLayerConfig row)
{
    public TowerLayerConfig Row => row;

    public bool IsTop => row.IsTop == 1;

    public bool HasMonster { get; set; } = row.IsTop != 1 && row.MonsterID != 0;

    public bool HasBooty { get; set; } = row.IsTop != 1 && row.BootyEquipID != 0;

    public bool IsCleared { get; set; }
}

/// <summary>The rules of the tower game: who is at least as strong as a monster beats it, and gains its power.</summary>
public sealed class TowerGame
{
    /// <summary>With so many empty floors, roof included, the hero's tower takes no further empty one.</summary>
    private const int c_mostEmpty = 2;

    public TowerGame(TowerLevelConfig level, IEnumerable<TowerLayerConfig> rows)
    {
        var floors = rows.OrderByDescending(static row => row.layer).Select(static row => new TowerLayer(row)).ToLookup(
            floor => floor.Row.TowerID == level.PlayerInitTowerID);
        Level = level;
        Power = level.PlayerInitFight;
        Own = [.. floors[true]];
        Enemy = [.. floors[false]];
        HeroFloor = Own.Find(floor => floor.Row.layer == level.PlayerInitTowerLayer);
    }

    public TowerLevelConfig Level { get; }

    /// <summary>The highest first.</summary>
    public List<TowerLayer> Own { get; }

    /// <inheritdoc cref="Own"/>
    public List<TowerLayer> Enemy { get; }

    public TowerLayer? HeroFloor { get; private set; }

    public long Power { get; private set; }

    public bool IsLost { get; private set; }

    public bool IsWon => Enemy.TrueForAll(static floor => floor.IsTop || floor.IsCleared) && !Own.Exists(static floor => floor.HasMonster);

    public bool CanEnter(TowerLayer floor) => !IsLost && !IsWon && !floor.IsTop && floor != HeroFloor;

    /// <summary>The floor that he leaves cleared goes from its tower.</summary>
    public void Enter(TowerLayer floor)
    {
        if (HeroFloor is { IsCleared: true } left && !Own.Remove(left)) Capture(left);
        HeroFloor = floor;
    }

    /// <summary>He fights what is on his floor, or takes it.</summary>
    public void Resolve()
    {
        if (HeroFloor is not { IsCleared: false, Row: var row } floor) return;
        IsLost = floor.HasMonster && Power < row.MonsterFight;
        if (IsLost) return;
        if (floor.HasMonster) (Power, floor.HasMonster) = (Power + row.MonsterFight, false);
        else if (floor.HasBooty) (Power, floor.HasBooty) = (row.BootyFightType == 1 ? Power * row.BootyFight : Power + row.BootyFight, false);
        floor.IsCleared = true;
    }

    private void Capture(TowerLayer floor)
    {
        Enemy.Remove(floor);
        floor.IsCleared = false;
        if (floor.HasBooty || Own.Count(static own => !own.HasMonster && !own.HasBooty) < c_mostEmpty) Own.Add(floor);
    }
}
