namespace Q9Game;

/// <summary>The text of a link in a rich text, and its action.</summary>
public interface IZorLinkParam
{
    /// <param name="formatString">The markup of the link, with its brackets.</param>
    /// <param name="exData">Data from the owner of the text.</param>
    void InitParam(string formatString, object? exData);

    /// <summary>The shown text, which may be in one colour tag. If it is empty, the link isn't shown.</summary>
    string GetText();

    void LinkOnClick();
}
