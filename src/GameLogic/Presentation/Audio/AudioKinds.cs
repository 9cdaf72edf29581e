namespace Q9Game;

/// <summary>The mixer's groups, in the order of <see cref="AudioMixMgr"/>'s paths.</summary>
public enum GameAudioMixType
{
    LevelBgm = 1,
    UIBgm = 2,
    NpcTalk = 3,
    HeroTalk = 4,
    Skill = 5,
    SceneSound = 6,
    UIButton = 7,
    UIEffect = 8,
    TypeMax = 9,
}

public enum AudioEffectGroupType
{
    UIEffect = 1,
    WorldEffect = 2,
    GroupMax = 3,
}

/// <summary>Kinds of music. Of the kinds that have a track, only the last one plays.</summary>
public enum AudioBgType
{
    AudioBgNone = 0,
    AudioBgLevel = 1,
    AudioBgUI = 2,
    AudioBgMax = 3,
}

public enum AudioPlayStatus
{
    Init = 0,
    WaitNextLoop = 1,
    Loading = 2,
    Playing = 3,
    Pause = 4,
    Finish = 5,
}
