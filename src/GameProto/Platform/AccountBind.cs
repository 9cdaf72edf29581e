namespace net;

[Message(10443)]
public partial class CSMobileBindCfg
{
    [Text(512)] public string Url; // URL that the platform calls when a phone is bound
    [Text(1024)] public string Desc;
    public CSBootyAwardList Award;
}

[Message(10444)]
public partial class CSMobileBindData
{
    public uint BindTime; // server seconds; 0: no phone is bound
    public byte IsDraw;
    public byte RedDot; // 0: shown
}

[Message(10445)]
public partial class CSMobileBindAwardReq { public byte Reserve; }

[Message(10446)]
public partial class CSMobileBindAwardRes { public ProtoResult Result; public CSBootyAwardList Award; }

[Message(10457)]
public partial class CSMobileBindClickReq { public byte Reserve; }

[Message(10458)]
public partial class CSMobileBindClickRes { public ProtoResult Result; }

[Message(10085)]
public partial class CSNotifyAccountBindActCfg { public byte IsOpen; public CSBootyAwardList BootyLists; }

[Message(10086)]
public partial class CSNotifyAccountBindActData
{
    public int AwardTime; // server seconds; 0: not claimed
}
