using Engine;

namespace Q9Game;

/// <summary>Fields that a window is opened for.</summary>
public static class WritingExtension
{
    /// <summary>Enter does what the button beside the field does.</summary>
    public static void SendBy(this InputField field, Button send) => field.Submitted.Add(() =>
    {
        if (send is { Interactable: true, SceneObject.ActiveInHierarchy: true }) send.Clicked.Raise();
    });

    /// <summary>The player can write at once.</summary>
    /// <inheritdoc cref="SendBy"/>
    public static void BeginBy(this InputField field, Button send)
    {
        field.SendBy(send);
        field.Activate();
    }
}
