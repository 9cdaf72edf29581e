/*
 * Lets players show and unlock emojis: 4164 and 4168 ask, 4165 and 4169 answer with a result, 4166
 * names emoji and sender, and 4167 lists emojis with their state.
 */
namespace net;

/// <summary>Shows an emoji to the other players of the level.</summary>
[Message(4164)]
public partial class CSLevelSendGifReq { public int GifID; }

[Message(4165)]
public partial class CSLevelSendGifRes { public ProtoResult Result; }

[Message(4166)]
public partial class CSLevelNotifyGif { public int GifID; public ulong RoleID; }

[Message(4167)]
public partial class CSNotifyGifData
{
    [Count<uint>("GifCnt", 100)] public List<CsMultiplayerGifEntry> GifList;
}

[Record]
public partial class CsMultiplayerGifEntry
{
    /// <summary>
    /// Unsigned, so passing it to CSLevelSendGifReq, whose GifID is an int, needs a cast.
    /// </summary>
    public uint GifID;
    public byte IsActive;
    public uint ActiveTime; // server seconds
}

[Message(4168)]
public partial class CSUnlockGifReq { public ulong GifID; }

[Message(4169)]
public partial class CSUnlockGifRes { public ProtoResult Result; }
