namespace Q9Game;

/// <summary>Ids of the messages that the game sends to the channel's SDK.</summary>
public static class SdkMessage
{
    public const int WorldId = 1, WorldName = 2, RoleId = 3, RoleName = 4, Level = 5, Diamond = 8, FightVal = 10;
    public const int RoleMade = 11, RoleTime = 12, SwitchAccount = 13, RoleMadeTime = 15;
    public const int PayAddress = 17, ChargeSuccess = 18, Authenticated = 20, Upgrade = 22, AuthFailed = 23, GuideFinished = 24, HeroPassBought = 26;
    public const int FirstChargeTaken = 27, SecondDaySigned = 28, Started = 31, Upgraded = 33;
    public const int ListStarted = 34, ListLoaded = 35, LoggedOut = 36, CustomData = 1000;

    /// <summary>Opens the channel's menu, for logging out of the account or, while a role is logged in, for customer service.</summary>
    public const int ChannelMenu = 29;
}
