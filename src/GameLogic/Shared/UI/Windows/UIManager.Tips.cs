using Engine;
using net;
using ZorGame;

namespace Q9Game;

/// <summary>Short messages to the player.</summary>
public sealed partial class UIManager
{
    /// <summary>Shows a short message. While a click is handled it counts as a refusal and plays that sound.</summary>
    public void ShowTipMsg(string tip)
    {
        if (PointerSender.IsClicking)
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundRefused);

        ShowTipSilently(tip);
    }

    /// <summary>Shows a short message without the sound of a refused click.</summary>
    public void ShowTipSilently(string tip) => ShowWindowAsync<TipUI>(window => window.ShowNewTip(tip));

    public void ShowTipMsg(int textId, params object[] args) => ShowTipMsg(TextConfigMgr.Instance.GetText(textId, args));

    public void ShowTipMsg(TextDefine textId, params object[] args) => ShowTipMsg((int)textId, args);

    /// <summary>Shows the server's error as a short message, with the sound of a refusal.</summary>
    public void ShowTipMsg(ProtoResult result)
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundRefused);
        ShowTipSilently(TextConfigMgr.Instance.GetText(result));
    }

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
