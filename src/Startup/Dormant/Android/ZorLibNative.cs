/*
 * Forwards web view, advert and share requests to Java objects through the interop layer. The web
 * view lives in m_webView: opening creates it, closing drops it, and the calls between do nothing
 * while it is null. Adverts and sharing go through the ZorADLib and ZorShareLib singletons, whose
 * requests are likewise skipped while Helper is null.
 */
using System.Text.Json;

namespace Q9Game;

/// <summary>Implements all services of an Android phone.</summary>
public sealed class ZorLibNative(IAndroidInterop interop) : ZorLib(interop), IZorLib, IZorLibNative, IWebView, IZorAdLib, IZorShareLib
{
    private IAndroidObject? m_webView;

    public static string ConvertDictionaryToJson(IReadOnlyDictionary<string, string> dict) => JsonSerializer.Serialize(dict);

    public void OpenWebView(int x, int y, int width, int height, string url)
    {
        // An open view keeps its page and margins; the overload with only a URL changes the page.
        if (m_webView is not null)
            return;

        m_webView = Interop.Create(AndroidJavaClassDefine.WEB_VIEW);
        m_webView?.Call("SetMargins", x, y, width, height);
        m_webView?.Call("LoadURL", url);
    }

    public void OpenWebView(string url) => m_webView?.Call("LoadURL", url);

    public void OpenH5GameWebView(string url, Action<string> callback)
    {
        if (m_webView is null)
        {
            m_webView = Interop.Create(AndroidJavaClassDefine.WEB_VIEW);
            m_webView?.Call("LoadH5Game", url);
        }

        // Runs at once with an empty string, without waiting for the page, and also when a view
        // was already open and the URL was ignored.
        callback("");
    }

    public void CloseWebView()
    {
        m_webView?.Call("Destroy");
        // Lets the next open create a new view; otherwise it would return early.
        m_webView = null;
    }

    public void HideWebView() => m_webView?.Call("SetVisibility", false);

    public void ShowWebView() => m_webView?.Call("SetVisibility", true);

    public void Init(ADCallbackInterface callback)
    {
        ZorADLib.Instance.Callback = callback;
        Attempt(() => ZorADLib.Instance.Connect(Activity, Interop.FindClass(AndroidJavaClassDefine.AD_HELPER)));
    }

    public void ShowVideoAd(string param) => ZorADLib.Instance.Helper?.Call("ShowVideoAD", param);

    public bool HaveAdLib() => ZorADLib.Instance.Helper is not null;

    public void LoadAdReadyEvent(string param) => Attempt(() => ZorADLib.Instance.Helper?.Call("LoadAdReadyEvent", param));

    public void Init(ShareCallbackInterface callback)
    {
        ZorShareLib.Instance.Callback = callback;
        Attempt(() => ZorShareLib.Instance.Connect(Activity, Interop.FindClass(AndroidJavaClassDefine.SHARE_HELPER)));
    }

    public void ShowShare(string param) => ZorShareLib.Instance.Helper?.Call("ShowShare", param);

    public bool HaveShareLib() => ZorShareLib.Instance.Helper is not null;
}
