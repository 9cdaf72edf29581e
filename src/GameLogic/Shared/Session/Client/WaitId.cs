namespace Q9Game;

/// <summary>Ids for the waiting screen of waits that aren't for a reply. Those for a reply use its sequence number.</summary>
public static class WaitId
{
    /// <summary>Ends the current wait, whatever it is for.</summary>
    public const uint Any = 0;

    public const uint ServerDirectory = 1000000;

    /// <summary>The connection to the game server, and the account's authentication before it.</summary>
    public const uint Connect = 1000002;

    /// <summary>Uploading a photo.</summary>
    public const uint Photo = 1000008;

    /// <summary>Watching a video for a reward.</summary>
    public const uint Ad = 1000009;

    /// <summary>Connecting to a battle of several players. The only wait that isn't ended after ten seconds.</summary>
    public const uint RelayBattle = 1000007;
}
