namespace Engine;

/// <summary>
/// Judges whether a click is meant. What comes by itself takes none until the player can have seen it, or read it if it pays. Quick clicks at one place mean
/// only what the first one did, and pay once.
/// </summary>
internal static class HastyClicks
{
    /// <summary>Seconds from press to press that a slow double click takes.</summary>
    public const float DoubleClick = 0.46f;

    /// <summary>Seconds in which nobody has read what a button costs, or noticed what comes while he steers.</summary>
    public const float ReadingTime = 0.8f;

    /// <summary>The last press of a button that pays, by whichever finger, and what it said.</summary>
    private static (SceneObject? Button, string Words, float Time) s_paid;

    public static void Reset()
    {
        Arrival.Reset();
        s_paid = default;
    }

    /// <summary>Whether the player can have seen, or read, what he clicks.</summary>
    /// <param name="hasMoved">Whether his hand comes from elsewhere.</param>
    public static bool TakesClick(SceneObject control, float press, bool hasMoved = true)
    {
        var pays = Pays(control);
        if (pays && ReferenceEquals(control, s_paid.Button) && press - s_paid.Time < (ReadWords(control) == s_paid.Words ? DoubleClick : ReadingTime))
            return false;

        for (var at = control.Transform; at is not null; at = at.Parent)
        {
            // Of what doesn't pay only the window counts: its rows may come and go at any time.
            if ((pays || at.SceneObject.Get<Canvas>() is not null) && !at.SceneObject.Arrival.WasSeen(press, pays, hasMoved))
                return false;
        }

        return true;
    }

    /// <summary>Judges a click.</summary>
    /// <param name="last">What heard the last one at this place.</param>
    /// <param name="isQuick">Whether it may be the rest of a double click.</param>
    /// <param name="isTappingOn">Whether the hand hasn't paused before it.</param>
    public static bool Hear(SceneObject control, float press, SceneObject? last, bool isQuick, bool isTappingOn)
    {
        var pays = Pays(control);
        var isRest = pays ? isTappingOn : isQuick && !ReferenceEquals(control, last);
        var isHeard = !isRest && TakesClick(control, press, hasMoved: last is null);
        if (pays)
            s_paid = (control, ReadWords(control), press);

        return isHeard;
    }

    private static bool Pays(SceneObject control) => control.Get<Button>()?.IsSingle?.Invoke() == true;

    private static string ReadWords(SceneObject control) => string.Concat(control.GetAllInChildren<Label>().Select(static label => label.Text));
}
