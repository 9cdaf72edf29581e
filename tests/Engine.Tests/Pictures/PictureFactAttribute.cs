namespace EngineTests;

/// <summary>A test that looks at what is drawn. It runs where a window can be opened.</summary>
public sealed class PictureFactAttribute : FactAttribute
{
    public PictureFactAttribute() => Skip = Stage.HasDisplay ? null : "no display";
}
