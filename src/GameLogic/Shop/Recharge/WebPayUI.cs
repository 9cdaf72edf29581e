using Engine;

namespace Q9Game;

/// <summary>Says that the payment continues in the browser. In a mini-game, which can't open one, a button copies the address.</summary>
public sealed class WebPayUI : UIWindow
{
    private Button m_btnComfirm;
    private string m_webUrl = "";

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(string url) => m_webUrl = url;

    protected override void BindMemberProperty()
    {
        m_btnComfirm.SceneObject.SetActive(MiniGameLib.IsMiniGame());
        m_btnComfirm.Clicked.Add(() => MiniGameLib.SetClipboardData(m_webUrl, ""));
    }
}
