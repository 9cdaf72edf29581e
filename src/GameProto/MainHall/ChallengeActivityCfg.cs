namespace ResDef;

/// <summary>One row per challenge mode of the home screen and the play hub.</summary>
[Record]
public partial class ChallengeActivityCfg
{
    public uint ChallengeID; // `FuncType`
    public byte TableType; // `ChallengeTableType`
    public int ChapterType; // `ChapterType`: the mode
    public int SortingID; // 99: the closing row that announces further modes
    [Text(64)] public string Bg; // sprite of its entry
    public float IconScale; // scale; 0: unchanged
    public float titleOffsetX, titleOffsetY, textOffsetX, textOffsetY; // position of title and hint on the entry
    public float posx, posy; // position of the entry on the map of modes
    [Text(128)] public string PreviewRewardTitle; // label of the reward
    public uint PreviewRewardId; // 0: none
    public uint UnunlockedPreview; // 1: listed while its function is closed
    public uint ShpwTips; // 1: the mode notifies the player
    [Text(256)] public string TextID; // text of the notification
    public uint PopUpNum; // number of the day's last login with a notification; the first has none
    [Text(1024)] public string ActivityOpenDesc; // text below its name
}

public enum ChallengeTableType
{
    ChuRuJiangHu = 1,
    WuLinBaZhu = 2,
}
