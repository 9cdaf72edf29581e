namespace Q9Game;

/// <summary>A small window of the secret realm. Nothing fills it.</summary>
public abstract class BZMJDialog : UIWindow
{
}
