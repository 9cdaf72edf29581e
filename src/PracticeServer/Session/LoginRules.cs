using net;

namespace PracticeServer;

/// <summary>Login (Shared/Session/Login). Logs accounts in and out, and keeps their connections alive.</summary>
public sealed class LoginRules : Feature
{
    /// <summary>Reason sent with the reply to a logout. The client shows no message for it.</summary>
    private const int c_switchAccount = 6;

    /// <summary>Reason sent to a client when another one has logged in to its account.</summary>
    private const int c_elsewhere = 1;

    public LoginRules()
    {
        On<CSActLoginReq, CSActLoginRes>(LogIn);
        On<CSActLogoutReq, CSActLogoutRes>(LogOut);
        On<CSHeatBeatReq, CSHeatBeatRes>((player, req, res) =>
        {
            res.HeatEchoTime = req.HeatEchoTime;
            res.ClientIp = player.Connection.Address;
            if (!player.HasRole)
                return;

            RequestDispatcher.InSeason(player.Role).TryForEach(player, static (feature, player) => feature.OnHeartbeat(player));
        });
    }

    protected override bool ServesNewcomers => true;

    private static void LogIn(Player player, CSActLoginReq req, CSActLoginRes res)
    {
        // No victory of another version would count.
        Refusal.Unless(player.Server.AcceptsAnyVersion || req.BattleVersion == BattleVerifier.Version, RefusalReason.OtherVersion);
        var accounts = player.Server.Save.Accounts;
        if (accounts.Find(req.Uin, req.AuthTime, req.LoginKey) is not { } account)
        {
            // Ends the client's session, because its key won't do any better the next time.
            new Refusal(RefusalReason.NotLoggedIn).FillResult(res.Result);
            player.Push<CSActLogoutRes>(static push => push.GameReason = c_switchAccount);
            return;
        }

        foreach (var other in player.Server.OtherPlayers(player).Where(other => other.IsLoggedIn && other.Account == account))
        {
            other.LogOut();
            other.Push<CSActLogoutRes>(static kick => kick.GameReason = c_elsewhere);
            other.Disconnect();
        }

        player.LogIn(account, req.SvrID);
        player.Connection.IsLoggedIn = true;
        player.IsReconnecting = req.Reconnect != 0;
        player.Edition = new(req.MiniGameChannelName, req.ChannelID, req.LoginExtraParam.PlatformType, req.InviterRoleID);
        res.UinInfo.Uin = account.Uin;
        res.SvrTime = GameServer.Now;
        res.SimpleEncKey = player.Connection.SimpleEncKey;
        res.SvrOpenTime = Worlds.OpenTime;
        if (account.Roles.TryGetValue(req.SvrID, out var role))
        {
            res.IsHaveRole = 1;
            res.UinInfo.RoleID = role.Base.RoleID;
        }

        player.PushTime();
    }

    private static void LogOut(Player player, CSActLogoutReq req, CSActLogoutRes res)
    {
        player.LogOut();
        res.GameReason = c_switchAccount;
    }
}
