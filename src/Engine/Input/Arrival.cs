namespace Engine;

/// <summary>A frame in which something came into view.</summary>
internal sealed class Arrival
{
    /// <summary>Seconds in which nobody answers what he sees.</summary>
    public const float SightTime = 0.2f;

    private static readonly Arrival s_beforeAnyPress = new() { m_seenAt = float.NegativeInfinity };
    private static Arrival? s_now;

    /// <summary>Times of the last click and of the last steering; infinity while the hand steers.</summary>
    private static float s_clicked = float.NegativeInfinity, s_steered = float.NegativeInfinity;

    /// <summary>Seconds until a click can be meant for what came: none if the player has just clicked, and so knows it.</summary>
    private readonly float m_sightTime = (Clock.UnscaledTime - Math.Max(s_clicked, s_steered)) switch
    {
        >= HastyClicks.ReadingTime => SightTime,
        _ => s_steered > s_clicked ? HastyClicks.ReadingTime : 0,
    };

    /// <summary>Time since which it can be seen: the end of the frame, which may be a long one.</summary>
    private float m_seenAt = float.PositiveInfinity;

    /// <summary>That of the current frame. Before the first press no hand can be hasty.</summary>
    public static Arrival Now => Math.Max(s_clicked, s_steered) == float.NegativeInfinity ? s_beforeAnyPress : s_now ??= new();

    public static void EndFrame()
    {
        s_now?.m_seenAt = Clock.UnscaledTime;
        s_now = null;
    }

    public static void Reset() => (s_now, s_clicked, s_steered) = (null, float.NegativeInfinity, float.NegativeInfinity);

    public static void Click() => s_clicked = Clock.UnscaledTime;

    public static void BeginSteering() => s_steered = float.PositiveInfinity;

    public static void EndSteering() => s_steered = Clock.UnscaledTime;

    /// <summary>Whether a press was made for what came then.</summary>
    /// <param name="pays">Whether seeing it isn't enough, unless the hand has moved there.</param>
    /// <param name="hasMoved">Whether it has done so since the last click.</param>
    public bool WasSeen(float press, bool pays, bool hasMoved) =>
        (m_sightTime == 0 && (hasMoved || !pays)) || press - m_seenAt >= (pays ? HastyClicks.ReadingTime : m_sightTime);
}
