using Engine;

namespace Q9Game;

/// <summary>Plays a sound at each click, before the click does anything.</summary>
public sealed class UIButtonSound : Component, IPointerClick, IPointerFirst
{
    private static Action<int>? s_playSoundAction;

    /// <summary>1 a soft tap, 2 a button, 3 a way back, 4 the first purchase; the audio system knows what each sounds like.</summary>
    public int clickSound { get; set; } = 2;

    public static void AddPlaySoundAction(Action<int> action) => s_playSoundAction += action;

    void IPointerClick.OnPointerClick(PointerEvent e) => s_playSoundAction?.Invoke(clickSound);
}
