using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;
using Engine;

namespace Q9Game;

/// <summary>
/// Simulates a channel's SDK on a desktop: one account for each save folder, shared texts are copied to the clipboard, shared pictures
/// and links open in the system's programs, payments cost nothing, and codes for a phone are shown in the game.
/// </summary>
public class DesktopChannel : IZorShareLib
{
    /// <summary>Key of the account's name, under which the system's store has its password. Earlier versions only saved accounts without one here.</summary>
    private const string c_account = "channel account without password";

    /// <summary>Key of the name and password of the account that earlier versions had for all save folders of a machine.</summary>
    private const string c_sharedAccount = "channel account";

    private ShareCallbackInterface? m_shareCallback;
    private (string Mobile, string Code) m_sentCode;
    private Task? m_login;

    public bool IsSDKVersion() => BaseConfigInfo.IsSdk;

    public int GetChannelId() => IsSDKVersion() ? 1 : 0;

    public string GetSdkCfg(string cfgName) => BaseConfigInfo.GetService(cfgName);

    public string GetChannelName() => BaseConfigInfo.PlatformName;

    /// <summary>Logs in with the folder's account. In a mini-game, the result also has the parameters of the opening link.</summary>
    public bool Login()
    {
        // The system may ask the player to unlock its store. If he taps again meanwhile, a second account would be made.
        if (m_login is { IsCompleted: false })
            return true;

        m_login = BackgroundWork.Run(static () => FindAccount() ?? MakeAccount(), static account =>
        {
            var result = new Dictionary<string, string>(SimulatedMiniGameHost.Link) { ["uuid"] = account.Name, ["passwd"] = account.Password };
            SendSdkMessage(nameof(ZorSdkListener.LoginSuccess), result);
        });
        return true;
    }

    public void GameToPlatformLogout() => SendSdkMessage(nameof(ZorSdkListener.PlatformToGameLogout), new { });

    /// <summary>Makes the game ask the player whether to quit.</summary>
    public bool ExitGame()
    {
        SendSdkMessage(nameof(ZorSdkListener.OnPlatformExit), new { showGameExit = 1 });
        return true;
    }

    public void DealMessage(int type, string mess)
    {
        if (type == SdkMessage.SwitchAccount)
            GameToPlatformLogout();

        // The channel's menu offers customer service in the game, and a change of the account before the login.
        else if (type == SdkMessage.ChannelMenu && GameClient.Instance.IsEntered)
            ChannelService.ShowCustomerService();
        else if (type == SdkMessage.ChannelMenu)
            GameToPlatformLogout();
        else if (type == SdkMessage.CustomData && DJson.Deserialize(mess) is { IsTableType: true } json)
            HandleCustomData(json);
    }

    /// <summary>Reports the order as paid to the payment callback of the game's server.</summary>
    public void Pay(string itemID, string platformID, string itemName, string callbackUrl, int num, float money, string ext)
    {
        var orderId = DJson.Deserialize(ext)?.GetStringDataByKey("OrderID") ?? ext;
        DHttpRequest.Request(new HttpRequestUrl(callbackUrl).AddParam("order_id", $"{Guid.NewGuid()}").AddParam("app_order_id", orderId)
            .AddParam("amount", money.ToString(CultureInfo.InvariantCulture)).UrlFullPath, null);
    }

