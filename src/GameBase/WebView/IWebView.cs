namespace Q9Game;

/// <summary>Shows a web page over the game. There is at most one.</summary>
public interface IWebView
{
    /// <summary>Opens a page in a part of the screen; nothing while one is open.</summary>
    /// <param name="x">Pixels between the page and the left edge; the others to the top, right and bottom edge.</param>
    void OpenWebView(int x, int y, int width, int height, string url);

    /// <summary>Turns the open page to another address.</summary>
    void OpenWebView(string url);

    void CloseWebView();

    void HideWebView();

    void ShowWebView();

    void UpdateWebViewCanVisible(bool canVisible)
    {
    }

    /// <summary>Opens a web game over the whole screen.</summary>
    /// <param name="callback">Called when the player can go on, with an empty text.</param>
    void OpenH5GameWebView(string url, Action<string> callback);
}
