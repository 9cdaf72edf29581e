namespace ResDef;

/// <summary>One clip of a sound; the rows of one <see cref="SoundID"/> are its clips, the first decides mode and limit.</summary>
[Record]
public partial class SoundBaseConfig
{
    public int SoundID;
    public byte PlayerMode; // `SoundPlayMode`
    [Text(128)] public string SoundName; // file in content/sounds
    public float Volume; // volume, 0 to 1
    public float EndPauseTime; // seconds; up to 0.001 counts as none
    public int MaxPlayNumOnce; // maximum number of simultaneous plays; with more than 1, the pitch varies in fights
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
    public int SkillMatId; // material of what hits
    public int TargetMatId; // material of what is hit
    public uint PlayWeight; // weight in the random draw
    public int SoundID;
}

/// <summary>The sound of a window. Nothing reads it.</summary>
[Record]
public partial class SoundUIConfig { [Text(256)] public string UIName; public int SoundID; }