    public void SendCode(string mobile)
    {
        const int length = 6;
        m_sentCode = (mobile, RandomNumberGenerator.GetString("0123456789", length));
        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHANNEL_CODE, m_sentCode.Code);
    }

    public void BindPhone(string mobile, string verifyCode, string worldId, string roleId, string notifyUrl, string uin)
    {
        if (m_sentCode != (mobile, verifyCode))
        {
            SendBindResult(1, G.R(TextDefine.ID_TIPS_CHANNEL_CODE_WRONG));
            return;
        }

        var url = new HttpRequestUrl(notifyUrl).AddParam("mobile", mobile).AddParam("world_id", worldId).AddParam("role_id", roleId).AddParam("uin", uin);
        DHttpRequest.Request(url.UrlFullPath, (result, _) =>
        {
            if (result == (int)CSMsgResult.NoError)
                SendBindResult(0, "");
            else
                SendBindResult(1, G.R(TextDefine.ID_TIPS_CHANNEL_NO_ANSWER));
        });
    }

    public bool SaveStringToClipboard(string str) => Clipboard.Write(str);

    /// <summary>Opens the picture in the system's viewer, from where the player can send it.</summary>
    /// <param name="shareType">Ignored: the player chooses there whether a friend or all get it.</param>
    public void WechatShare(string imgPath, int shareType)
    {
        if (!Guard.Run(imgPath, static path => App.Launch(new(path) { UseShellExecute = true })))
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_SHARE_ACTIVE_FAIL);
    }

    public void Init(ShareCallbackInterface callback) => m_shareCallback = callback;

    public bool HaveShareLib() => true;

    /// <param name="param">JSON with a "text".</param>
    public void ShowShare(string param)
    {
        if (Copy(DJson.Deserialize(param)?.GetStringDataByKey("text") ?? ""))
            m_shareCallback?.OnSuccess();
        else
            m_shareCallback?.OnError(1, "");
    }

    private static (string Name, string Password)? FindAccount() => SecretStore.Read(c_sharedAccount).Split(':') is [var shared, var password]
        ? (shared, password)
        : Preferences.Get(c_account) is { Length: > 0 } name ? (name, SecretStore.Read(name)) : null;

    /// <summary>Creates an account and stores its password in the system's secret store. Without one, the account has no password.</summary>
    private static (string Name, string Password) MakeAccount()
    {
        var name = "desktop" + RandomNumberGenerator.GetHexString(8, lowercase: true);
        SecretStore.Write(name, RandomNumberGenerator.GetHexString(32)).Wait();
        Preferences.Set(c_account, name);
        return (name, SecretStore.Read(name));
    }

    private void HandleCustomData(DJsonData message)
    {
        var value = message.GetStringDataByKey("CustomDataValue") ?? "";
        switch (message.GetStringDataByKey("CustomDataType") ?? message.GetStringDataByKey("dataType"))
        {
            case "ShowKeFuView": ChannelService.ShowCustomerService(); break;
            case "DeleteAccount": ChannelService.Post("delete", [.. "delete"u8], OnDeleted); break;
            case "saveAppToDesktop": SendSdkMessage(nameof(ZorSdkListener.SaveAppToDesktopSuccess), new { }); break;
            case "FBShare": Copy(value); break;
            case "FBJump" or "Q9KRAssociation" when value.Length == 0: ChannelService.ShowCommunity(); break;
            case not null when value.StartsWith("http", StringComparison.Ordinal): App.OpenUrl(value); break;
        }
    }

    /// <summary>Logs out after the account was deleted. The server creates it anew at the next login.</summary>
    private void OnDeleted(byte[]? answer)
    {
        if (answer is null)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHANNEL_NO_ANSWER);
        else
            GameToPlatformLogout();
    }

    /// <summary>Copies a text, and tells the player whether it worked.</summary>
    public static bool Copy(string text)
    {
        var isCopied = Clipboard.Write(text);
        UISys.Mgr.ShowTipMsg(isCopied ? TextDefine.ID_TIPS_CHANNEL_COPIED : TextDefine.ID_LABEL_SHARE_ACTIVE_FAIL);
        return isCopied;
    }

    private static void SendBindResult(int ret, string info) => SendSdkMessage(nameof(ZorSdkListener.BindIphoneSuccess), new { ret, info });

    private static void SendSdkMessage(string message, object json) => Messages.Send(ZorSdkListener.ObjectName, message, JsonSerializer.Serialize(json));
}
