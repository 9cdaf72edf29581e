namespace ResDef;

/// <summary>One clip of a sound; the rows of one <see cref="SoundID"/> are its clips, the first decides mode and limit.</summary>
[Record]
public partial class SoundBaseConfig
{
    public int SoundID;
    public byte PlayerMode; // SoundPlayMode
    [Text(128)] public string SoundName; // the file of content/sounds
    public float Volume; // how loud it is, 1 at most
    public float EndPauseTime; // seconds; up to 0.001 counts as none
    public int MaxPlayNumOnce; // how many of it sound at a time
}

public enum SoundPlayMode
{
    SOUND_PLAY_ONCE = 0,
    SOUND_PLAY_LOOP_SEQ = 1,
    SOUND_PLAY_LOOP_RANDOM = 2,
    SOUND_PLAY_RANDOM_ONCE_LOOP = 3,
}

[Record]
public partial class SoundSkillHitMatConfig
{
    public int SkillMatId; // what strikes
    public int TargetMatId; // what is struck
    public uint PlayWeight; // how often it is drawn among its like
    public int SoundID;
}

[Record]
public partial class SoundUIConfig { [Text(256)] public string UIName; public int SoundID; }
