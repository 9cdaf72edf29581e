namespace PracticeServer;

/// <summary>Network faults that the server simulates, to test how the client handles them.</summary>
/// <param name="clock">The server's clock, by which replies are delayed.</param>
public sealed class SimulatedFaults(TimeProvider clock)
{
    /// <summary>Number of requests that are answered by closing the connection.</summary>
    public int Drop { get; set; }

    /// <summary>Delay of each reply in seconds.</summary>
    public double Delay { get; set; }

    /// <summary>Maximum number of bytes sent at a time; 0 for no limit.</summary>
    public int Split { get; set; }

    /// <summary>Whether each reply is sent twice.</summary>
    public bool Repeat { get; set; }

    /// <summary>Whether requests are left unanswered.</summary>
    public bool Silence { get; set; }

    /// <summary>Share of the relay's datagrams that are lost, in both directions; 1 for a broken connection.</summary>
    public double RelayLoss { get; set; }

    /// <summary>Waits for the delay of one reply.</summary>
    public Task WaitForDelay() => Task.Delay(TimeSpan.FromSeconds(Delay), clock);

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
