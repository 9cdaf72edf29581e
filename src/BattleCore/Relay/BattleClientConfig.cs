namespace BattleCore;

/// <summary>Timeouts and tolerances of the client of a relay room.</summary>
public sealed class BattleClientConfig
{
    /// <summary>Seconds between two ready requests until the relay accepts one.</summary>
    public float SendReadyIntervalTime = 0.2f;

    /// <summary>Maximum number of frames that the client may be behind when it is accepted. If it is further behind, it has to catch up first.</summary>
    public int EnterWaitReadyStatusFrameCount = 50;

    /// <summary>The client has caught up when it is fewer frames behind than this.</summary>
    public int RecoveryReadyStatusFrameCount = 20;

    /// <summary>Seconds without data after which a running client requests to be readied again.</summary>
    public float OfflineTimeout = 2;

    /// <summary>Seconds after which a client that waits to be readied again is considered offline.</summary>
    public float ReReadyTimeout = 2;

    /// <summary>Number of times that a join request is repeated after a timeout.</summary>
    public int ConnectRetryCount = 3;
}
