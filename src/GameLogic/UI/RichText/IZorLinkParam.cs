namespace Q9Game;

/// <summary>What a link in a text says and does.</summary>
public interface IZorLinkParam
{
    /// <param name="formatString">The link as it stands in the text, with its brackets.</param>
    /// <param name="exData">What the owner of the text gave along.</param>
    void InitParam(string formatString, object? exData);

    /// <summary>What is shown, perhaps within one mark for its colour. Empty shows nothing.</summary>
    string GetText();

    void LinkOnClick();
}
