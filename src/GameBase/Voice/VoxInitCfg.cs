namespace Q9Game;

/// <summary>Settings of the voice chat.</summary>
public sealed class VoxInitCfg
{
    public string voxKey = "", voxSecret = "";
    public ServerZone serverZone;
    public SpeechLanguage speechLanguage;
}

/// <summary>The region of the voice service's servers.</summary>
public enum ServerZone
{
    China = 0,
    Singapore = 1,
    America = 2,
    HongKong = 3,
}

/// <summary>Language of the speech recognition.</summary>
public enum SpeechLanguage
{
    SPEECHLANG_MANDARIN = 0,
    SPEECHLANG_ENGLISH = 4,
    SPEECHLANG_TRADITIONAL = 5,
}
