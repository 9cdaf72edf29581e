namespace ResDef;

[Record]
public partial class DisplayMiniGameConfig
{
    public uint ID; // id of the channel
    [Text(32)] public string ChannelName;
    public byte MiniGameType; // kind of the mini-game
    public byte IsMiniGameGuideOn, IsAdPlayerOpenMiniGame;
    public uint UnlockMiniStage; // number of stages before the main game starts
    [Text(1024)] public string EntranceName;
    [Text(128)] public string EntranceIcon;
    public byte IsOpenGameSet;
    public uint GameSetType; // group of mini-games that are listed
}

[Record]
public partial class ChannelMiniGameLevelConfig
{
    public uint ID; // id of the channel
    [Text(128)] public string bkg; // background sprite of the chapter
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
    public uint PlayerModelID; // model of the hero
    public uint SkillID;
}
