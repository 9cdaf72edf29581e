using Engine;

namespace Q9Game;

/// <summary>Plays a sound at each click, before the other click handlers run.</summary>
public sealed class UIButtonSound : Component, IPointerClick, IPointerFirst
{
    private static Action<int>? s_playSoundAction;

    /// <summary>The kind of sound: 1 soft tap, 2 button, 3 back button, 4 first purchase. The audio system has a sound for each.</summary>
    public int clickSound { get; set; } = 2;

    /// <summary>Adds a handler that plays the sounds; one that was added before isn't added again.</summary>
    public static void AddPlaySoundAction(Action<int> action) => s_playSoundAction = s_playSoundAction - action + action;

    void IPointerClick.OnPointerClick(PointerEvent e) => s_playSoundAction?.Invoke(clickSound);
}
