/*
 * Carries the idle tour's start time and booty, and the paired requests that draw hang, quick and
 * GuaJi awards, each answered with a result and a booty list.
 */
namespace net;

[Message(12320)]
public partial class CSNotifyTourData
{
    /// <summary>
    /// Measure elapsed time against the server's clock, since the device's may differ.
    /// </summary>
    public uint StartTime; // server seconds
    public CSBootyAwardList HangTourBooty;
}

[Message(12323)]
public partial class CSDrawQuickTourBootyReq { public byte Reserve; }

[Message(12324)]
public partial class CSDrawQuickTourBootyRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(12321)]
public partial class CSDrawHangTourBootyReq { public byte Reserve; }

[Message(12322)]
public partial class CSDrawHangTourBootyRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4500)]
public partial class CSFetchGuaJiAwardReq { public uint Reserve; }

[Message(4501)]
public partial class CSFetchGuaJiAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }
