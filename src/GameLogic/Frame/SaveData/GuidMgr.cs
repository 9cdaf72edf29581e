namespace Q9Game;

/// <summary>An identifier that other games of the maker share on a device. A desktop has no place for it, so it stays empty.</summary>
public sealed class GuidMgr : Singleton<GuidMgr>
{
    public string ZorGameUUID => "";
}
