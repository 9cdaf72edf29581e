namespace PracticeServer.Connections;

/// <summary>What goes wrong on purpose, to see how the game takes it.</summary>
public sealed class Trouble
{
    /// <summary>Drops the connection instead of answering this many requests.</summary>
    public int Drop;

    /// <summary>Seconds that every reply is late.</summary>
    public double Delay;

    /// <summary>Sends so many bytes at a time; 0 sends all at once.</summary>
    public int Split;

    /// <summary>Sends every reply twice.</summary>
    public bool Repeat;

    /// <summary>Takes requests and answers none.</summary>
    public bool Silence;
}
