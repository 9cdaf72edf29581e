using Engine;

namespace Q9Game;

/// <summary>For whom the game is made.</summary>
public sealed class AgeTipsUI : UIWindow
{
    private Button m_btnClose;

    public override bool NeedBlur() => true;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}
