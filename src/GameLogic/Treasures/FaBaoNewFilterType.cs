namespace Q9Game;

/// <summary>Filter of a list of treasures. Active and Passive have the numbers of these types in the tables.</summary>
public enum FaBaoNewFilterType
{
    All,
    Active,
    Passive,
}
