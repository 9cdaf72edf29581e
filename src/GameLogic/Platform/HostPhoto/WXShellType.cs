namespace Q9Game;

/// <summary>The subject of a link that the player shares. Each has texts and pictures of its own.</summary>
public enum WXShellType
{
    None = 0,
    TYPE_ACTIVITYSHELL = 1,
    TYPE_FASHION = 2,
    TYPE_WEAPON = 3,
    TYPE_WING = 4,
    TYPE_HORSE = 5,
    TYPE_ACHIEVE = 6,
    TYPE_TEAM = 7,
    TYPE_GROUP_BUY = 8,
}
