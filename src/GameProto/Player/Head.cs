/*
 * Lets a player choose, unlock and upload what is shown as their portrait: configured heads, own
 * photos, head frames and chat frames. CSGetHeadInfoRes brings the whole state at once, and the
 * other requests each change one thing and get only a result back. Each request has an odd number
 * and its reply the next even one.
 */
namespace net;

[Message(18111)]
public partial class CSSetHeadReq
{
    /// <summary>
    /// Only one of GID and HeadID is set: GID 900 with HeadID 0 wears a photo, and GID 0 with
    /// HeadID 12 a configured head.
    /// </summary>
    public ulong GID; // the photo to wear; 0: a configured head
    public uint HeadID; // 0: a photo
    public byte Sex;
}

[Message(18112)]
public partial class CSSetHeadRes { public ProtoResult Result; }

[Message(18113)]
public partial class CSSetHeadFrameReq { public uint HeadFrameID; }

[Message(18114)]
public partial class CSSetHeadFrameRes { public ProtoResult Result; }

[Message(18115)]
public partial class CSUnlockHeadReq { public ulong HeadID; public byte Sex; }

[Message(18116)]
public partial class CSUnlockHeadRes { public ProtoResult Result; }

[Message(18117)]
public partial class CSUnlockHeadFrameReq { public ulong HeadFrameID; }

[Message(18118)]
public partial class CSUnlockHeadFrameRes { public ProtoResult Result; }

[Message(18119)]
public partial class CSUploadPhotoReq
{
    [Text(60)] public string URL;
    public byte IsWeChat; // 1: it is the player's WeChat avatar
}

[Message(18120)]
public partial class CSUploadPhotoRes { public ProtoResult Result; }

[Message(18121)]
public partial class CSDeletePhotoReq { public ulong GID; }

[Message(18122)]
public partial class CSDeletePhotoRes { public ProtoResult Result; }

[Message(18123)]
public partial class CSGetHeadInfoReq { public byte Reverse; }

[Message(18124)]
public partial class CSGetHeadInfoRes
{
    /// <summary>
    /// Up to five photos, including ones that can't be worn yet, so check IsVerified before
    /// offering one.
    /// </summary>
    [Count<uint>("PhotoCnt", 5)] public List<CSPhotoEntry> PhotoList;
    public ulong CurrPhotoGID;
    [Count<uint>("HeadCnt", 100)] public List<CSSysHeadEntry> HeadList;
    /// <summary>
    /// When this is 0, CurrPhotoGID decides: a number other than 0 is the photo that is worn, and 0
    /// means that nothing is chosen.
    /// </summary>
    public uint HeadID; // 0: a photo or nothing
    public byte Sex;
    [Count<uint>("HeadFrameCnt", 100)] public List<CSHeadFrameEntry> HeadFrameList;
    public uint HeadFrameID;
    [Count<uint>("ChatFrameCnt", 100)] public List<CSChatFrameEntry> ChatFrameList;
    public uint ChatFrameID;
}

[Record]
public partial class CSPhotoEntry
{
    [Text(60)] public string URL;
    public ulong GID;
    public byte IsVerified; // 1: passed the review and may be worn
}

[Record]
public partial class CSSysHeadEntry
{
    public uint HeadID;
    /// <summary>
    /// Part of the choice along with HeadID: CSSetHeadReq and CSUnlockHeadReq send both.
    /// </summary>
    public byte Sex;
    public uint IsActive;
    public uint ActiveTime; // server seconds
}

[Record]
public partial class CSHeadFrameEntry
{
    /// <summary>
    /// IsActive is a uint here and in the other frame and head entries, though the flags elsewhere
    /// in these messages are bytes; changing its type changes the layout.
    /// </summary>
    public uint HeadFrameID, IsActive;
    public uint ActiveTime; // server seconds
}

[Message(18125)]
public partial class CSSetChatFrameReq { public uint ChatFrameID; }

[Message(18126)]
public partial class CSSetChatFrameRes { public ProtoResult Result; }

[Message(18127)]
public partial class CSUnlockChatFrameReq { public ulong ChatFrameID; }

[Message(18128)]
public partial class CSUnlockChatFrameRes { public ProtoResult Result; }

[Record]
public partial class CSChatFrameEntry
{
    public uint ChatFrameID, IsActive;
    public uint ActiveTime; // server seconds
}
