using Engine;

namespace Q9Game;

/// <summary>Makes touchable what its template doesn't call a button: without a look of its own, and heard as a soft tap.</summary>
public static class Touchable
{
    private const int c_softTap = 1;

    public static Button MakeButton(SceneObject touched)
    {
        var button = touched.GetOrAdd<Button>();
        button.Transition = Transition.None;
        MakeHeard(touched);
        return button;
    }

    /// <summary>A sound that the template gives stays.</summary>
    public static void MakeHeard(SceneObject touched)
    {
        if (touched.Get<UIButtonSound>() is null) touched.Add<UIButtonSound>().clickSound = c_softTap;
    }
}
