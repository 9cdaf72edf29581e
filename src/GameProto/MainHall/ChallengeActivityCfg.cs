namespace ResDef;

/// <summary>One row per challenge mode of the home screen and the play hub.</summary>
[Record]
public partial class ChallengeActivityCfg
{
    public uint ChallengeID; // FuncType
    public byte TableType; // ChallengeTableType
    public int ChapterType; // the mode: `ChapterType`
    public int SortingID; // 99: the closing row that announces further modes
    [Text(64)] public string Bg; // the drawing of its plate
    public float IconScale; // its size; 0: unchanged
    public float titleOffsetX, titleOffsetY, textOffsetX, textOffsetY; // where title and hint stand on the plate
    public float posx, posy; // the plate's place on the map of modes
    [Text(128)] public string PreviewRewardTitle; // what stands at the reward
    public uint PreviewRewardId; // 0: none
    public uint UnunlockedPreview; // 1: listed while its function is closed
    public uint ShpwTips; // 1: the mode calls the player
    [Text(256)] public string TextID; // the text of the call to it
    public uint PopUpNum; // how often it calls, a day
    [Text(1024)] public string ActivityOpenDesc; // what players read below its name
}

public enum ChallengeTableType
{
    ChuRuJiangHu = 1,
    WuLinBaZhu = 2,
}
