namespace PracticeServer;

/// <summary>Network faults that the server simulates, to test how the client handles them.</summary>
public sealed class SimulatedFaults
{
    /// <summary>Ends the connection instead of answering, so many times.</summary>
    public int Drop { get; set; }

    /// <summary>Seconds that every reply is late.</summary>
    public double Delay { get; set; }

    /// <summary>Sends so many bytes at a time; 0 sends all at once.</summary>
    public int Split { get; set; }

    /// <summary>Sends every reply twice.</summary>
    public bool Repeat { get; set; }

    /// <summary>Takes requests and answers none.</summary>
    public bool Silence { get; set; }

    /// <summary>The share of datagrams that get lost on their way to the relay and back; 1 is a broken line.</summary>
    public double RelayLoss { get; set; }

    public void Clear()
    {
        Drop = 0;
        Delay = 0;
        Split = 0;
        Repeat = false;
        Silence = false;
        RelayLoss = 0;
    }
}
