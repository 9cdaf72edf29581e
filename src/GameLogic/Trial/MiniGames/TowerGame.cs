using ResDef;

namespace Q9Game;

/// <summary>A floor with what is left on it. The monster must be beaten before the booty can be taken.</summary>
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
    /// <summary>Most empty floors, including the roof, in the hero's tower. Further ones that he captures are dropped.</summary>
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

    /// <summary>Floors of the hero's tower, the highest first.</summary>
    public List<TowerLayer> Own { get; }

    /// <summary>Floors of the enemies' tower, the highest first.</summary>
    public List<TowerLayer> Enemy { get; }

    public TowerLayer? HeroFloor { get; private set; }

    public long Power { get; private set; }

    public bool IsLost { get; private set; }

    public bool IsWon => Enemy.TrueForAll(static floor => floor.IsTop || floor.IsCleared) && !Own.Exists(static floor => floor.HasMonster);

    public bool CanEnter(TowerLayer floor) => !IsLost && !IsWon && !floor.IsTop && floor != HeroFloor;

    /// <summary>Moves the hero to a floor. The cleared floor that he leaves is removed from its tower; an enemy's one can join his own.</summary>
    public void Enter(TowerLayer floor)
    {
        if (HeroFloor is { IsCleared: true } left && !Own.Remove(left)) Capture(left);
        HeroFloor = floor;
    }

    /// <summary>Lets the hero fight the monster on his floor, or take its booty.</summary>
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
