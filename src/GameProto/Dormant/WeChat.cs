/*
 * Sets a player's WeChat head picture by URL and fetches a list of TiLi sending data.
 */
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
    /// <summary>
    /// The ushort count easily covers the limit of 200.
    /// </summary>
    [Count<ushort>("SendTiLiCnt", 200)] public List<CSOneWxSendTiLiData> SendTiLiData;
}
