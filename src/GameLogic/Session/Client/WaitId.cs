namespace Q9Game;

/// <summary>What the game may wait for besides the replies to requests, which are known by their numbers.</summary>
public static class WaitId
{
    /// <summary>Ends any wait.</summary>
    public const uint Any = 0;

    public const uint ServerDirectory = 1000000;

    /// <summary>The connection to the game server, and the account's authentication before it.</summary>
    public const uint Connect = 1000002;

    /// <summary>A photo on its way to the image server.</summary>
    public const uint Photo = 1000008;

    /// <summary>A video that is watched for a reward.</summary>
    public const uint Ad = 1000009;

    /// <summary>Connecting to a battle of several players. The only wait that isn't ended after ten seconds.</summary>
    public const uint RelayBattle = 1000007;
}
