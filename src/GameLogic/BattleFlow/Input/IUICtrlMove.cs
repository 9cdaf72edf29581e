using System.Diagnostics.CodeAnalysis;

namespace Q9Game;

/// <summary>A control on the screen that moves the hero, such as a joystick.</summary>
public interface IUICtrlMove
{
    /// <param name="dir">Direction on the screen: x to the right, y up.</param>
    /// <returns>False while the control isn't used.</returns>
    bool TryGetMoveDir([NotNullWhen(true)] out ZorVector2? dir);
}
