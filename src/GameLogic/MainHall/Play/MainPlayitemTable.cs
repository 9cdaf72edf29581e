using Engine;

namespace Q9Game;

/// <summary>Tab button of the play hub. It can't be selected if it has no modes.</summary>
public sealed class MainPlayitemTable : SwitchTabItem
{
    private Button m_btnNoOpen;

    public void RefreshOpen(bool hasModes) => m_btnNoOpen.SceneObject.SetActive(!hasModes);

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnNoOpen.Clicked.Add(static () => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_NOT_OPEN));
    }
}
