using Engine;
using net;
using ZorGame;

namespace Q9Game;

/// <summary>Short lines that tell the player something.</summary>
public sealed partial class UIManager
{
    /// <summary>Shows a short message. While a click is handled it counts as a refusal and plays that sound.</summary>
    public void ShowTipMsg(string tip)
    {
        if (PointerSender.IsClicking) AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundRefused);
        ShowNews(tip);
    }

    /// <summary>Shows a line for a moment, also at once after a click that has worked.</summary>
    public void ShowNews(string tip) => ShowWindowAsync<TipUI>(window => window.ShowNewTip(tip));

    public void ShowTipMsg(int textId, params object[] args) => ShowTipMsg(TextConfigMgr.Instance.GetText(textId, args));

    public void ShowTipMsg(TextDefine textId, params object[] args) => ShowTipMsg((int)textId, args);

    /// <summary>Tells why the server refused.</summary>
    public void ShowTipMsg(ProtoResult result)
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundRefused);
        ShowNews(TextConfigMgr.Instance.GetText(result));
    }

    /// <summary>Only for who makes the game.</summary>
    public void ShowErrTips(string format, params object[] args)
    {
        if (GameCoreConfig.DeveloperTools) ShowTipMsg(string.Format(format, args));
    }

    /// <inheritdoc cref="ShowErrTips"/>
    public void ShowLogUI(string msg)
    {
        if (GameCoreConfig.DeveloperTools) ShowWindowAsync<LogUI>(window => window.Init(msg));
    }
}
