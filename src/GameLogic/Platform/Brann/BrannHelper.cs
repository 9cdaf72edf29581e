namespace Q9Game;

/// <summary>Finds out whether the companion app is on the device.</summary>
public sealed class BrannHelper : Singleton<BrannHelper>
{
    public bool HasCheckApplicationMethod() => DZorLib.HasCheckApplicationMethod();

    public bool CheckApplicationInstanlled(string packageName) => DZorLib.CheckApplication(packageName);
}
