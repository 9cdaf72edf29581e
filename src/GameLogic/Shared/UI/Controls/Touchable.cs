using Engine;

namespace Q9Game;

/// <summary>Makes any object clickable, without the look of a button and with a soft click sound.</summary>
public static class Touchable
{
    /// <summary>A value of <see cref="UIButtonSound.clickSound"/>.</summary>
    private const int c_softTapSound = 1;

    public static Button MakeButton(SceneObject touched)
    {
        var button = touched.GetOrAdd<Button>();
        button.Transition = Transition.None;
        AddClickSound(touched);
        return button;
    }

    /// <summary>Adds a soft click sound, unless the object has a sound already.</summary>
    public static void AddClickSound(SceneObject touched)
    {
        if (touched.Get<UIButtonSound>() is null)
            touched.Add<UIButtonSound>().clickSound = c_softTapSound;
    }
}
