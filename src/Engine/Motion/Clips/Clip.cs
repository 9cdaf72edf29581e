namespace Engine;

/// <summary>An animation of bones or nodes, as curves.</summary>
internal sealed class Clip(string name)
{
    public string Name { get; } = name;

    /// <summary>Length in seconds.</summary>
    public float Length { get; set; }

    /// <summary>Loops unless the player of the clip says otherwise.</summary>
    public bool Loops { get; set; }

    public List<(int Channel, Curve Curve)> Tracks { get; } = [];

    /// <summary>Animation events: the time of each and the id that is passed to the handlers.</summary>
    public List<(float Time, int Id)> Events { get; } = [];

    /// <summary>Writes the values at a time into the pose. Channels that the clip doesn't animate keep theirs.</summary>
    public void Sample(float time, Span<float> pose)
    {
        foreach (var (channel, curve) in Tracks)
            pose[channel] = curve.At(time);
    }
}

/// <summary>Receives the animation events of clips that play on the same object.</summary>
public interface IAnimEventHandler
{
    void OnAnimEventHandle(int eventId);
}
