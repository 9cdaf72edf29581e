namespace Q9Game;

/// <summary>The colour of the spare fragments that are chosen for an exchange.</summary>
public enum FaBaoNewSuiPianType
{
    All,
    Purple,
    Gold,
    Red,
    Rainbow,
}
