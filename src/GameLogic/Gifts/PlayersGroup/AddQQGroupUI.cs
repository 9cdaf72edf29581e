using Engine;

namespace Q9Game;

/// <summary>Shows the number of the players' chat group, with a button that copies it.</summary>
public sealed class AddQQGroupUI() : WelfarePage(activity: null)
{
    private ZorText m_textNumber;
    private Button m_btnCopy;

    protected override int[] Events => [];

    protected override void BindMemberProperty() => m_btnCopy.Clicked.Add(static () =>
    {
        var isCopied = DZorLib.SaveStringToClipboard(Data.JoinQQGroupString);
        if (isCopied)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_JOIN_QQ_GROUP_COPY_SUCCESS_TIP);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_JOIN_QQ_GROUP_COPY_FAIL_TIP);
    });

    protected override void Refresh()
    {
        m_textNumber.Text = Data.JoinQQGroupString;
        if (Data.ShowJoinQQGroupRed)
            Net.ReqJoinGroupActClick(); // removes the red dot
    }
}
