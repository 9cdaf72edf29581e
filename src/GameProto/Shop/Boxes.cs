namespace net;

[Message(4300)]
public partial class CSBuyBoxReq
{
    public int BoxID;
    public byte Type_; // `BuyBoxType`
    public int AlreadyBuyNum; // paid draws made in a row before this one, which set its price
}

[Message(4301)]
public partial class CSBuyBoxRes
{
    public ProtoResult Result;
    public int BoxID;
    public byte Type_;
    public CSBootyAwardList BootyList;
}
