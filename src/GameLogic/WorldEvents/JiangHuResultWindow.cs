using net;

namespace Q9Game;

/// <summary>Base of the result windows for battles of the world map.</summary>
public abstract class JiangHuResultWindow : ResultWindow
{
    public void InitUI(CSFinLevelRes resData)
    {
        ShowVerdict(resData.IsWin == 1);
        ShowResult(resData);
    }

    protected virtual void ShowResult(CSFinLevelRes resData)
    {
    }
}
