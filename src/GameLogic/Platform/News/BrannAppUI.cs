using Engine;

namespace Q9Game;

/// <summary>Shows the companion app's web page inside the game.</summary>
public sealed class BrannAppUI : UIWindow
{
    [Child("bg/m_rectView")] private RectTransform m_rectView;

    public override bool IsFullScreen => true;

    public void Init(string contentUrl) => DWebView.OpenWebView(m_rectView, UIMgr!.Camera!, contentUrl);

    protected override void OnDestroy() => DWebView.CloseWebView();
}
