namespace Q9Game;

/// <summary>Tells what the fight value of the stations is made of.</summary>
public sealed class MenKeBattleFightValueUI : UIWindow
{
}
