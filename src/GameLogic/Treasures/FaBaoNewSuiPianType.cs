namespace Q9Game;

/// <summary>Filter by colour for the fragments that are exchanged.</summary>
public enum FaBaoNewSuiPianType
{
    All,
    Purple,
    Gold,
    Red,
    Rainbow,
}
