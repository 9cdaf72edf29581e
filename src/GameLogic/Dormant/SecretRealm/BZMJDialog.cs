namespace Q9Game;

/// <summary>Base class of the secret realm's small windows, which are still empty.</summary>
public abstract class BZMJDialog : UIWindow
{
}
