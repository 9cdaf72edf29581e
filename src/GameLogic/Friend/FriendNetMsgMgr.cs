using net;

namespace Q9Game;

/// <summary>Asks the server about friends and the people whom a player doesn't want to meet.</summary>
public sealed class FriendNetMsgMgr : Singleton<FriendNetMsgMgr>
{
    private static GameClient Client => GameClient.Instance;

    /// <summary>Whoever listens to the reply hears what the server made of it.</summary>
    public void SetNotAcceptInviteReq(bool notAccept) => Client.Ask<CSSetNotAcceptInviteReq, CSSetNotAcceptInviteRes>(req => req.IsSetAccept = (byte)(notAccept ? 0 : 1));
}
