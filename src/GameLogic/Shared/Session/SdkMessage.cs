namespace Q9Game;

/// <summary>Ids of the messages that the game sends to the channel's SDK.</summary>
public static class SdkMessage
{
    public const int WorldId = 1, WorldName = 2, RoleId = 3, RoleName = 4, Level = 5, Diamond = 8, FightVal = 10;

    /// <summary>Creation time of the role that has logged in; <see cref="NewRoleCreateTime"/> is sent for one that was just created.</summary>
    public const int RoleCreateTime = 12, NewRoleCreateTime = 15;

    public const int RoleCreated = 11, SwitchAccount = 13;
    public const int PayAddress = 17, ChargeSuccess = 18, Authenticated = 20, AuthFailed = 23, GuideFinished = 24, HeroPassBought = 26;
    public const int FirstChargeTaken = 27, SecondDaySigned = 28, GameStarted = 31;

    /// <summary>Answers to <see cref="SDKCallback.UpgradeAction"/> and <see cref="SDKCallback.UpgradeSucAction"/>.</summary>
    public const int Upgrade = 22, Upgraded = 33;

    /// <summary>The download of the server list has begun, and has ended.</summary>
    public const int ServerListRequested = 34, ServerListLoaded = 35;

    public const int LoggedOut = 36, CustomData = 1000;

    /// <summary>Opens the channel's menu, for logging out of the account or, while a role is logged in, for customer service.</summary>
    public const int ChannelMenu = 29;
}
