namespace EngineTests;

/// <summary>A test of rendered pictures. It is skipped where no window can be opened.</summary>
public sealed class PictureFactAttribute : FactAttribute
{
    public PictureFactAttribute() => Skip = Stage.HasDisplay ? null : "no display";
}
