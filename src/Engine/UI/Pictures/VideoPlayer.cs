namespace Engine;

/// <summary>
/// The place of a film. No package brings a decoder that could be shipped, so it shows its still, the texture, and every
/// film ends as soon as it begins.
/// </summary>
public sealed class VideoPlayer : RawImage
{
    /// <summary>A file or a page.</summary>
    public string Address { get; set; } = "";

    public bool Loops { get; set; }

    [field: Transient]
    public Signal Ended { get; } = new();

    public void Play() => Ended.Raise();
}
