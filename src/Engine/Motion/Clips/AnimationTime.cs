namespace Engine;

/// <summary>Time step of an animated component. In a frame in which code has advanced it, as windows over a paused battle do, the engine adds none.</summary>
internal struct AnimationTime
{
    private bool m_wasAdvanced;

    public void MarkAdvanced() => m_wasAdvanced = true;

    /// <summary>The seconds that the engine adds in this frame.</summary>
    public float Next(bool isUnscaled = false)
    {
        var seconds = m_wasAdvanced ? 0 : isUnscaled ? Clock.UnscaledDeltaTime : Clock.DeltaTime;
        m_wasAdvanced = false;
        return seconds;
    }
}
