namespace Q9Game;

/// <summary>Whose attributes the detail window lists.</summary>
public enum EquipPropertyDetailUIType
{
    player = 0,
    wing = 1,
    tianfu = 2,
    horse = 3,
    starmap = 4,
}
