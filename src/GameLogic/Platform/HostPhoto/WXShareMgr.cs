namespace Q9Game;

/// <summary>Shares the game through the mini-game host. The link contains who shared it.</summary>
public sealed class WXShareMgr : Singleton<WXShareMgr>
{
    private const string c_usualTitle = "分享";

    /// <summary>Shares with a random text and picture of those that the server offers for this type, or with the defaults if it offers none.</summary>
    public void ShareByType(WXShellType type)
    {
        if (WechatInviteDataMgr.Instance.GetRandomInviteShowCfg(type) is { } show)
            Share(type, show.Desc, show.Url, show.UrlID, toCurrentGroup: false);
        else
            Share(WXShellType.TYPE_ACTIVITYSHELL, "", "", "", toCurrentGroup: false);
    }

    /// <summary>Shares with a text and picture. Empty arguments are replaced by the defaults.</summary>
    public void Share(WXShellType type, string title, string imageUrl, string imageUrlId, bool toCurrentGroup)
    {
        var center = DataCenterSys.Instance;
        var roleId = center.m_curPlayerData?.roleid ?? 0;
        var query = $"type={(int)type}&timer={TimeUtil.GetServerSeconds()}&inviter_svrid={center.DirMgr.SelectWorldId}&inviter_roleid={roleId}";
        MiniGameLib.ShareToWXList(
            GetOrDefault(title, c_usualTitle),
            GetOrDefault(imageUrl, BaseConfigInfo.GetService("ShareImageUrl")),
            GetOrDefault(imageUrlId, BaseConfigInfo.GetService("ShareImageId")),
            query,
            toCurrentGroup);
    }

    private static string GetOrDefault(string text, string usual) => text.Length > 0 ? text : usual;
}
