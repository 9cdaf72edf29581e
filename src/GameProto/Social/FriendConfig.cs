namespace ResDef;

[Record]
public partial class FriendConfig
{
    public ushort RecommendPlayerCnt; // number of recommended players
    public uint DailyTiLiMaxCnt; // gifts taken a day
    public uint SendTiLiVal; // stamina in a gift
    public uint DailyTiLiCntLimit; // gifts sent a day
    public uint SendOnePlayerTiLiLimit; // gifts sent to one friend
    public uint FriendCntLimit; // maximum number of friends
    public uint BlackCntLimit; // maximum number of blocked players
    public uint WxShareBootyID, WxShareCntLimit;
    [Text(128)] public string IOSVestBag;
}
