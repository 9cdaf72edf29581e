/*
 * Reads a player's mail step by step: the number of new mails, the list, one mail in full, and the
 * attachments of one or several mails. A list entry has room for a single attachment item, while
 * CSMailData adds the text and the whole award list. MailID leads from the list to the later
 * requests.
 */
namespace net;

[Message(7001)]
public partial class CSMailQueryNewNumReq { public byte Reserve; }

[Message(7002)]
public partial class CSMailQueryNewNumRes { public int NewMailNum; }

[Message(7003)]
public partial class CSMailQueryListReq
{
    public uint LatestTime; // the newest mail held; 0: none
}

[Message(7004)]
public partial class CSMailQueryListRes
{
    [Count<int>("MailCount", 50)] public List<CSMailListData> MailListData;
}

[Record]
public partial class CSMailListData
{
    public ulong MailID;
    [Text(64)] public string SenderName;
    public uint SendTime; // server seconds
    public uint ExpireTime; // 0: never
    public uint ReadTime; // 0: unread
    [Text(64)] public string Title;
    public byte HaveAttach, AttachFetched;
    /// <summary>
    /// Depends on HaveAttach, which must be set correctly and come earlier in the record: a reader
    /// that expects the item when it was left out would take the following bytes for it.
    /// </summary>
    [Present(nameof(HaveAttach))] public CSBootyAwardItem AnnexData;
}

[Message(7005)]
public partial class CSMailQueryDetailReq { public ulong MailID; }

[Message(7006)]
public partial class CSMailQueryDetailRes { public ProtoResult Result; public CSMailData MailData; }

[Record]
public partial class CSMailData
{
    public ulong MailID;
    [Text(64)] public string SenderName;
    public uint SendTime; // server seconds
    public uint ExpireTime; // 0: never
    public uint ReadTime; // 0: unread
    [Text(64)] public string Title;
    [Text(2048)] public string Content; // \n breaks the line
    public byte AttachFetched;
    public CSBootyAwardList AttachData;
}

[Message(7007)]
public partial class CSMailGetAttachReq { public ulong MailID; }

[Message(7008)]
public partial class CSMailGetAttachRes { public ProtoResult Result; public CSMailData MailData; }

[Message(7009)]
public partial class CSMailGetAllAttachReq
{
    [Count<int>("MailCount", 50)] public List<ulong> AllMailID;
}

[Message(7010)]
public partial class CSMailGetAllAttachRes
{
    /// <summary>
    /// Each mail has its own Result, so one can fail while others succeed; check them singly before
    /// marking attachments as fetched.
    /// </summary>
    [Count<int>("MailCount", 50)] public List<MailGetAttachEntry> MailGetAllAttach;
}

[Record]
public partial class MailGetAttachEntry { public ProtoResult Result; public CSMailData MailData; }
