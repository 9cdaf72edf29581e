namespace net;

/// <summary>The games of a channel: ZD a battle, SGJM the road puzzle, TL the tower game.</summary>
public enum ChannelMiniGameType
{
    CM_GAME_TYPE_NONE = 0,
    CM_GAME_TYPE_ZD = 1,
    CM_GAME_TYPE_2 = 2,
    CM_GAME_TYPE_SGJM = 3,
    CM_GAME_TYPE_4 = 4,
    CM_GAME_TYPE_5 = 5,
    CM_GAME_TYPE_TL = 6,
    CM_GAME_TYPE_7 = 7,
}

[Message(9600)]
public partial class CSNotifyMiniGameCfg
{
    [Count<uint>("ProgressAwardCnt", 20)] public List<CSMiniGameProgressAwardCfg> ProgressAwardList;
    [Count<uint>("ChapterCfgCnt", 100)] public List<CSMiniGameChapterCfg> ChapterCfgList;
    [Count<uint>("StageCfgCnt", 500)] public List<CSMiniGameStageCfg> StageCfgList;
}

[Record]
public partial class CSMiniGameProgressAwardCfg
{
    public uint ChapterID;
    public uint StageProgress; // stages to pass
    public CSBootyAwardList BootyAwardList;
}

[Record]
public partial class CSMiniGameChapterCfg
{
    public byte MiniGameType; // `ChannelMiniGameType`
    public uint ChapterID;
    public uint UnlockCondition; // a main-story chapter; 0: requires all stages of the previous chapter
    [Text(256)] public string GameName;
    [Text(128)] public string ChapterBackground;
    public uint MaxStageCnt;
    [Text(256)] public string ChapterName;
    [Text(128)] public string ChapterIcon;
}

[Record]
public partial class CSMiniGameStageCfg
{
    public byte MiniGameType; // `ChannelMiniGameType`
    public uint ChapterID, Stage;
    public uint UnlockCondition; // a main-story chapter; 0: requires the previous stage and the role level in Entrance
    public CSChannelMiniGameLevelCfg Entrance;
    public byte CanJump;
    public CSBootyAwardList BootyAwardList;
}

/// <summary>A stage's button on the chapter map, and what it starts.</summary>
[Record]
public partial class CSChannelMiniGameLevelCfg
{
    public float posX, posY;
    [Text(128)] public string icon;
    [Text(1024)] public string desc;
    public int limitLv;
    public int param; // level id of the battle, puzzle or tower
}

[Message(9601)]
public partial class CSNotifyMiniGameData
{
    public byte IsClick;
    [Count<uint>("ChapterCnt", 10)] public List<CSMiniGameChapterData> ChapterList;
}

[Record]
public partial class CSMiniGameChapterData
{
    public uint GameType; // `ChannelMiniGameType`
    public uint ChapterID;
    [Count<uint>("PassStageCnt", 30)] public List<uint> PassStageList;
    [Count<uint>("ProgressAwardCnt", 20)] public List<uint> ProgressAwardList; // StageProgress of the claimed awards
}

[Message(9602)]
public partial class CSStartMiniGameStageReq { public uint GameType, ChapterID, Stage; }

[Message(9603)]
public partial class CSStartMiniGameStageRes { public ProtoResult Result; }

[Message(9604)]
public partial class CSFinMiniGameStageReq
{
    public uint GameType, ChapterID, Stage;
    public byte Status; // 1: won, 0: lost
    public byte IsJump;
}

[Message(9605)]
public partial class CSFinMiniGameStageRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(9606)]
public partial class CSRecvMiniGameAwardReq { public uint GameType, ChapterID, StageProgress; }

[Message(9607)]
public partial class CSRecvMiniGameAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(9608)]
public partial class CSNotifyChannelMiniGameCfg
{
    [Count<uint>("CfgCnt", 64)] public List<CSChannelMiniGameCfgEntry> CfgList;
}

[Record]
public partial class CSChannelMiniGameCfgEntry
{
    public uint ID; // id of the channel
    [Text(32)] public string ChannelName;
    public byte MiniGameType; // `ChannelMiniGameType`
    public byte IsMiniGameGuideOn; // 1: new roles start with the mini-game
    public byte IsAdPlayerOpenMiniGame;
    public uint UnlockMiniStage; // stages of chapter 1 that end the guide
    [Text(1024)] public string EntranceName;
    [Text(128)] public string EntranceIcon;
    public byte IsOpenGameSet; // 1: the button opens the list of mini-games in GameSetType
    public uint GameSetType; // group of mini-games
}

[Message(9609)]
public partial class CSMiniGameClickReq { public byte Reserve; }

[Message(9610)]
public partial class CSMiniGameClickRes { public ProtoResult Result; }

[Message(9611)]
public partial class CSNotifyMiniGameSetCfg
{
    [Count<uint>("CfgCnt", 30)] public List<CSMiniGameSetCfgEntry> CfgList;
}

[Record]
public partial class CSMiniGameSetCfgEntry
{
    public uint GameSetType;
    public byte MiniGameType; // `ChannelMiniGameType`
    [Text(256)] public string GameName;
    [Text(128)] public string Background;
}
