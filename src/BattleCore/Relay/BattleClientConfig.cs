namespace BattleCore;

public sealed class BattleClientConfig
{
    /// <summary>Seconds between two ready requests while the relay hasn't accepted one.</summary>
    public float SendReadyIntervalTime = 0.2f;

    /// <summary>A relay that is further ahead than this at the acceptance makes the client catch up first.</summary>
    public int EnterWaitReadyStatusFrameCount = 50;

    /// <summary>The client has caught up once the relay is fewer frames ahead than this.</summary>
    public int RecoveryReadyStatusFrameCount = 20;

    /// <summary>Seconds of silence after which a running client asks to be readied again.</summary>
    public float OfflineTimeout = 2;

    /// <summary>Seconds after which a client that waits to be readied again counts as offline.</summary>
    public float ReReadyTimeout = 2;

    /// <summary>Join requests that are sent again after a time-out.</summary>
    public int ConnectRetryCount = 3;
}
