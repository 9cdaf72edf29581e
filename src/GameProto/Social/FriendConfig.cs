namespace ResDef;

[Record]
public partial class FriendConfig
{
    public ushort RecommendPlayerCnt;
    public uint DailyTiLiMaxCnt; // gifts taken a day
    public uint SendTiLiVal; // stamina in a gift
    public uint DailyTiLiCntLimit; // gifts sent a day
    public uint SendOnePlayerTiLiLimit; // gifts sent to one friend
    public uint FriendCntLimit, BlackCntLimit, WxShareBootyID, WxShareCntLimit;
    [Text(128)] public string IOSVestBag;
}
