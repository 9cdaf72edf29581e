using Engine;

namespace Q9Game;

/// <inheritdoc cref="IWebView"/>
public sealed class DWebView : BaseClsTemplate<IWebView>
{
    /// <inheritdoc cref="IWebView.OpenWebView(int,int,int,int,string)"/>
    public static void OpenWebView(int x, int y, int width, int height, string url) => m_imp?.OpenWebView(x, y, width, height, url);

    /// <summary>Opens a page in the area of a window's node.</summary>
    /// <param name="camera">The camera that renders the window.</param>
    public static void OpenWebView(RectTransform place, Camera camera, string url)
    {
        var rect = camera.ScreenRectOf(place);
        OpenWebView((int)rect.XMin, (int)(Screen.Height - rect.YMax), (int)(Screen.Width - rect.XMax), (int)rect.YMin, url);
    }

    /// <inheritdoc cref="IWebView.OpenWebView(string)"/>
    public static void OpenWebView(string url) => m_imp?.OpenWebView(url);

    public static void CloseWebView() => m_imp?.CloseWebView();

    public static void HideWebView() => m_imp?.HideWebView();

    public static void ShowWebView() => m_imp?.ShowWebView();

    public static void UpdateWebViewCanVisible(bool canVisible) => m_imp?.UpdateWebViewCanVisible(canVisible);

    /// <summary>Opens a web game. If the platform can't show one, calls the callback immediately.</summary>
    /// <inheritdoc cref="IWebView.OpenH5GameWebView"/>
    public static void OpenH5GameWebView(string url, Action<string> callback)
    {
        if (m_imp is null)
            callback("");
        else
            m_imp.OpenH5GameWebView(url, callback);
    }
}
