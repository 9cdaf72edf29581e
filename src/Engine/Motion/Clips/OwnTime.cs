namespace Engine;

/// <summary>
/// The time of something animated. Windows over a paused battle move theirs by hand in every frame; the engine then adds
/// nothing of its own.
/// </summary>
internal struct OwnTime
{
    private bool m_wasMoved;

    public void MoveByHand() => m_wasMoved = true;

    /// <summary>What the engine adds in this frame.</summary>
    public float Next(bool isUnscaled = false)
    {
        var seconds = m_wasMoved ? 0 : isUnscaled ? Clock.UnscaledDeltaTime : Clock.DeltaTime;
        m_wasMoved = false;
        return seconds;
    }
}
