using System.Runtime.CompilerServices;

namespace EngineTests;

/// <summary>A test of rendered pictures. It is skipped where no window can be opened.</summary>
public sealed class PictureFactAttribute : FactAttribute
{
    public PictureFactAttribute([CallerFilePath] string? file = null, [CallerLineNumber] int line = -1) : base(file, line) =>
        (Skip, SkipType, SkipUnless) = ("no display", typeof(Stage), nameof(Stage.HasDisplay));
}
