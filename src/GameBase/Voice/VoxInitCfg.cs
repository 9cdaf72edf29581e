namespace Q9Game;

/// <summary>What the voice chat needs to know before it starts.</summary>
public sealed class VoxInitCfg
{
    public string voxKey = "", voxSecret = "";
    public ServerZone serverZone;
    public SpeechLanguage speechLanguage;
}

public enum ServerZone
{
    China = 0,
    Singapore = 1,
    America = 2,
    HongKong = 3,
}

/// <summary>The language that speech is written down in.</summary>
public enum SpeechLanguage
{
    SPEECHLANG_MANDARIN = 0,
    SPEECHLANG_ENGLISH = 4,
    SPEECHLANG_TRADITIONAL = 5,
}
