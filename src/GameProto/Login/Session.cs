namespace net;

[Message(2009)]
public partial class CSHeatBeatReq
{
    public float HeatEchoTime; // the client's unscaled time in seconds; the server echoes it
}

[Message(2010)]
public partial class CSHeatBeatRes { public float HeatEchoTime; [Text(32)] public string ClientIp; }

[Message(2028)]
public partial class CSNotifySvrTime
{
    public uint SvrTime; // seconds since 1970 UTC
    public int tz_minuteswest; // seconds to add to UTC for the server's local time
    public uint tz_dsttime;
}

[Message(18006)]
public partial class CSBroadcastNotifyRes
{
    public byte Type;
    public ProtoResult FormatMsg;
    [Text(256)] public string Msg;
    public uint BroadID; // text to show; 0: Msg
}

[Message(2048)]
public partial class CSUpdateScreenRatioReq { public int Width, Height; }

[Message(2049)]
public partial class CSUpdateScreenRatioRes { public ProtoResult Result; }
