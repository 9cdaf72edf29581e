using Engine;

namespace Q9Game;

/// <summary>Connects an input field with the button that submits it.</summary>
public static class InputFieldExtensions
{
    /// <summary>Makes Enter click the button, if it can be clicked.</summary>
    public static void SubmitWith(this InputField field, Button send) => field.Submitted.Add(() =>
    {
        if (send is { Interactable: true, SceneObject.ActiveInHierarchy: true })
            send.Clicked.Raise();
    });

    /// <summary>Like <see cref="SubmitWith"/>, and gives the field the focus.</summary>
    public static void FocusAndSubmitWith(this InputField field, Button send)
    {
        field.SubmitWith(send);
        field.Activate();
    }
}
