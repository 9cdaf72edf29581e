namespace Q9Game;

/// <summary>Checks whether the companion app is installed.</summary>
public sealed class BrannHelper : Singleton<BrannHelper>
{
    public bool HasCheckApplicationMethod() => DZorLib.HasCheckApplicationMethod();

    public bool CheckApplicationInstanlled(string packageName) => DZorLib.CheckApplication(packageName);
}
