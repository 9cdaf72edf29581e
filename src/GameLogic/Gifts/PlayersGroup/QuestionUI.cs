using Engine;

namespace Q9Game;

/// <summary>Shows the web page of the questionnaire. The server sends the reward once it is filled in.</summary>
public sealed class QuestionUI : UIWindow
{
    private ZorText m_textTitle;
    private RectTransform m_rectView;
    private Button m_btnDone;
    private GameTimer? m_closeTimer;

    public override ModalType GetModalType() => ModalType.NormalType;

    /// <param name="delayCloseTime">Seconds after which it closes by itself; 0 for never.</param>
    public void Init(string title, string url, float delayCloseTime)
    {
        m_textTitle.Text = title;
        DWebView.OpenWebView(m_rectView, UIMgr!.Camera!, url);
        GameTimerMgr.Instance.DestroyTimer(ref m_closeTimer);
        if (delayCloseTime > 0)
            m_closeTimer = GameTimerMgr.Instance.CreateOnceTimer(name, delayCloseTime, Close);
    }

    protected override void BindMemberProperty() => m_btnDone.Clicked.Add(Close);

    protected override void OnDestroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_closeTimer);
        DWebView.CloseWebView();
    }
}
