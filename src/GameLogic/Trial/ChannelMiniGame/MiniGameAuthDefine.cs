namespace Q9Game;

/// <summary>What signing in has told about how the player came.</summary>
public static class MiniGameAuthDefine
{
    public static bool IsFromAd { get; set; }
}
