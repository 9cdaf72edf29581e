namespace ResDef;

/// <summary>A channel of the chat. Nothing reads it.</summary>
[Record]
public partial class ChatChannelConfig
{
    public int ChannelId; // `CS_CHAT_TYPE`
    [Text(32)] public string ChannelName, SampleName;
    [Text(128)] public string ChannelTips;
    public int paramNum;
    [Text(32)] public string IconColor, TextColor;
    public int OpenLv, CostID, OpenVip, TextId, VipLimit;
}

/// <summary>One frame of a chat face.</summary>
[Record]
public partial class ChatExpressionConfig
{
    [Text(32)] public string FormatStr; // code that represents it in a message
    public byte FrameNo; // number of the frame, in order of play
    [Text(64)] public string AtlasName; // nothing reads it
    [Text(64)] public string IconName;
}

/// <summary>One frame of an emote shown over actors.</summary>
[Record]
public partial class MultiplayerExpressionConfig
{
    public byte FrameNo; // from 1
    public byte ActiveType; // 1: for a currency, 2: for items
    public byte CanUseInJiangHu; // 1: also on the world map
    public int GifID; // id of the row
    public GifActiveParamData ActiveParam;
    [Text(128)] public string FormatStr; // code that represents it in a message
    [Text(128)] public string AtlasName; // nothing reads it
    [Text(128)] public string IconName;
    [Text(1024)] public string ActiveDesc;
    [Text(128)] public string IOSVestBag; // nothing reads it
}

[Record]
public partial class GifActiveParamData
{
    [Fixed(2)] public int[] ArrParam; // currency type or item id, and how many
}
