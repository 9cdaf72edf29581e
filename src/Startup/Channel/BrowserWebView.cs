/*
 * Hands each page to App.OpenUrl and keeps no view of its own, so position and size are ignored,
 * and closing, hiding or showing does nothing.
 */
using Engine;

namespace Q9Game;

/// <summary>Opens the game's web pages in the player's browser.</summary>
public sealed class BrowserWebView : IWebView
{
    public void OpenWebView(int x, int y, int width, int height, string url) => App.OpenUrl(url);

    public void OpenWebView(string url) => App.OpenUrl(url);

    public void CloseWebView()
    {
    }

    public void HideWebView()
    {
    }

    public void ShowWebView()
    {
    }

    public void OpenH5GameWebView(string url, Action<string> callback)
    {
        App.OpenUrl(url);
        // The callback runs at once with an empty text, without waiting for the player to finish
        // with the page.
        callback("");
    }
}
