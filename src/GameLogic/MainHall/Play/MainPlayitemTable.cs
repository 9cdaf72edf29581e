using Engine;

namespace Q9Game;

/// <summary>A tab of the play hub. One without modes can't be chosen.</summary>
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
