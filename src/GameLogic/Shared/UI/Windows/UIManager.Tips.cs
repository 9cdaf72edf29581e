using net;
using ZorGame;

namespace Q9Game;

/// <summary>Short messages to the player.</summary>
public sealed partial class UIManager
{
    public void ShowTipMsg(string tip) => ShowWindowAsync<TipUI>(window => window.ShowNewTip(tip));

    public void ShowTipMsg(int textId, params object[] args) => ShowTipMsg(TextConfigMgr.Instance.GetText(textId, args));

    public void ShowTipMsg(TextDefine textId, params object[] args) => ShowTipMsg((int)textId, args);

    /// <summary>Shows the server's error as a short message.</summary>
    public void ShowTipMsg(ProtoResult result) => ShowTipMsg(TextConfigMgr.Instance.GetText(result));

    /// <summary>Shows a short message, but only while developer tools are enabled.</summary>
    public void ShowErrTips(string format, params object[] args)
    {
        if (GameCoreConfig.DeveloperTools)
            ShowTipMsg(string.Format(format, args));
    }

    /// <summary>Opens a window with the text, but only while developer tools are enabled.</summary>
    public void ShowLogUI(string msg)
    {
        if (GameCoreConfig.DeveloperTools)
            ShowWindowAsync<LogUI>(window => window.Init(msg));
    }
}
