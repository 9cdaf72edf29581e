namespace Q9Game;

/// <summary>Subjects of <see cref="EquipPropertyDetailUI"/>.</summary>
public enum EquipPropertyDetailUIType
{
    player = 0,
    wing = 1,
    tianfu = 2,
    horse = 3,
    starmap = 4,
}
