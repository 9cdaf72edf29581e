/*
 * Carries two charge gifts, each with a configuration, the player's state, a claim request that
 * names nothing and its response. The second gift has an amount to reach, so its state reports
 * ChargeRmb where the first has the time of the last charge.
 */
namespace net;

[Message(10040)]
public partial class CSNotifyFirstChargeActCfg
{
    public CSBootyAwardList BootyList;
    public uint ShowItemID;
    [Text(256)] public string Title, MinTitle;
    [Text(1024)] public string ShowText;
}

[Message(10043)]
public partial class CSNotifyFirstChargeActData
{
    /// <summary>
    /// Read with LastChargeTime: 0 here and a nonzero time there mean that the player has charged
    /// but not claimed.
    /// </summary>
    public uint AwardTime; // server seconds, 0: not claimed
    public uint LastChargeTime; // server seconds, 0: never
}

[Message(10041)]
public partial class CSFirstChargeGiftAwardReq { public byte Reserved; }

[Message(10042)]
public partial class CSFirstChargeGiftAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10127)]
public partial class CSNotifySecondChargeActCfg
{
    public CSBootyAwardList BootyList;
    public uint ShowItemID;
    [Text(256)] public string Title, TitleNum, MinTitle;
    [Text(1024)] public string ShowText;
    /// <summary>
    /// Target for ChargeRmb: 30 here and 12 there leave 18. Both are unsigned, so compare them
    /// before subtracting.
    /// </summary>
    public uint RequiredRmb;
    [Text(256)] public string Background, ChargeLevelTitle, TitleBgImg;
    public uint TitleEffectID; // common UI effect; 0: none
}

[Message(10130)]
public partial class CSNotifySecondChargeActData
{
    public uint AwardTime; // server seconds, 0: not claimed
    public uint ChargeRmb; // amount spent so far, out of RequiredRmb
}

[Message(10128)]
public partial class CSSecondChargeGiftAwardReq { public byte Reserved; }

[Message(10129)]
public partial class CSSecondChargeGiftAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
