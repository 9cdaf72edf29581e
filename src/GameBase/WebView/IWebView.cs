namespace Q9Game;

/// <summary>Shows a web page above the game, at most one at a time.</summary>
public interface IWebView
{
    /// <summary>Opens a page in a part of the screen. Does nothing if one is already open.</summary>
    /// <param name="x">Left margin in pixels; the next three are the top, right and bottom margins.</param>
    void OpenWebView(int x, int y, int width, int height, string url);

    /// <summary>Loads another URL in the open page.</summary>
    void OpenWebView(string url);

    void CloseWebView();

    void HideWebView();

    void ShowWebView();

    void UpdateWebViewCanVisible(bool canVisible)
    {
    }

    /// <summary>Opens a web game on the whole screen.</summary>
    /// <param name="callback">Called with an empty text when the player can continue.</param>
    void OpenH5GameWebView(string url, Action<string> callback);
}
