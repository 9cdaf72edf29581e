namespace Q9Game;

/// <summary>Which treasures a list shows. The kinds have the numbers that the tables give them.</summary>
public enum FaBaoNewFilterType
{
    All,
    Active,
    Passive,
}
