namespace ResDef;

[Record]
public partial class FriendConfig
{
    public ushort RecommendPlayerCnt; // so many are proposed at once
    public uint DailyTiLiMaxCnt; // gifts taken a day
    public uint SendTiLiVal; // stamina in a gift
    public uint DailyTiLiCntLimit; // gifts sent a day
    public uint SendOnePlayerTiLiLimit; // gifts sent to one friend
    public uint FriendCntLimit; // the most friends
    public uint BlackCntLimit; // the most that can be blocked
    public uint WxShareBootyID, WxShareCntLimit;
    [Text(128)] public string IOSVestBag;
}
