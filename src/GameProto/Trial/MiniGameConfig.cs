namespace ResDef;

[Record]
public partial class DisplayMiniGameConfig
{
    public uint ID; // channel
    [Text(32)] public string ChannelName;
    public byte MiniGameType; // the kind of pastime
    public byte IsMiniGameGuideOn, IsAdPlayerOpenMiniGame;
    public uint UnlockMiniStage; // so many stages lead on into the game
    [Text(1024)] public string EntranceName;
    [Text(128)] public string EntranceIcon;
    public byte IsOpenGameSet;
    public uint GameSetType; // which pastimes are listed
}

[Record]
public partial class ChannelMiniGameLevelConfig
{
    public uint ID; // channel
    [Text(128)] public string bkg; // the chapter's picture
    [Fixed(5)] public ChannelMiniGameLevelCfgData[] levelData;
}

/// <summary>A stage; one without icon, text and param is an empty slot.</summary>
[Record]
public partial class ChannelMiniGameLevelCfgData
{
    public float posX, posY;
    [Text(128)] public string icon;
    [Text(1024)] public string desc;
    public int limitLv, param;
}

[Record]
public partial class TurnSwordConfig
{
    public uint LevelID, NextLevelID;
    public uint PlayerModelID; // the hero's figure
    public uint SkillID;
}
