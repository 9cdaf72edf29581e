namespace Q9Game;

/// <summary>Result of a battle that belongs to a task.</summary>
public sealed class JiangHuTaskResultUI : JiangHuResultWindow
{
    private ZorText m_textHint;

    protected override void ShowResult(net.CSFinLevelRes resData) =>
        m_textHint.Text = G.R(resData.IsWin == 1 ? TextDefine.ID_LABEL_MAP_TASK_WON : TextDefine.ID_LABEL_MAP_TASK_LOST);
}
