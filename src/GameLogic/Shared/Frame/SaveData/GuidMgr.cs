namespace Q9Game;

/// <summary>An identifier that games of the same publisher share on a phone. Always empty on a desktop.</summary>
public sealed class GuidMgr : Singleton<GuidMgr>
{
    public string ZorGameUUID => "";
}
