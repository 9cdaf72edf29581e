namespace Q9Game;

/// <summary>Whether the player has come from an advertisement, as the login said.</summary>
public static class MiniGameAuthDefine
{
    public static bool IsFromAd { get; set; }
}
