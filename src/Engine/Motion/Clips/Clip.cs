namespace Engine;

/// <summary>A movement of bones or nodes, as curves.</summary>
internal sealed class Clip(string name)
{
    public string Name { get; } = name;

    /// <summary>In seconds.</summary>
    public float Length { get; set; }

    /// <summary>Starts over by itself unless the player of the clip says otherwise.</summary>
    public bool Loops { get; set; }

    public List<(int Channel, Curve Curve)> Tracks { get; } = [];

    /// <summary>Numbers that are called out at their times.</summary>
    public List<(float Time, int Id)> Events { get; } = [];

    public void Sample(float time, Span<float> pose)
    {
        foreach (var (channel, curve) in Tracks)
        {
            pose[channel] = curve.At(time);
        }
    }
}

/// <summary>A component beside the one that plays clips, to hear what they call out.</summary>
public interface IAnimEventHandler
{
    void OnAnimEventHandle(int eventId);
}
