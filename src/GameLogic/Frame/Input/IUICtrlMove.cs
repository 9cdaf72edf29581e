using System.Diagnostics.CodeAnalysis;

namespace Q9Game;

/// <summary>A control on the screen that moves the hero, such as a stick.</summary>
public interface IUICtrlMove
{
    /// <param name="dir">On the screen: x to the right, y up.</param>
    /// <returns>False while the player doesn't use it.</returns>
    bool TryGetMoveDir([NotNullWhen(true)] out ZorVector2? dir);
}
