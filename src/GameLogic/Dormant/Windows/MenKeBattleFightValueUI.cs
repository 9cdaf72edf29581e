namespace Q9Game;

/// <summary>Explains how the power of the retainers' stations is calculated.</summary>
public sealed class MenKeBattleFightValueUI : UIWindow
{
}
