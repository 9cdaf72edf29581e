namespace ResDef;

/// <summary>One row per challenge mode of the home screen and the play hub.</summary>
[Record]
public partial class ChallengeActivityCfg
{
    public uint ChallengeID; // FuncType
    public byte TableType; // ChallengeTableType
    public int ChapterType;
    public int SortingID; // 99: the closing row that announces further modes
    [Text(64)] public string Bg;
    public float IconScale, titleOffsetX, titleOffsetY, textOffsetX, textOffsetY, posx, posy;
    [Text(128)] public string PreviewRewardTitle;
    public uint PreviewRewardId; // 0: none
    public uint UnunlockedPreview; // 1: listed while its function is closed
    public uint ShpwTips;
    [Text(256)] public string TextID;
    public uint PopUpNum; // a day
    [Text(1024)] public string ActivityOpenDesc;
}

public enum ChallengeTableType
{
    ChuRuJiangHu = 1,
    WuLinBaZhu = 2,
}
