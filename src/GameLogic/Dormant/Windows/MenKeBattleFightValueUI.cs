namespace Q9Game;

/// <summary>Explains how the power of the retainers in the battle stations is calculated.</summary>
public sealed class MenKeBattleFightValueUI : UIWindow
{
}
