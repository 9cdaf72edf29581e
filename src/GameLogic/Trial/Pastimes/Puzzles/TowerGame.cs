using ResDef;

namespace Q9Game;

/// <summary>A floor with what is left on it. The monster must be beaten before the booty can be taken.</summary>
public sealed class TowerLayer(TowerLayerConfig row)
{
    public TowerLayerConfig Row => row;

    public bool IsTop => row.IsTop == 1;

    public bool HasMonster { get; set; } = row.IsTop != 1 && row.MonsterID != 0;

    public bool HasBooty { get; set; } = row.IsTop != 1 && row.BootyEquipID != 0;

    /// <summary>Whether the hero has beaten its monster or taken its booty, and is still there. Once he leaves it, the floor is removed or captured.</summary>
    public bool IsCleared { get; set; }
}

/// <summary>The rules of the tower game: a hero who is at least as strong as a monster beats it, and gains its power.</summary>
public sealed class TowerGame
{
    /// <summary>Most empty floors, including the roof, in the hero's tower. Further ones that he captures are dropped.</summary>
    private const int c_maxEmpty = 2;

    public TowerGame(TowerLevelConfig level, IEnumerable<TowerLayerConfig> rows)
    {
        var floors = rows.OrderByDescending(static row => row.layer).Select(static row => new TowerLayer(row)).ToLookup(
            floor => floor.Row.TowerID == level.PlayerInitTowerID);
        Level = level;
        Power = level.PlayerInitFight;
        OwnFloors = [.. floors[true]];
        EnemyFloors = [.. floors[false]];
        HeroFloor = OwnFloors.Find(floor => floor.Row.layer == level.PlayerInitTowerLayer);
    }

    public TowerLevelConfig Level { get; }

    /// <summary>Floors of the hero's tower, the highest first.</summary>
    public List<TowerLayer> OwnFloors { get; }

    /// <summary>Floors of the enemies' tower, the highest first.</summary>
    public List<TowerLayer> EnemyFloors { get; }

    public TowerLayer? HeroFloor { get; private set; }

    public long Power { get; private set; }

    public bool IsLost { get; private set; }

    public bool IsWon => EnemyFloors.TrueForAll(static floor => floor.IsTop || floor.IsCleared) && !OwnFloors.Exists(static floor => floor.HasMonster);

    public bool CanEnter(TowerLayer floor) => !IsLost && !IsWon && !floor.IsTop && floor != HeroFloor;

    /// <summary>Moves the hero to a floor. The cleared floor that he leaves is removed from its tower; an enemy's one can join his own.</summary>
    public void EnterFloor(TowerLayer floor)
    {
        if (HeroFloor is { IsCleared: true } left && !OwnFloors.Remove(left))
            CaptureFloor(left);

        HeroFloor = floor;
    }

    /// <summary>Lets the hero fight the monster on his floor, or take its booty.</summary>
    public void ResolveFloor()
    {
        if (HeroFloor is not { IsCleared: false, Row: var row } floor)
            return;

        IsLost = floor.HasMonster && Power < row.MonsterFight;
        if (IsLost)
            return;

        if (floor.HasMonster)
        {
            Power += row.MonsterFight;
            floor.HasMonster = false;
        }
        else if (floor.HasBooty)
        {
            Power = row.BootyFightType == 1 ? Power * row.BootyFight : Power + row.BootyFight;
            floor.HasBooty = false;
        }

        floor.IsCleared = true;
    }

    private void CaptureFloor(TowerLayer floor)
    {
        EnemyFloors.Remove(floor);
        floor.IsCleared = false;
        if (floor.HasBooty || OwnFloors.Count(static own => !own.HasMonster && !own.HasBooty) < c_maxEmpty)
            OwnFloors.Add(floor);
    }
}
