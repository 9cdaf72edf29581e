/*
 * Opens a second connection to the practice server and requests a login for the given account once
 * it is connected. The constructor merely starts this; the owner then drives the client with
 * Update and closes it with Dispose.
 */
using net;
using PracticeServer.Connections;
using ProtoBase;
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.Session;

/// <summary>Logs in to an account from elsewhere.</summary>
internal sealed class OtherGame : IDisposable
{
    private readonly NetClient m_client = new(new ClientTcpSocket(), new NetClientConfig());

    public OtherGame(GameServer server, AuthAccountObject account)
    {
        m_client.SetEncryptKey(server.Save.Accounts.EncryptKey);
        // Registered before Connect, so that the event cannot come before its handler.
        m_client.RegEventConnected(() => LogIn(account));
        m_client.Connect("127.0.0.1", server.Port);
    }

    public void Update()
    {
        m_client.Update();
        m_client.LateUpdate();
    }

    public void Dispose() => m_client.Close();

    private void LogIn(AuthAccountObject account)
    {
        var pkg = new CSPkg();
        pkg.Head.create();
        pkg.Head.Cmd = (ushort)Command<CSActLoginReq>.Id;
        // The body is created for the command in the head, so Cmd has to be set before this.
        pkg.Body.create(pkg.Head.Cmd);
        var login = pkg.Body.ActLoginReq;
        (login.Uin, login.AuthTime, login.LoginKey) = (account.uin, (int)account.authtime, account.loginkey);
        var buffer = new PbWriteBuf(4096);
        pkg.pack(buffer, 0, new PbStack());
        m_client.SendCsMsg(buffer, false);
    }
}
