namespace ResDef;

[Record]
public partial class FriendConfig
{
    public ushort RecommendPlayerCnt; // number of recommended players
    public uint DailyTiLiMaxCnt; // maximum number of gifts taken per day
    public uint SendTiLiVal; // stamina in a gift
    public uint DailyTiLiCntLimit; // maximum number of gifts sent per day
    public uint SendOnePlayerTiLiLimit; // maximum number of gifts sent to one friend per day
    public uint FriendCntLimit; // maximum number of friends
    public uint BlackCntLimit; // maximum number of blocked players
    public uint WxShareBootyID, WxShareCntLimit; // nothing reads them
    [Text(128)] public string IOSVestBag; // nothing reads it
}
