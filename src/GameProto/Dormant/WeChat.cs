namespace net;

[Message(18129)]
public partial class CSSetWXHeadReq { [Text(60)] public string URL; }

[Message(18130)]
public partial class CSSetWXHeadRes { public ProtoResult Result; }

[Message(13053)]
public partial class CSWxSendTiLiDataReq { public byte Reserve; }

[Message(13054)]
public partial class CSWxSendTiLiDataRes
{
    public byte IsAll;
    public ushort SendTiLiCnt;
    [Count(nameof(SendTiLiCnt), 200)] public CSOneWxSendTiLiData[] SendTiLiData;
}
